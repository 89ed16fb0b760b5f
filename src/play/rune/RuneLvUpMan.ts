import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Raises the level of a rune, which eats others. */
export class RuneLvUpMan extends LaterMan {
  static override readonly getIns = single(() => new RuneLvUpMan())

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
