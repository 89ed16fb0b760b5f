import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { LaterMan } from '../LaterMan'

/** What there is to know about a rune. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class RuneDetailMan extends LaterMan {
  private static popup?: RuneDetailMan

  static override getIns(): RuneDetailMan {
    return (RuneDetailMan.popup ??= new RuneDetailMan())
  }

  show(_rune: OwnRune, _from = 2, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
