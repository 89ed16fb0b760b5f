import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** The week card of runes. */
export class RuneGiftMan extends event('RuneReforgeGift', {
  funcId: FuncId.CYCLE_RUNE_CARD,
  dots: [DotId.RUNE_GIFT],
  button: TopBtnId.RUNE_GIFT,
  popup: true,
  data: RechargeMsg.RUNE_GIFT_REC,
  read: ({ runeCard }) => run('RUNE_GIFT_BASE')(runeCard),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
