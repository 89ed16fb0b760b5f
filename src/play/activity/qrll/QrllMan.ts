import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** The trial carnival: seven days of tasks, with chests and packs. */
export class QrllMan extends event('ActivityQRMB', {
  funcId: FuncId.ACT_QRLL,
  dots: [DotId.ACT_QRLL],
  button: TopBtnId.QRLL,
  data: TaskEventMsg.QRLL_DATA_REC,
  read: run('ACT_OPEN_SERVER'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }

  protected override initUI() {
    this.setLayer(0)
  }
}
