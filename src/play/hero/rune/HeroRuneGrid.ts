/*
 * Fits the general hero slot to runes by telling it which rune is worn at the slot's position,
 * when a hint is due, what a closed slot still asks for and which popup a tap leads to. The
 * answers are computed from the data source on demand, and the class adds no state of its own.
 */
import type { OwnRune } from '../../../frame/data/RuneBag'
import { TplMan } from '../../../frame/tpl/TplMan'
import { GlobalId } from '../../../protocol/GlobalId'
import { RuneChooseMan } from '../../rune/RuneChooseMan'
import { RuneDetailMan } from '../../rune/RuneDetailMan'
import { RuneUtil } from '../../rune/RuneUtil'
import { HeroSlot } from '../HeroSlot'
import { HeroUtil } from '../HeroUtil'

/** A slot for a rune: the first opens at a level, the second with a star. */
export class HeroRuneGrid extends HeroSlot<OwnRune> {
  protected override get worn(): OwnRune | undefined {
    return this.dataSource.heroData.runeDic[this.dataSource.pos]
  }

  /**
   * A worn rune silences the hint, even if a stronger one lies in the bag.
   */
  protected override get hasBetter(): boolean {
    return !this.worn && RuneUtil.getWearable().length > 0
  }

  /**
   * An empty list means that nothing is lacking.
   */
  protected override get lacks(): string[] {
    const { pos, heroData } = this.dataSource
    if (HeroUtil.isRuneSlotOpen(heroData, pos)) return []
    return [pos === 1 ? `${TplMan.getGlobalValue(GlobalId.RUNE_LEVEL)}级解锁` : `${TplMan.getGlobalValue(GlobalId.RUNE_STAR)}星解锁`]
  }

  protected override lead(worn?: OwnRune): void {
    const { pos, heroData } = this.dataSource
    if (worn) RuneDetailMan.getIns().show(worn, 1, pos, heroData)
    else RuneChooseMan.getIns().show(pos, heroData.idHex!)
  }

  protected override groundOf(quality: number): string {
    return `img/grid/bg_Rune${quality}.png`
  }
}
