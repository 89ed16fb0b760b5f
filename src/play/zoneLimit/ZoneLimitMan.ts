import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'

/** The same while the server is new. */
export class ZoneLimitMan extends event('ZoneLimit', {
  funcId: FuncId.ZONE_LIMIT,
  dots: [DotId.ZONE_LIMIT],
  button: TopBtnId.ZONELIMIT,
  popup: true,
  data: RechargeMsg.ZONE_LIMIT_MY_REC,
  read: record => record,
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ done, got }) => done && !got)
  }
}
