import { CombinedSerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'

/** A gift for those who pay on a day. */
export class ComSerRepayMan extends event('ComSerRepay', {
  funcId: FuncId.COMSER_REPAY,
  dots: [DotId.COMSER_REPAY_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  data: CombinedSerMsg.REPAY_DATA_REC,
  read: record => record,
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
