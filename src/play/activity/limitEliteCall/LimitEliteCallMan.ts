import { LimitEliteCallMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Calls for the hero of the event. */
export class LimitEliteCallMan extends event('LimitEliteCall', {
  funcId: FuncId.LIMIT_HERO_CALL,
  dots: [DotId.ACT_LIMITELITECALL_ENTER, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1068.png',
  data: LimitEliteCallMsg.DATA_REC,
  read: run('LIMITELITECALLBASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return !this.srvData!.freeTime
  }
}
