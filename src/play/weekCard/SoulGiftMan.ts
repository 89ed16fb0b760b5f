/*
 * Shows two week cards side by side, where the base class draws just one. Index 0 or 1 picks the
 * same card in the server's list, the table rows and the widgets, so the three orders must agree.
 */
import type { Taps } from '../../frame/BaseMan'
import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { run } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { WeekCardMan } from './WeekCardMan'

/** The two week cards of beast souls. */
export class SoulGiftMan extends WeekCardMan.of('SoulGift', {
  funcId: FuncId.BIRTHCHART_WEEK_CARD,
  dots: [DotId.SOUL_GIFT_ENTER],
  button: TopBtnId.SOULGIFT,
  data: RechargeMsg.SOUL_GIFT_WEEK_REC,
  read: run('TIME_ACT_SOUL_GIFT_BASE'),
  news: RechargeMsg.SOUL_GIFT_WEEK_TID_REC,
  claim: RechargeMsg.SOUL_GIFT_WEEK_REQ,
  table: 'TIME_ACT_SOUL_GIFT_WEEK',
}) {
  override draw() {
    const { _ui: ui } = this,
      tiers = [
        [ui.prizeList, ui.btnBuy, ui.labDay, ui.imgBuyTag],
        [ui.prizeList1, ui.btnBuy1, ui.labDay1, ui.imgBuyTag1],
      ] as const
    for (const [i, [prizes, button, days, tag]] of tiers.entries()) {
      // Both cards must be in the list, or this destructuring throws.
      const { active, gotTime } = this.srvData!.list[i]
      this.showCard(i, prizes, button)
      days.text = `${gotTime}`
      tag.visible = active
    }
  }

  /**
   * Replaces the base's taps without calling them, so btnTips is not bound; the rules give no
   * `tip` either.
   */
  protected override taps(): Taps<'SoulGift'> {
    return { btnBuy: () => this.press(0), btnBuy1: () => this.press(1) }
  }

  /**
   * Unlike in the base, the countdown goes on after buying, as the paid days have labels of their
   * own.
   */
  protected override showTime(text: string) {
    this._ui.labTime.text = this._ui.labTime1.text = text
  }
}
