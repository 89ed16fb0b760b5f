import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Who stands where in the championship. */
export class ChampionRankMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionRankMan())
}
