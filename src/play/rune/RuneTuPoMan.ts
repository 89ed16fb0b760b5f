import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Breaks a rune through. */
export class RuneTuPoMan extends LaterMan {
  static override readonly getIns = single(() => new RuneTuPoMan())

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
