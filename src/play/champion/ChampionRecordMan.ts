import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** The player's matches of the season. */
export class ChampionRecordMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionRecordMan())
}
