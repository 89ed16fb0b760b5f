import type { HeroData } from '../../frame/data/HeroData'
import { LaterMan } from '../LaterMan'

/** Shows a hero to the others in the chat. */
export class HeroShareMan extends LaterMan {
  private static popup?: HeroShareMan

  static override getIns(): HeroShareMan {
    return (HeroShareMan.popup ??= new HeroShareMan())
  }

  /** Opens above a point of the stage. */
  show(hero: HeroData | undefined, _x: number, _y: number): void {
    if (hero) this.openUI()
  }
}
