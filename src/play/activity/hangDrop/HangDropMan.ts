import { HangDropMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Idle fights drop tokens, and a shop takes them. */
export class HangDropMan extends event('ActHangDrop', {
  funcId: FuncId.ACT_HANG_DROP,
  dots: [DotId.ACT_HANG_DROP_TAB, DotId.ACT_HANG_DROP_BUY, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1059.png',
  data: HangDropMsg.DATA_REC,
  read: run('ACT_HANG_DROP'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
