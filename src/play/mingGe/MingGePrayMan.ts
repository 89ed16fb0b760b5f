import { LaterMan } from '../LaterMan'
import { single } from '../../frame/single'

/** Prayers for destiny souls. */
export class MingGePrayMan extends LaterMan {
  static override readonly getIns = single(() => new MingGePrayMan())
}
