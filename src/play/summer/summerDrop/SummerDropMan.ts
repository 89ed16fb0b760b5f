import { SummerMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../../activity/event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../../activity/run'

/** The same in summer. */
export class SummerDropMan extends event('SummerDrop', {
  funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL_HANG,
  dots: [DotId.SUMMERGIFT_DROP_ENTER, DotId.SUMMERGIFT_DROP_GO, DotId.SUMMERGIFT_ENTER],
  button: TopBtnId.SUMMERGIFT,
  data: SummerMsg.DROP_DATA_REC,
  read: ({ data }) => run('SUMMER_DROP_BASE')(data),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
