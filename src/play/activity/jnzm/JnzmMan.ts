import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Brocade bags are gathered until secrets open. */
export class JnzmMan extends event('ActivityMHMM', {
  funcId: FuncId.ACT_JNZM,
  dots: [DotId.ACT_JNZM],
  button: TopBtnId.JNZM,
  popup: true,
  data: TaskEventMsg.JNZM_DATA_REC,
  read: run('ACT_OPEN_SERVER'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
