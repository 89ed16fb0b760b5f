/*
 * Tells the common slot what the hero wears at its position and whether something better is at
 * hand, reading both from the hero on every call.
 */
import type { Equip } from '../../frame/util/EquipParser'
import { EquipDetailMan } from '../equip/EquipDetailMan'
import { HeroEquipOnMan } from './HeroEquipOnMan'
import { HeroSlot } from './HeroSlot'
import { HeroUtil } from './HeroUtil'

/** A slot for a piece of equipment. */
export class HeroEquipGrid extends HeroSlot<Equip> {
  protected override get worn(): Equip | undefined {
    return this.dataSource.heroData.equipDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return HeroUtil.canEquipBetter(this.dataSource.heroData, this.dataSource.pos)
  }

  /**
   * A worn piece opens its details, an empty slot the list to choose from.
   */
  protected override lead(worn?: Equip) {
    const { heroData, pos } = this.dataSource
    if (worn) EquipDetailMan.getIns().show(worn, 1, heroData)
    else HeroEquipOnMan.getIns().show(null, pos, heroData)
  }
}
