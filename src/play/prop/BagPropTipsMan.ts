import type { Prop } from '../../frame/data/Bag'
import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about a prop, and what can be done with it. */
export class BagPropTipsMan extends LaterMan {
  private static tip?: BagPropTipsMan

  static override getIns(): BagPropTipsMan {
    return (BagPropTipsMan.tip ??= new BagPropTipsMan())
  }

  show(_item: Item): void {
    this.openUI()
  }

  /** Does with a prop of the bag whatever it is for. */
  static useProp(_prop: Prop): void {
    BagPropTipsMan.getIns().openUI()
  }
}
