import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { LaterMan } from '../LaterMan'

/** Rolls the attributes and skills of a rune anew. */
export class RuneReforgeMan extends LaterMan {
  private static popup?: RuneReforgeMan

  static override getIns(): RuneReforgeMan {
    return (RuneReforgeMan.popup ??= new RuneReforgeMan())
  }

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
