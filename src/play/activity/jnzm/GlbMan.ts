import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Merit raises the level of a book, and each level pays. */
export class GlbMan extends event('ActivityMXRZ', {
  funcId: FuncId.ACT_GLB,
  dots: [DotId.ACT_GLB],
  button: TopBtnId.GLB,
  popup: true,
  data: TaskEventMsg.GLB_DATA_REC,
  read: run('ACT_OPEN_SERVER'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
