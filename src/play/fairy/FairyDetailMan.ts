import type { HeroData } from '../../frame/data/HeroData'
import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about a fairy. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class FairyDetailMan extends LaterMan {
  private static popup?: FairyDetailMan

  static override getIns(): FairyDetailMan {
    return (FairyDetailMan.popup ??= new FairyDetailMan())
  }

  show(_fairy: Item, _from = 2, _hero?: HeroData, _pos?: number): void {
    this.openUI()
  }
}
