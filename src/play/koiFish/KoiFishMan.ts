import { KoiFishMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Numbers, one of which is the koi of the day. */
export class KoiFishMan extends event('LuckFish', {
  funcId: FuncId.KOI_FISH,
  dots: [DotId.KOI_FISH_ENTER],
  button: TopBtnId.KOIFISH,
  popup: true,
  data: KoiFishMsg.DATA_REC,
  read: run('KOI_FISH_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
