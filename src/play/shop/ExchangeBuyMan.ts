import { answer, type Callback } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import type { MsgId } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'

/** As many at once where nothing limits them. */
const MOST = 9999

/** Asks how many of something the player wants for one of his items. */
export class ExchangeBuyMan extends PopupMan<'ShopBuy'> {
  static readonly getIns = single(() => new ExchangeBuyMan('ShopBuy'))
  private unitCost = 0
  /** What the player has too little of for a single one that he might buy. */
  private lacking?: Item
  private handler?: Callback<[num: number]>
  /** What was bought last, and by which requests. */
  private bought: { item?: string; requests: MsgId[] } = { requests: [] }
  private item = ''

  /**
   * @param maxNum how many may still be had, whatever they cost; Infinity where nothing limits them
   * @param handler gets the count that the player confirms
   * @param nowNum what is chosen at first
   */
  showBuyDetail(
    item: Item,
    maxNum: number,
    costItem: Item,
    unitCost: number,
    ownedCost: number,
    handler: Callback<[num: number]>,
    nowNum = 1,
  ): void {
    const wanted = `${item.type} ${item.tid} ${item.num}`
    // until the last purchase is counted, nobody knows what is left
    if (wanted === this.bought.item && this.isUnderWay(...this.bought.requests)) return
    this.item = wanted
    this.openUI()
    if (!item.baseTpl) TplQuery.queryItem(item)
    const { propIcon, propName, propMoneyIcon, propMoneyNum, propLimitInfo, buyPriceType, subAndAdd } = this._ui,
      { name = '', quality = 0 } = item.baseTpl ?? {}
    this.unitCost = unitCost
    this.lacking = maxNum > 0 && ownedCost < unitCost ? costItem : undefined
    this.handler = handler
    GridFactory.addItemGrid(item, propIcon)
    propName.apply({ text: name, color: QualityType.toColor(quality) })
    for (const box of [propMoneyIcon, buyPriceType]) GridFactory.addWealthGridByInfo(costItem, box)
    propMoneyNum.text = StrUtil.num2Str(unitCost)
    propLimitInfo.text = maxNum < Infinity ? `限购${maxNum}个` : ''
    const affordable = unitCost ? Math.floor(ownedCost / unitCost) : MOST
    subAndAdd.dataSource = { nowNum, maxNum: Math.min(maxNum, affordable, MOST), caller: this, callBack: this.showCount }
  }

  protected override taps(): Taps<'ShopBuy'> {
    return { btnBuy: () => this.buy(), btnCancel: () => this.closeUI() }
  }

  private buy() {
    const { nowNum } = this._ui.subAndAdd,
      { item, handler, lacking } = this
    if (this.isUnderWay(...this.bought.requests)) return
    const requests = LogicModule.noteRequests(() => {
      if (nowNum) answer(handler, nowNum)
      this.closeUI()
    })
    this.bought = { item, requests: requests.map(([id]) => id) }
    if (!nowNum && lacking) Managers.commonMan.offerMore(lacking)
  }

  private showCount() {
    const { buyNumNum, buyPricePrice, subAndAdd } = this._ui
    buyNumNum.text = subAndAdd.nowNum
    buyPricePrice.text = StrUtil.num2Str(subAndAdd.nowNum * this.unitCost)
  }
}
