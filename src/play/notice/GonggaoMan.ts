import { BaseMan, type Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'

/** Takes leave of the players of a test. */
export class GonggaoMan extends BaseMan<'gonggao'> {
  static readonly getIns = single(() => new GonggaoMan('gonggao'))

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }

  protected override taps(): Taps<'gonggao'> {
    return { btnSure: () => this.closeUI() }
  }
}
