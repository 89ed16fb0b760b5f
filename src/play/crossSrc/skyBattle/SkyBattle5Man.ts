import { single } from '../../../frame/single'
import { LaterMan } from '../../LaterMan'

/** The rules of the ladder. */
export class SkyBattle5Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle5Man())
}
