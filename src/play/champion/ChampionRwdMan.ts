import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** What places of the championship bring. */
export class ChampionRwdMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionRwdMan())
}
