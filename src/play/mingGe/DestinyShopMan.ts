import { LaterMan } from '../LaterMan'
import { single } from '../../frame/single'

/** Sells destiny souls. */
export class DestinyShopMan extends LaterMan {
  static override readonly getIns = single(() => new DestinyShopMan())
}
