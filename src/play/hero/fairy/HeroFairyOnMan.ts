import { LaterMan } from '../../LaterMan'

/** Chooses a fairy for a slot of a hero. */
export class HeroFairyOnMan extends LaterMan {
  private static popup?: HeroFairyOnMan

  static override getIns(): HeroFairyOnMan {
    return (HeroFairyOnMan.popup ??= new HeroFairyOnMan())
  }

  show(_pos: number, _heroIdHex: string): void {
    this.openUI()
  }
}
