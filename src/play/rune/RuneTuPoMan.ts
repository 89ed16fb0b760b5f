import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { LaterMan } from '../LaterMan'

/** Breaks a rune through. */
export class RuneTuPoMan extends LaterMan {
  private static popup?: RuneTuPoMan

  static override getIns(): RuneTuPoMan {
    return (RuneTuPoMan.popup ??= new RuneTuPoMan())
  }

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
