import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { LaterMan } from '../LaterMan'

/** Raises the level of a rune, which eats others. */
export class RuneLvUpMan extends LaterMan {
  private static popup?: RuneLvUpMan

  static override getIns(): RuneLvUpMan {
    return (RuneLvUpMan.popup ??= new RuneLvUpMan())
  }

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
