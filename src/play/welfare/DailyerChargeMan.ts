/*
 * Shows the three tiers of a day's first payments and lets the player take each prize. The
 * server's list is the one source: the order of its entries decides which tab, which dot and which
 * prize row belong together. `tier` joins the chosen tab to its entry, and both the drawing and
 * the button work from it. Once each entry is taken the offer counts as closed, even if the base
 * class would still have it open.
 */
import type { Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Quests, RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { OfferMan } from '../offer/OfferMan'
import { isWaiting } from '../offer/quests'
import { findRow } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

const tierDots = [DotId.DAILYERCHARGE_PRIZE1, DotId.DAILYERCHARGE_PRIZE2, DotId.DAILYERCHARGE_PRIZE3]

/** What the first payments of a day bring, in three tiers. It goes when all are taken. */
export class DailyerChargeMan extends OfferMan<'DailyerCharge', Quests> {
  constructor() {
    super('DailyerCharge', FuncId.DAILY_FIRST_CHARGE)
  }

  override get actOpen(): boolean {
    // The base check must stay first: `srvData!` is read without a guard, and `&&` skips it when
    // the offer is not open.
    return super.actOpen && this.srvData!.list.some(({ got }) => !got)
  }

  protected override get rules() {
    return {
      dots: [DotId.DAILYERCHARGE_ENTER],
      button: TopBtnId.DAILYERCHARGE,
      popup: true,
      data: RechargeMsg.DAILYER_CHARGE_DATA_REC,
    } as const
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(isWaiting)
  }

  protected override tell() {
    super.tell()
    for (const [i, dot] of tierDots.entries()) {
      // Without data, or with fewer than three entries, the empty object leaves both flags
      // undefined and the dot dark.
      const { done, got } = this.srvData?.list[i] ?? {}
      RedDotMan.setDot(dot, this, this.actOpen && !!done && !got)
    }
  }

  protected override initUI() {
    const { tabType, dot1, dot2, dot3 } = this._ui
    super.initUI()
    tabType.selectHandler = () => Screens.drawLater(this)
    for (const [i, dot] of [dot1, dot2, dot3].entries()) RedDotMan.regDot(tierDots[i], dot)
  }

  protected override afterOpen() {
    // Starts on the first tier not yet taken: with `got` true, false, false, that is index 1.
    this._ui.tabType.selectedIndex = this.srvData!.list.findIndex(({ got }) => !got)
  }

  protected override taps(): Taps<'DailyerCharge'> {
    return {
      btnCharge: () => {
        const { tid, done } = this.tier
        // One button has two uses: a tier that is done asks for its prize, otherwise the player is
        // led to the payment screen.
        if (done) return this.sendMsg(RechargeMsg.DAILYER_CHARGE_PRIZE_REQ, { tid })
        this.closeUI()
        Managers.payMan.openUI()
      },
    }
  }

  override draw() {
    const { prizeList, m1NumLab, btnCharge } = this._ui,
      { tid, done, got } = this.tier,
      row = findRow('DAILYER_CHARGE', tid)
    prizeList.array = ItemUtil.splitStr2Arr(row?.rwd)
    m1NumLab.text = `${row?.m1 ?? ''}`
    // `got` is asked before `done`, so a tier that is both reads as taken and its button is
    // disabled.
    btnCharge.apply({ label: got ? '已领取' : done ? '领取' : '前往充值', disabled: got })
  }

  private get tier() {
    return this.srvData!.list[this._ui.tabType.selectedIndex]
  }
}
