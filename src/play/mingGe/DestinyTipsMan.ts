import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about a destiny soul. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class DestinyTipsMan extends LaterMan {
  static override readonly getIns = single(() => new DestinyTipsMan())

  show(_soul: Item, _from = 0, _heroIdHex?: string, _pos?: number): void {
    this.openUI()
  }
}
