/*
 * Draws one slot: the item's grid, or an emptied box when there is no item, so that no former grid
 * stays behind, and the selection mark.
 */
import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A slot for a rune. */
export class ForgeAddCell extends BaseCell<{ item?: Item; selected: boolean }> {
  protected override fill({ item, selected }: { item?: Item; selected: boolean }): void {
    const box = this.part('imgProp')!
    if (item) GridFactory.addItemGrid(item, box)
    else GridFactory.removeGrid(box)
    this.set('selectedImg', { visible: selected })
  }
}
