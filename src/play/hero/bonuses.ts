/** What the star chart will add to heroes: nothing yet. It moves to its own folder with its feature. */
import type { HeroData } from '../../frame/data/HeroData'
import type { Attr } from '../../frame/util/AttrType'

export const PalaceStarMan = {
  getPalaceStarAttr: (_hero: HeroData): Attr[] => [],
  /** How far another player has come with the chart of a profession, by the lights he has lit. */
  getStarLevelObjForOther: (_job: number, _lights: number): { starType: number; starLevel: number } | undefined => undefined,
}
