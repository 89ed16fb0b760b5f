import { single } from '../../../frame/single'
import { LaterMan } from '../../LaterMan'

/** The first three of the ladder. */
export class SkyBattle1Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle1Man())
}
