/*
 * Sets up a single week card purely by rules: WeekCardMan does the drawing, buying and claiming,
 * on the layout RuneReforgeGift with its own banner.
 */
import { RechargeMsg, type Body } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { run } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { WeekCardMan } from './WeekCardMan'

/** The week card of runes. */
export const RuneGiftMan = WeekCardMan.of('RuneReforgeGift', {
  funcId: FuncId.CYCLE_RUNE_CARD,
  dots: [DotId.RUNE_GIFT],
  button: TopBtnId.RUNE_GIFT,
  data: RechargeMsg.RUNE_GIFT_REC,
  // The record calls its cards `items`, while Cards needs them as `list`.
  read: ({ runeCard: { items: list, ...act } }: Body<'1015.1'>) => run('RUNE_GIFT_BASE')({ ...act, list }),
  news: RechargeMsg.RUNE_GIFT_ONE_REC,
  claim: RechargeMsg.RUNE_GIFT_PRIZE_REQ,
  table: 'RUNE_GIFT_WEEK',
  tip: 152,
  banner: 'icon/headRune.jpg',
})
