import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { run } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { WeekCardMan } from './WeekCardMan'

/** The week card of totems. */
export const TotemGiftMan = WeekCardMan.of('TotemGift', {
  funcId: FuncId.TOTEM_WEEK_CARD,
  dots: [DotId.TOTEM_GIFT_ENTER],
  button: TopBtnId.TOTEMGIFT,
  data: RechargeMsg.TOTEM_GIFT_DATA_REC,
  read: run('TOTEM_GIFT_BASE'),
  news: RechargeMsg.TOTEM_GIFT_ONE_REC,
  claim: RechargeMsg.TOTEM_GIFT_PRIZE_REQ,
  table: 'TOTEM_GIFT_WEEK',
  tip: 1511,
})
