/*
 * Draws one stack of equipment with a tick; the grid takes no taps itself, as JLDZMaterialMan
 * listens for clicks on the list.
 */
import type { Equip } from '../../frame/util/EquipParser'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A stack that a material can come from. */
export class JLDZMaterialCell extends BaseCell<{ piece: Equip; selected: boolean }> {
  protected override fill({ piece, selected }: { piece: Equip; selected: boolean }): void {
    GridFactory.addItemGrid(piece, this.part('boxCtn')!).mouseEnabled = false
    this.set('imgSelect', { visible: selected })
  }
}
