import { BaseMan } from '../../frame/BaseMan'

/** Shows the code that leads to the game's account in WeChat. */
export class WeChat1Man extends BaseMan<'WeChat1'> {
  private static _ins?: WeChat1Man
  protected override taps = () => ({})

  static getIns(): WeChat1Man {
    return (WeChat1Man._ins ??= new WeChat1Man('WeChat1'))
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
