/*
 * Draws one entry of the list in which the hero for the calls is chosen, with btnSelect showing
 * whether it is the current pick.
 */
import { ItemType } from '../../../protocol'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** A hero who can be chosen for the calls. */
export class EliteCallChooseCell extends BaseCell<{ heroId: number; selected: boolean }> {
  protected override fill({ heroId, selected }: { heroId: number; selected: boolean }): void {
    // The grid takes no mouse, so it can't catch the tap meant for the list.
    GridFactory.addItemGrid({ type: ItemType.HERO, tid: heroId }, this.part('heroGrid')!).mouseEnabled = false
    this.set('btnSelect', { selected })
  }
}
