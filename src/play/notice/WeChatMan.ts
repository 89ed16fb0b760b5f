import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { FuncId } from '../../protocol/FuncId'
import { WeChat1Man } from './WeChat1Man'

/** Tells what there is for following the game's account in WeChat. The account itself hands it out. */
export class WeChatMan extends PopupMan<'WeChat'> {
  static readonly getIns = single(() => new WeChatMan('WeChat'))

  protected override initUI() {
    this._ui.rwdList.array = ItemUtil.splitStr2Arr(TplMan.getGlobalValue(FuncId.FOLLOW_WECHAT, 1))
  }

  protected override taps(): Taps<'WeChat'> {
    return { imgStep1: () => WeChat1Man.getIns().openUI() }
  }
}
