import { BaseMan } from '../../frame/BaseMan'
import { single } from '../../frame/single'

/** Shows the code that leads to the game's account in WeChat. */
export class WeChat1Man extends BaseMan<'WeChat1'> {
  static readonly getIns = single(() => new WeChat1Man('WeChat1'))
  protected override taps = () => ({})

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
