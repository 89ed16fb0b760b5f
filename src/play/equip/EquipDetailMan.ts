import type { HeroData } from '../../frame/data/HeroData'
import type { EquipRecord } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** What there is to know about a piece of equipment, and what can be done to it. */
export class EquipDetailMan extends LaterMan {
  private static tip?: EquipDetailMan

  static override getIns(): EquipDetailMan {
    return (EquipDetailMan.tip ??= new EquipDetailMan())
  }

  /** `from`: 0 it lies in the bag, 1 the player's hero wears it, 2 it is only looked at, on a hero or without one. */
  show(_equip: EquipRecord, _from = 2, _hero: HeroData | null = null): void {
    this.openUI()
  }
}
