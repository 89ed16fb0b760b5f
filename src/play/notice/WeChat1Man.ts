import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'

/** Shows the code that leads to the game's account in WeChat. */
export class WeChat1Man extends PopupMan<'WeChat1'> {
  static readonly getIns = single(() => new WeChat1Man('WeChat1'))
  protected override taps = () => ({})
}
