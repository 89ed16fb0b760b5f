import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** The two week cards of beast souls. */
export class SoulGiftMan extends event('SoulGift', {
  funcId: FuncId.BIRTHCHART_WEEK_CARD,
  dots: [DotId.SOUL_GIFT_ENTER],
  button: TopBtnId.SOULGIFT,
  popup: true,
  data: RechargeMsg.SOUL_GIFT_WEEK_REC,
  read: run('TIME_ACT_SOUL_GIFT_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
