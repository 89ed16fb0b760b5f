/*
 * Wraps the page's three boxes once, numbered 1 to 3, and on each draw has them refresh their
 * locks. The boxes handle their own clicks, so the page itself has no taps.
 */
import { BaseMan } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { ExpeditionDiffBox } from './ExpeditionDiffBox'

/** Asks for the difficulty of a cycle. Only a choice leads on. */
export class ExpeditionChooseMan extends BaseMan<'ExpeditionChoose'> {
  static readonly getIns = single(() => new ExpeditionChooseMan('ExpeditionChoose'))
  protected override taps = () => ({})
  private boxes!: ExpeditionDiffBox[]

  override draw() {
    for (const box of this.boxes) box.updateState()
  }

  protected override initUI() {
    const { box1, box2, box3 } = this._ui
    this.setLayer(1, 1, 2, 1)
    this.boxes = [box1, box2, box3].map((box, i) => new ExpeditionDiffBox(i + 1, box))
  }
}
