import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about the fragments of a fairy. */
export class FairyFragTipMan extends LaterMan {
  private static popup?: FairyFragTipMan

  static override getIns(): FairyFragTipMan {
    return (FairyFragTipMan.popup ??= new FairyFragTipMan())
  }

  show(_fragment: Item): void {
    this.openUI()
  }
}
