import type { HeroData } from '../../frame/data/HeroData'
import type { Equip } from '../../frame/util/EquipParser'
import { LaterMan } from '../LaterMan'

/** Chooses a piece of equipment for a part. */
export class HeroEquipOnMan extends LaterMan {
  private static popup?: HeroEquipOnMan

  static override getIns(): HeroEquipOnMan {
    return (HeroEquipOnMan.popup ??= new HeroEquipOnMan())
  }

  show(_equip: Equip | null, _part: number, _hero: HeroData): void {
    this.openUI()
  }
}
