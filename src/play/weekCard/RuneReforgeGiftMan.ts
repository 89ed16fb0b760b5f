import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'

/** The week card of those who reforge runes. */
export class RuneReforgeGiftMan extends event('RuneReforgeGift', {
  funcId: FuncId.RUNE_WEEK_CARD,
  dots: [DotId.RUNEREFORGE_GIFT_ENTER],
  button: TopBtnId.RUNEREFORGECARD,
  popup: true,
  data: RechargeMsg.RUNE_REFORGE_GIFT_REC,
  read: ({ runeCard }) => (runeCard.isOpen ? runeCard : undefined),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
