/*
 * Confirms the one-key synthesis of a part, listing what would come out and the cost. Only the
 * part is remembered; the plan is worked out by ForgeData when the popup is asked for and again at
 * each draw, so it follows changes in what the player has.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { ForgeData } from './ForgeData'

/** Asks whether to make all that can be made of a part. */
export class ForgeSynthesisMan extends PopupMan<'ForgeSynthesis'> {
  static readonly getIns = single(() => new ForgeSynthesisMan('ForgeSynthesis'))
  private type = 1

  openOneKey(type: number): void {
    this.type = type
    // An empty plan never opens the popup, which would have nothing to confirm.
    if (ForgeData.getOneKeyData(type).list.length) this.openUI()
    else Managers.noticeMan.showNotice('暂时无法合成装备或金币不足')
  }

  override draw() {
    const { propList, moneyIcon, moneyNum } = this._ui,
      { list, m0 } = ForgeData.getOneKeyData(this.type)
    // all has been made meanwhile
    if (!list.length) return this.closeUI()
    propList.array = list
    GridFactory.addWealthGrid(WealthType.M0, moneyIcon)
    moneyNum.text = `${StrUtil.num2Str(m0)}以及材料合成以下装备`
  }

  protected override taps(): Taps<'ForgeSynthesis'> {
    return {
      btnCancel: () => this.closeUI(),
      btnSure: () => {
        // Only the part is sent, not the list on show, so the result depends on what the receiver
        // works out then.
        Managers.forgeMan.forgeOneKey(this.type)
        this.closeUI()
      },
    }
  }
}
