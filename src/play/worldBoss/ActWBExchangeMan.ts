import { WorldBossMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { DotId } from '../redDot/DotId'

/** What the money of the world boss becomes. */
export class ActWBExchangeMan extends event('Exchange', {
  funcId: FuncId.WORLD_BOSS_EXCHANGE,
  dots: [DotId.WORLD_BOSS_EXCHANGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1065.png',
  data: WorldBossMsg.EXCHANGE_DATA_REC,
  read: record => record,
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
