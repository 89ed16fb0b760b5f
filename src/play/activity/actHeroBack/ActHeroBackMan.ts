import { ActHeroBackMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../event'
import { DotId } from '../../redDot/DotId'
import { run } from '../run'

/** Heroes fall back to five stars, and all that raised them returns. */
export class ActHeroBackMan extends event('ActHeroback', {
  funcId: FuncId.LIMIT_BACK,
  dots: [DotId.ACT_HEROBACK, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1060.png',
  data: ActHeroBackMsg.DATA_REC,
  read: run('ACT_HEROBACK_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
