/*
 * Shows one of two month funds at a time, chosen by a tab, either as a purchase with its price or
 * with the prize of the day. What was bought and taken comes from the server's message, which is
 * also handed to MonthFundData for the preview. The getters work out everything else afresh from
 * that message, the tab and the tables, so a change of tab or the end of the discount just asks
 * for a new drawing. The buttons for buying and claiming send requests and change no state here.
 */
import type { Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Body, RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { OfferMan } from '../offer/OfferMan'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { MonthFundData } from './MonthFundData'
import { MonthRewardMan } from './MonthRewardMan'

type Fund = Body<'24.70'>['list'][number]

/**
 * A prize waits when the fund runs and today's was not taken; this drives the red dots as well as
 * the tab chosen on opening.
 */
const waits = ({ active, gotToday }: Fund) => active && !gotToday
/** Where the price stands beside its discount. */
const BUY_X = 558
function dayName(ms: number): string {
  // Months count from 0 in a Date, hence the 1 added.
  const date = TimeUtil.getDate(ms)
  return `${date.getUTCMonth() + 1}月${date.getUTCDate()}日`
}

/** Two funds that pay some ingots at once, and then a prize a day for a month. The first purchase costs less for a while. */
export class MonthFundMan extends OfferMan<'MonthFund', Body<'24.70'>> {
  constructor() {
    super('MonthFund', FuncId.MONTH_FUND)
  }

  protected override get rules() {
    return { dots: [DotId.MONTH_FUND_ENTER], button: TopBtnId.MONTHFUND, data: RechargeMsg.MONTH_FUND_REC } as const
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(waits)
  }

  protected override receive(srvData: Body<'24.70'>) {
    super.receive(srvData)
    // The preview reads gotTime from there, so it has to be replaced with each message or taken
    // days would show as open.
    MonthFundData._monthFundData = srvData
  }

  protected override initUI() {
    this.setLayer(0)
    this._ui.tabType.selectHandler = () => {
      this.scrollToToday()
      Screens.drawLater(this)
    }
  }

  /** Opens on a fund that has something to give. */
  protected override afterOpen() {
    const { tabType } = this._ui
    // The position in the server's list serves as the tab index, so fund 1 must come first and
    // fund 2 second. With nothing waiting, findIndex gives -1 and the first tab opens.
    tabType.selectedIndex = Math.max(0, this.srvData!.list.findIndex(waits))
    this.draw()
    this.scrollToToday()
  }

  protected override taps(): Taps<'MonthFund'> {
    return {
      // The offer is read at the press, so the payment id fits the price that holds at that
      // moment.
      btnBuy: () => Managers.payMan.payOrderReq(this.offer.payItemId),
      btnGet: () => this.sendMsg(RechargeMsg.MONTH_FUND_PRIZE_REQ, { tid: this.fund.tid }),
      getPropGrid: () => MonthRewardMan.getIns().show(this.fund.tid),
    }
  }

  override draw() {
    const { _ui: ui, fund, row, today, prizes } = this,
      { active, gotToday, end = 0 } = fund
    // Tab positions start at 0 and fund ids at 1. Both dots are set whichever tab is open.
    for (const [i, dot] of [ui.dot0, ui.dot1].entries()) dot.visible = this.srvData!.list.some(fund => fund.tid === i + 1 && waits(fund))
    ui.getTotalM1Label.text = row.total
    ui.buyGetM1NumLab.text = row.m1
    ui.prizeList.array = prizes.map((tpl, index) => ({ tpl, index }))
    ui.buyBox.visible = !active
    ui.getBox.visible = active
    // The rest needs a running fund, with its end and its prize of the day.
    if (!active) return this.showPrice()
    // The item grid ignores the mouse, since a press on getPropGrid has its own handler that opens
    // the preview.
    GridFactory.addItemGrid(ItemUtil.parseItemStr(prizes[today - 1].prize), ui.getPropGrid).mouseEnabled = false
    ui.getDaysLab.text = `${today}天`
    // The end is the first moment after the last day. With 30 prizes and an end at the start of
    // July 31, this gives July 1 to July 30; without the 1 taken off, it would name July 31.
    ui.getTimeLimit.text = `${dayName(end - prizes.length * TimeUtil.ONEDAYMILLISECONDS)}-${dayName(end - 1)}`
    ui.btnGet.apply({ label: gotToday ? '已领取' : '领取', disabled: gotToday })
  }

  private showPrice() {
    const { _ui: ui, row, offer } = this,
      left = this.srvData!.discountEnd - TimeUtil.getTimeStamp()
    ui.btnBuy.label = `${offer.price}元`
    for (const part of [ui.discountTimeBox, ui.discountLab, ui.discountTipBox]) part.visible = left > 0
    ui.btnBuy.x = left > 0 ? BUY_X : ui.buyBox.width / 2
    if (left <= 0) return
    ui.discountLab.text = `原价${row.price}元`
    // The discount in tenths of the full price: 96 of 128 gives 7.5. Number drops a trailing zero,
    // so 8.0 would read 8.
    ui.discountTipLab.text = `${Number(((offer.price / row.price) * 10).toFixed(1))}`
    // When the time runs out, the new drawing hides the discount and shows the full price.
    CdTimer.showLeft(ui.discountTimeLab, this.srvData!.discountEnd, () => Screens.drawLater(this))
  }

  private scrollToToday() {
    this._ui.prizeList.scrollTo(this.today - 1)
  }

  /** What the chosen fund costs now. */
  private get offer() {
    const { price, payItemId, firstPrice, firstPayItemId } = this.row
    // Price and payment id change together, so that the amount shown is the one ordered.
    return this.srvData!.discountEnd > TimeUtil.getTimeStamp() ? { price: firstPrice, payItemId: firstPayItemId } : { price, payItemId }
  }

  private get type() {
    return this._ui.tabType.selectedIndex + 1
  }

  private get fund() {
    return this.srvData!.list.find(({ tid }) => tid === this.type)!
  }

  private get row() {
    return rowsOf('MONTH_FUND').find(({ type }) => type === this.type)!
  }

  private get prizes() {
    // Callers index this by day less one, so the table must keep each fund's rows in order from
    // day 1 without gaps.
    return rowsOf('MONTH_FUND_PRIZE').filter(({ type }) => type === this.type)
  }

  /** The day whose prize waits, or was taken today. */
  private get today() {
    const { gotTime, gotToday } = this.fund
    // On day 2 before claiming, gotTime is 1 and the result 2; after claiming, gotTime is 2,
    // gotToday is true and the result is still 2.
    return gotTime + (gotToday ? 0 : 1)
  }
}
