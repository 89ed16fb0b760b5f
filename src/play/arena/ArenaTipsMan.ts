import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** The rules of the arena. */
export class ArenaTipsMan extends LaterMan {
  static override readonly getIns = single(() => new ArenaTipsMan())
}
