import { ActivityMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Gods and demons become others of their kind. */
export class ActTimeChangeMan extends event('ActTimechange', {
  funcId: FuncId.LIMIT_CHANGE,
  dots: [DotId.ACT_TIMECHANGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1063.png',
  data: ActivityMsg.TIMECHANGE_DATA_REC,
  read: run('ACT_TIMECHANGE_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
