import { GoldenEggMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Golden eggs to smash. */
export class GoldenEggMan extends event('GoldenEgg', {
  funcId: FuncId.GOLDEN_EGG,
  dots: [DotId.GOLDENEGG_ENTER],
  button: TopBtnId.GOLDENEGG,
  popup: true,
  data: GoldenEggMsg.DATA_REC,
  read: run('GOLDENEGG_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return this.srvData!.times > 0
  }
}
