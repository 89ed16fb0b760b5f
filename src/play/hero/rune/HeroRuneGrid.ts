import { GameData } from '../../../frame/GameData'
import { TplMan } from '../../../frame/tpl/TplMan'
import type { Item } from '../../../frame/util/TplQuery'
import { GlobalId } from '../../../protocol/GlobalId'
import { HeroSlot } from '../HeroSlot'
import { HeroUtil } from '../HeroUtil'

/** A slot for a rune: the first opens at a level, the second with a star. */
export class HeroRuneGrid extends HeroSlot {
  protected override get worn(): Item | undefined {
    return this.dataSource.heroData.runeDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return !this.worn && GameData.getIns().bag.rune.list.length > 0
  }

  protected override get lacks(): string[] {
    const { pos, heroData } = this.dataSource
    if (HeroUtil.isRuneSlotOpen(heroData, pos)) return []
    return [pos === 1 ? `${TplMan.getGlobalValue(GlobalId.RUNE_LEVEL)}级解锁` : `${TplMan.getGlobalValue(GlobalId.RUNE_STAR)}星解锁`]
  }

  protected override groundOf(quality: number): string {
    return `img/grid/bg_Rune${quality}.png`
  }
}
