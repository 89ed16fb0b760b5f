import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** The rules of the championship. */
export class ChampionTipMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionTipMan())
}
