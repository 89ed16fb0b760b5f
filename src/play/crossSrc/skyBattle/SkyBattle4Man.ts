import { single } from '../../../frame/single'
import { LaterMan } from '../../LaterMan'

/** What the ladder's score buys. */
export class SkyBattle4Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle4Man())
}
