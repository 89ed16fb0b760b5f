/*
 * Shows the next first-victory reward that is still unclaimed and asks the server for it.
 * EndlessData decides both which stage comes next and whether the best stage reaches it, which is
 * what enables the button.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { EndlessMsg } from '../../protocol'
import { EndlessData } from './EndlessData'

/** What the first victory on a stage brings, to be claimed once it is won. */
export class EndlessFirstRwdMan extends PopupMan<'EndlessFirstRwd'> {
  static readonly getIns = single(() => new EndlessFirstRwdMan('EndlessFirstRwd'))

  override draw() {
    const { labLevel, listRwd, btnGet } = this._ui,
      next = EndlessData.getNextFirst()
    // Once the last reward is claimed no row is left, so the popup closes.
    if (!next) return this.closeUI()
    labLevel.text = `第${next.id}关首通奖励`
    listRwd.array = ItemUtil.splitStr2Arr(next.firstRwd)
    btnGet.disabled = !EndlessData.canGetFirst
    btnGet.label = btnGet.disabled ? '不可领取' : '领取'
  }

  protected override taps(): Taps<'EndlessFirstRwd'> {
    return { btnGet: () => this.sendMsg(EndlessMsg.GET_FIRST_RWD_REQ) }
  }
}
