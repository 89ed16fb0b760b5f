import { ActZoneLimitMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Packs that the whole server buys, for rewards to all. */
export class ActZoneLimitMan extends event('ActZoneLimit', {
  funcId: FuncId.CYCLY_ZONE_LIMIT,
  dots: [DotId.ACT_ZONE_LIMIT],
  button: TopBtnId.ACTZONELIMIT,
  popup: true,
  data: ActZoneLimitMsg.MYDATA_REC,
  read: run('ACT_ZONELIMIT_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
