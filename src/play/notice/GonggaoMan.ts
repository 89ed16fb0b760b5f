import { BaseMan, type Taps } from '../../frame/BaseMan'

/** Takes leave of the players of a test. */
export class GonggaoMan extends BaseMan<'gonggao'> {
  private static _ins?: GonggaoMan

  static getIns(): GonggaoMan {
    return (GonggaoMan._ins ??= new GonggaoMan('gonggao'))
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }

  protected override taps(): Taps<'gonggao'> {
    return { btnSure: () => this.closeUI() }
  }
}
