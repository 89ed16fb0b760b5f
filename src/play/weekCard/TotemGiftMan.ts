import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** The week card of totems. */
export class TotemGiftMan extends event('TotemGift', {
  funcId: FuncId.TOTEM_WEEK_CARD,
  dots: [DotId.TOTEM_GIFT_ENTER],
  button: TopBtnId.TOTEMGIFT,
  popup: true,
  data: RechargeMsg.TOTEM_GIFT_DATA_REC,
  read: run('TOTEM_GIFT_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
