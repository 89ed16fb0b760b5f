import { EliteCallMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Calls for a hero of the player's choice. */
export class EliteCallMan extends event('EliteCall', {
  funcId: FuncId.ELITE_CALL,
  dots: [DotId.ACT_ELITECALL_ENTER, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1067.png',
  data: EliteCallMsg.DATA_REC,
  read: run('ELITECALL_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return !this.srvData!.freeTime
  }
}
