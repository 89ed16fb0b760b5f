import { CombinedSerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'

/** What the whole server reaches together. */
export class ComSerTargetMan extends event('ComSerTarget', {
  funcId: FuncId.COMSER_TARGET,
  dots: [DotId.COMSER_TARGET_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  data: CombinedSerMsg.TARGET_DATA_REC,
  read: record => record,
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
