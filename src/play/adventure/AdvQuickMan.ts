/*
 * Sells idle time at once: free fights first, then paid ones, until the day's count is used up.
 * What is left and what it costs is read from AdventureStore.quick at each draw and again at the
 * tap.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { AdventureMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { AdventureStore } from './AdventureStore'

/** Its rules. */
const TIP = 401

/** Two hours of idle time at once, a few times a day. */
export class AdvQuickMan extends PopupMan<'AdvQuick'> {
  static readonly getIns = single(() => new AdvQuickMan('AdvQuick'))

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.ADVENTURE_QUICK)
  }

  protected override taps(): Taps<'AdvQuick'> {
    return {
      btnQuick: () => this.fight(),
      btnActive: () => Managers.privilegeShopMan.openUI(),
      btnTips: () => ExplainTipsMan.showById(TIP),
      // This popup closes before the one of the event opens.
      btnActQuick: () => {
        this.closeUI()
        Managers.actTaskQuickBattleMan.openUI()
      },
    }
  }

  protected override initUI() {
    RedDotMan.regDot(DotId.ACT_TASK_QUICK_BATTLE_FUNC, this._ui.dotAct)
  }

  /**
   * The count adds free and paid fights: 1 free and 3 to buy show 4. The price appears only when
   * no free fight is left and one can still be bought.
   */
  override draw() {
    const { activeTip, btnActive, prizeList, btnActQuick, btnQuick, timesLab, freeLab, moneyBox } = this._ui,
      { free, buy, cost, privilege } = AdventureStore.quick
    activeTip.visible = btnActive.visible = !privilege
    prizeList.array = ItemUtil.splitStr2Arr(AdventureStore.idleRow.rwdDropShow)
    btnActQuick.visible = Managers.actTaskQuickBattleMan.actOpen
    timesLab.text = free + buy
    freeLab.visible = free > 0
    moneyBox.visible = !free && buy > 0
    // While a fight is free the button is given an empty cost, even if the store already names the
    // next price.
    holdChanged(free ? '' : cost, btnQuick)
    if (cost) moneyBox.dataSource = MoneyCellData.getStrTypeData(cost)
  }

  /**
   * Zero of both kinds sends nothing and gives a notice.
   */
  private fight() {
    const { free, buy } = AdventureStore.quick
    if (free + buy) this.sendAlone(AdventureMsg.QUICK_REQ)
    else Managers.noticeMan.showNotice('今日次数已用完')
  }
}
