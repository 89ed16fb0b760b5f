import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'

/** Takes leave of the players of a test. */
export class GonggaoMan extends PopupMan<'gonggao'> {
  static readonly getIns = single(() => new GonggaoMan('gonggao'))

  protected override taps(): Taps<'gonggao'> {
    return { btnSure: () => this.closeUI() }
  }
}
