import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Dew is gathered in a wonderland, until its treasures open. */
export class YyxjMan extends event('ActivityMJTX', {
  funcId: FuncId.ACT_YYXJ,
  dots: [DotId.ACT_YYXJ],
  button: TopBtnId.YYXJ,
  popup: true,
  data: TaskEventMsg.YYXJ_DATA_REC,
  read: run('ACT_OPEN_SERVER'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
