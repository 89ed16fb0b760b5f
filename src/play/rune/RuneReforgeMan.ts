import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Rolls the attributes and skills of a rune anew. */
export class RuneReforgeMan extends LaterMan {
  static override readonly getIns = single(() => new RuneReforgeMan())

  show(_rune: OwnRune, _pos?: number, _hero?: HeroData): void {
    this.openUI()
  }
}
