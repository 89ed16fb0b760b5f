import type { HeroData } from '../../frame/data/HeroData'
import type { HeroBg } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** The card of a hero, the player's own or somebody else's with what the server knows of it. */
export class HeroObserveMan extends LaterMan {
  private static popup?: HeroObserveMan

  static override getIns(): HeroObserveMan {
    return (HeroObserveMan.popup ??= new HeroObserveMan())
  }

  show(_hero: HeroData, _heroBg: HeroBg | 'self' = 'self'): void {
    this.openUI()
  }
}
