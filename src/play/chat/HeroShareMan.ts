import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Shows a hero to the others in the chat. */
export class HeroShareMan extends LaterMan {
  static override readonly getIns = single(() => new HeroShareMan())

  /** Opens above a point of the stage. */
  show(hero: HeroData | undefined, _x: number, _y: number): void {
    if (hero) this.openUI()
  }
}
