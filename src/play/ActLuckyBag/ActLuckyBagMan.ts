import { ActivityMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Packs bring tickets of a draw for the whole server. */
export class ActLuckyBagMan extends event('ActLuckyBag', {
  funcId: FuncId.ACT_LUCKY_BAG,
  dots: [DotId.LUCKY_BAG_ENTER],
  button: TopBtnId.LUCKYBAG,
  popup: true,
  data: ActivityMsg.LUCKYBAG_MYDATA_REC,
  read: run('ACT_LUCKYBAG_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
