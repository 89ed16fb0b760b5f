import { ActPersonMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Packs whose contents the player chooses. */
export class ActPersonMan extends event('ActPerson', {
  funcId: FuncId.ACT_PRESON,
  dots: [DotId.ACT_PERSON, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1062.png',
  data: ActPersonMsg.DATA_REC,
  read: run('ACT_PRIVATE_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
