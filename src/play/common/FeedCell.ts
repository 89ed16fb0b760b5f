/*
 * Draws one morsel of a feeding list as its item's grid plus a check mark.
 */
import type { MingGe } from '../../frame/data/Bag'
import type { OwnRune } from '../../frame/data/RuneBag'
import { BaseCell } from './BaseCell'
import type { Morsel } from './FeedMan'
import { GridFactory } from './grid/GridFactory'

/** Something to eat, with a mark where it is chosen. */
export class FeedCell extends BaseCell<Morsel<OwnRune | MingGe>> {
  protected override fill({ item, chosen }: Morsel<OwnRune | MingGe>): void {
    // Choosing is left to the click handler in FeedMan, which flips `chosen` and refreshes this
    // cell.
    GridFactory.addItemGrid(item, this.part('boxCtn')!).mouseEnabled = false
    this.set('cbSelect', { selected: chosen })
  }
}
