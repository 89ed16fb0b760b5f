import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** The player's guesses on the championship. */
export class ChampionGuessMan extends LaterMan {
  static override readonly getIns = single(() => new ChampionGuessMan())
}
