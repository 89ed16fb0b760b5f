import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { ItemType, type PlayTimes, SystemMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { GridFactory } from '../../common/grid/GridFactory'
import { PlayTimesUtil } from '../../common/PlayTimesUtil'
import { Managers } from '../../Managers'
import { SkyBattleStore } from './SkyBattleStore'

/** Sells several tries of the ladder at once. */
export class SkyBattleBuyMan extends PopupMan<'SkyBattleBuy'> {
  static readonly getIns = single(() => new SkyBattleBuyMan('SkyBattleBuy'))
  private _info?: PlayTimes
  private _funcId = 0
  private _nowNum = 0

  /** @param nowNum what is chosen at first */
  showBuyDetail(info: PlayTimes, funcId: number, nowNum = 1): void {
    Object.assign(this, { _info: info, _funcId: funcId, _nowNum: nowNum })
    this.openUI()
  }

  protected override taps(): Taps<'SkyBattleBuy'> {
    return { btnBuy: () => this.buy(), btnCancel: () => this.closeUI() }
  }

  override draw() {
    // what was bought meanwhile makes the next ones dearer
    this._info = SkyBattleStore.playTimes
    const { subAndAdd, buyTimes, buyPriceType } = this._ui
    GridFactory.addWealthGrid(WealthType.M1, buyPriceType)
    buyTimes.text = SkyBattleStore.getLeftBuyTimes()
    subAndAdd.dataSource = { nowNum: this._nowNum, maxNum: this.most(), caller: this, callBack: this.showCount }
  }

  private buy() {
    const { _funcId: funcId, _nowNum: num } = this
    // until an earlier purchase is counted, the price is still to change
    if (num && !this.sendAlone(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId, num })) return
    this.closeUI()
    if (!num && SkyBattleStore.getLeftBuyTimes()) Managers.commonMan.offerMore({ type: ItemType.WEALTH, tid: WealthType.M1 })
  }

  private showCount() {
    const { subAndAdd, buyNumNum, buyPricePrice } = this._ui
    this._nowNum = subAndAdd.nowNum
    buyNumNum.text = this._nowNum
    buyPricePrice.text = this.priceOf(this._nowNum)
  }

  /** As many as can be bought today and paid. */
  private most(): number {
    const owned = ItemUtil.getNumByType(ItemType.WEALTH, WealthType.M1)
    let num = this._funcId === FuncId.SKYBATTLE ? SkyBattleStore.getLeftBuyTimes() : 0
    while (num > 0 && this.priceOf(num) > owned) num--
    return num
  }

  /** Each try has its own price; one that the tables don't name costs nothing. */
  private priceOf(num: number): number {
    const bought = this._info?.buyTimes?.[1] ?? 0
    let sum = 0
    for (let i = 0; i < num; i++) sum += PlayTimesUtil.getTimesTplCostObj(this._funcId, bought + i)?.num ?? 0
    return sum
  }
}
