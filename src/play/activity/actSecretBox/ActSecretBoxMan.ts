import { ActivityMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Cards that hide the prizes of a round, a grand one among them. */
export class ActSecretBoxMan extends event('SecretBox1', {
  funcId: FuncId.SECRETBOX,
  dots: [DotId.ACT_SECRETBOX],
  button: TopBtnId.SECRETBOX,
  popup: true,
  data: ActivityMsg.SECRET_DATA_REC,
  read: run('ACT_SECRET_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
