import type { TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'

/** Takes leave of the players of a test. */
export class GonggaoMan extends BaseMan<'gonggao'> {
  private static _ins?: GonggaoMan

  static getIns(): GonggaoMan {
    return (GonggaoMan._ins ??= new GonggaoMan('gonggao'))
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }

  protected override onClick({ target }: TapEvent) {
    if (target === this._ui.btnSure) this.closeUI()
  }
}
