import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Everything that the souls of a hero give. */
export class DestinyAttrMan extends LaterMan {
  static override readonly getIns = single(() => new DestinyAttrMan())

  show(_hero: HeroData): void {
    this.openUI()
  }
}
