import { clock, easeOut, type Sprite } from '../../engine'
import { ItemType } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** Ms in which a card falls onto the table, and for each half of its turn. */
const FALL = 200,
  HALF = 70

/** The card of a drawn hero, by its template. It comes with its back up. */
export class RecruitGetHeroCell extends BaseCell<number> {
  /** @param delay ms until it comes */
  deal(delay: number): void {
    Object.assign(this, { alpha: 0, zoom: 1.6 })
    clock.tween<Sprite>(this, { alpha: 1, zoom: 1 }, FALL, undefined, easeOut, delay)
  }

  turn(): void {
    const back = this.part('back')!,
      grid = this.part('grid')!
    clock.tween<Sprite>(back, { scaleX: 0 }, HALF, () => {
      back.visible = false
      clock.tween<Sprite>(grid, { scaleX: 1 }, HALF)
    })
  }

  protected override fill(tid: number): void {
    // taps anywhere lead on
    GridFactory.addItemGrid({ type: ItemType.HERO, tid, num: 1 }, this.part('grid')!).mouseEnabled = false
    this.set('back', { visible: true, scaleX: 1 })
    this.set('grid', { scaleX: 0 })
  }
}
