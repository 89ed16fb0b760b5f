import type { Item } from '../../frame/util/TplQuery'
import { HeroSlot } from './HeroSlot'
import { HeroUtil } from './HeroUtil'

/** A slot for a piece of equipment. */
export class HeroEquipGrid extends HeroSlot {
  protected override get worn(): Item | undefined {
    return this.dataSource.heroData.equipDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return HeroUtil.canEquipBetter(this.dataSource.heroData, this.dataSource.pos)
  }
}
