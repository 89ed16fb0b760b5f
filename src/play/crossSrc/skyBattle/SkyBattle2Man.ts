import { single } from '../../../frame/single'
import { LaterMan } from '../../LaterMan'

/** Fights on the ladder, to be watched again. */
export class SkyBattle2Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle2Man())
}
