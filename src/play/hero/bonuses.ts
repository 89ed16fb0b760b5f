/** What features still to come will add to heroes: nothing yet. Each moves to its own folder with its feature. */
import type { HeroData } from '../../frame/data/HeroData'
import type { Attr, AttrMap } from '../../frame/util/AttrType'

export const MyGuildStore = {
  hasGuild: (): boolean => false,
  getJobSkillAttr: (_job: number, _other: unknown): Attr[] => [],
  getActiveLevelAttr: (_other: unknown): Attr[] => [],
}
export const PalaceStarMan = { getPalaceStarAttr: (_hero: HeroData): Attr[] => [] }
export const MingGeUtil = { getHeroMingGeAttr: (_hero: HeroData): AttrMap => ({}) }
export const FairyUtil = { getHeroFairyAttr: (_hero: HeroData): AttrMap => ({}) }
