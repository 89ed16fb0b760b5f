import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** What came of a season for the player. */
export class ChampionSettleMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionSettleMan())
}
