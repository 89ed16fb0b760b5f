import type { HeroData } from '../../frame/data/HeroData'
import { LaterMan } from '../LaterMan'

/** Everything that the souls of a hero give. */
export class DestinyAttrMan extends LaterMan {
  private static popup?: DestinyAttrMan

  static override getIns(): DestinyAttrMan {
    return (DestinyAttrMan.popup ??= new DestinyAttrMan())
  }

  show(_hero: HeroData): void {
    this.openUI()
  }
}
