import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { HeroUtil } from '../hero/HeroUtil'
import { StarCost } from '../hero/StarCost'

/** Heroes that are made of others: each is the next star of one that the player has. */
export const merging = {
  /** Who could become a hero, in the order of the roster; last who may become another one instead. Deputies serve, and stay what they are. */
  getBases: ({ preStarId }: Row<'HERO'>): HeroData[] =>
    HeroUtil.sort(GameData.getIns().bag.hero.list.filter(hero => hero.tid === preStarId && !hero.isFetterHero)).sort(
      (a, b) => Number(HeroUtil.checkReplace(a)) - Number(HeroUtil.checkReplace(b)),
    ),

  canMake(row: Row<'HERO'>): boolean {
    const [base] = merging.getBases(row)
    return !!base && HeroUtil.canUpStar(base)
  },

  /** Whom the player can make now, and whether there is anybody. Only those need a look whose base he has. */
  getMakeable(): Row<'HERO'>[] {
    const next = new Set(GameData.getIns().bag.hero.list.map(({ baseTpl }) => baseTpl.nextStarId))
    return [...next].flatMap(id => TplMan.getTplInfo(TplName.HERO, id) ?? []).filter(row => row.canMerge && merging.canMake(row))
  },

  /** How many of the heroes that it takes are there. */
  getProgress(row: Row<'HERO'>): [there: number, needed: number] {
    const [base = new HeroData({ tid: row.preStarId })] = merging.getBases(row),
      slots = new StarCost(base).slots.filter(({ canSelectNum }) => canSelectNum !== undefined),
      there = slots.map(({ canSelectNum = 0, costItem }) => Math.min(canSelectNum, costItem.num)),
      sum = (nums: number[]) => nums.reduce((total, num) => total + num, 1)
    return [sum(there) - (base.idHex ? 0 : 1), sum(slots.map(({ costItem }) => costItem.num))]
  },
}
