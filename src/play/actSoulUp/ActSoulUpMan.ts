import { SoulUpMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Prayers bring rare souls more often, and a part of their price comes back. */
export class ActSoulUpMan extends event('ActSoulUP', {
  funcId: FuncId.SOUL_CALL_UP,
  dots: [DotId.SOUL_UP],
  button: TopBtnId.SOUL_UP,
  popup: true,
  data: SoulUpMsg.DATA_REC,
  read: run('ACT_SOULUP_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
