import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about the fragments of a hero. */
export class FragTipMan extends LaterMan {
  private static tip?: FragTipMan

  static override getIns(): FragTipMan {
    return (FragTipMan.tip ??= new FragTipMan())
  }

  show(_fragment: Item): void {
    this.openUI()
  }
}
