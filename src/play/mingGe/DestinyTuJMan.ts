import { LaterMan } from '../LaterMan'
import { single } from '../../frame/single'

/** The handbook of destiny souls. */
export class DestinyTuJMan extends LaterMan {
  static override readonly getIns = single(() => new DestinyTuJMan())
}
