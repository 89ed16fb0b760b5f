import { single } from '../../../frame/single'
import { LaterMan } from '../../LaterMan'

/** Who stands where on the ladder, and what that brings. */
export class SkyBattle3Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle3Man())
}
