import type { HeroData } from '../../frame/data/HeroData'
import { EquipPart } from '../../frame/def/EquipPart'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Equip } from '../../frame/util/EquipParser'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { MingGeUtil } from '../mingGe/MingGeUtil'
import { PositionStore } from '../position/PositionStore'
import { RuneUtil } from '../rune/RuneUtil'
import { heroAttr } from './heroAttr'
import { heroLocks } from './heroLocks'
import { StarCost } from './StarCost'

const { master, bag } = GameData.getIns()
const parts = [EquipPart.WEAPON, EquipPart.CLOTH, EquipPart.HELMET, EquipPart.SHOE]

/** What of a hero can be improved now. The red dots of the hero screens follow it. */
export const heroChecks = {
  /** The highest level at the hero's grade. */
  getLevelCap(hero: HeroData): number {
    const { maxGrade, maxLevel } = hero.baseTpl
    return hero.grade >= maxGrade ? maxLevel : (heroAttr.getGradeTpl(hero)?.maxLevel ?? 0)
  },

  canLevelOrGradeUp(hero: HeroData): boolean {
    if (!heroAttr.getGradeTpl(hero)) return false
    return hero.level < heroChecks.getLevelCap(hero) ? canPayLevel(hero.level + 1) : heroChecks.canGradeUp(hero)
  },

  /** Whether the next grade can be paid. */
  canGradeUp({ baseTpl: { protoId, maxGrade }, grade }: HeroData): boolean {
    const next = TplMan.getTplInfo(TplName.HERO_GRADE, protoId)?.[grade + 1]
    return grade < maxGrade && !!next && next.costM0 <= master.wallet.m0 && next.costItem <= WealthType.toValue(WealthType.UP_GRADE_STONE)!
  },

  canEquipBetter: (hero: HeroData, part?: number | null): boolean =>
    (part ? [part] : parts).some(p => !!heroChecks.getBetterEquip(hero, p)),

  /** The best piece in the bag for a part, if it beats the worn one. */
  getBetterEquip(hero: HeroData, part: number): Equip | undefined {
    const worn = hero.equipDic[part]
    let best: Equip | undefined,
      most = worn ? heroChecks.getEquipScore(worn, hero) : -1
    for (const piece of bag.equip.getEquipByType(part)) {
      const score = heroChecks.getEquipScore(piece, hero)
      if (score > most) [best, most] = [piece, score]
    }
    return best
  },

  /** The strength of a piece, with its camp mark where that suits the hero. */
  getEquipScore: ({ baseCP, campCP, campMark }: Equip, { baseTpl }: HeroData): number =>
    baseCP + (campMark && campMark === baseTpl.camp ? campCP : 0),

  /** The player's level that it takes to raise a hero of so many stars. */
  getUpStarMasterLv: (star: number): number =>
    star < 11 ? 1 : TplMan.getGlobalValue(star === 11 ? GlobalId.UP_STAR_11_LEVEL : GlobalId.UP_STAR_12_LEVEL),

  canUpStar(hero: HeroData): boolean {
    const { nextStarId, star, cost2, cost3 } = hero.baseTpl
    if (!nextStarId || master.level < heroChecks.getUpStarMasterLv(star) || heroLocks.checkReplace(hero)) return false
    return ItemUtil.checkEnough(cost2) && ItemUtil.checkEnough(cost3) && new StarCost(hero).isPayable
  },

  canTalentLearnOrUp: (hero: HeroData): boolean => [0, 1].some(pos => heroChecks.canTalentLearnOrUpPos(pos, hero)),

  canTalentLearnOrUpPos(pos: number, hero: HeroData): boolean {
    if (hero.baseTpl.star < TplMan.getGlobalValue(GlobalId.TALENT_STARS[pos])) return false
    const held = hero.talentDic[pos]?.tpl
    if (held) return !held.isMax && canLearn(TplMan.getTplInfo(TplName.HERO_TALENT, held.nextId))
    return heroChecks.getNewTalents(hero).some(canLearn)
  },

  /** The talents that a hero can learn, whatever they cost: of no family that it knows already. */
  getNewTalents({ talentDic }: HeroData): Row<'HERO_TALENT'>[] {
    const known = Object.values(talentDic).map(({ tpl }) => skillOf(tpl))
    return (TplMan.getTplInfo(TplName.HERO_TALENT, null, { level: 1 }) ?? []).filter(talent => !known.includes(skillOf(talent)))
  },

  canRuneOn: (hero: HeroData): boolean =>
    RuneUtil.getWearable().length > 0 && [1, 2].some(pos => !hero.runeDic[pos] && heroChecks.isRuneSlotOpen(hero, pos)),

  isRuneSlotOpen: ({ level, baseTpl: { star } }: HeroData, pos: number): boolean =>
    pos === 1 ? level >= TplMan.getGlobalValue(GlobalId.RUNE_LEVEL) : star >= TplMan.getGlobalValue(GlobalId.RUNE_STAR),

  canMingGeOn(hero: HeroData): boolean {
    const slots = TplMan.getTplInfo(TplName.MING_GE_POSITION) ?? []
    return bag.mingGe.list.length > 0 && master.level >= slots[0]?.masterLevel && slots.some(row => heroChecks.canMingGeOnOne(hero, row))
  },

  canMingGeOnOne({ baseTpl: { star }, mingGeDic }: HeroData, { id, heroStar, type, protoIds }: Row<'MING_GE_POSITION'>): boolean {
    if (star < heroStar) return false
    const allowed = StrUtil.splitToNumArr(protoIds),
      [best] = bag.mingGe.list
        .filter(({ baseTpl }) => baseTpl.type === type && allowed.includes(baseTpl.protoId))
        .sort(heroChecks.sortMGFun),
      worn = mingGeDic[id]
    // of equal ones only the id decides their order, and that makes none better
    return !!best && (!worn || heroChecks.sortMGFun(best, { ...worn, tid: best.tid }) < 0)
  },

  sortMGFun: MingGeUtil.sortMGFun,

  canFairyOn(hero: HeroData): boolean {
    const slots = TplMan.getTplInfo(TplName.FAIRY_POSTION) ?? []
    return bag.fairy.list.length > 0 && hero.level >= slots[0]?.heroLevel && slots.some(row => heroChecks.canFairyOnOne(hero, row))
  },

  canFairyOnOne: ({ baseTpl: { star }, fairyDic }: HeroData, { id, heroStar, type }: Row<'FAIRY_POSTION'>): boolean =>
    star >= heroStar && !fairyDic[id] && bag.fairy.list.some(({ baseTpl }) => baseTpl.type === type),

  /** Whether other heroes may serve it. */
  canFetter(hero: HeroData): boolean {
    const [first] = TplMan.getTplInfo(TplName.HERO_FETTERS, null, { heroProtoId: hero.baseTpl.protoId }) ?? []
    return !!first && hero.baseTpl.star >= first.star && !hero.isFetterHero
  },

  canFetterOnOne: (hero: HeroData, slot: Row<'HERO_FETTERS'>): boolean =>
    !hero.fetterDic[slot.pos] && heroChecks.getDeputies(hero, slot).some(deputy => !heroLocks.checkLock(deputy)),

  /** Whom a slot for deputies takes, locked or not: nobody who has deputies of his own. */
  getDeputies: (hero: HeroData, { type, value, minHeroStar, maxHeroStar }: Row<'HERO_FETTERS'>): HeroData[] =>
    bag.hero.list.filter(other => {
      const { star, camp, protoId } = other.baseTpl
      return other !== hero && !other.isFetter && star >= minHeroStar && star <= maxHeroStar && (type === 1 ? camp : protoId) === value
    }),

  /** Anything of the above but fetters. Nothing is done to a deputy. */
  canOprateBetter: (hero: HeroData): boolean =>
    !hero.isFetterHero &&
    (heroChecks.canEquipBetter(hero) ||
      heroChecks.canRuneOn(hero) ||
      heroChecks.canLevelOrGradeUp(hero) ||
      heroChecks.canUpStar(hero) ||
      heroChecks.canTalentLearnOrUp(hero) ||
      heroChecks.canMingGeOn(hero) ||
      heroChecks.canFairyOn(hero)),

  /** The heroes of a list that a cost asks for: those of a template, or where that is nobody, any of its stars and camp. */
  getTargetHeroArr(tid: number, heroes: HeroData[]): HeroData[] {
    const wanted = TplMan.getTplInfo(TplName.HERO, tid)
    if (!wanted) return []
    if (wanted.protoId) return heroes.filter(hero => hero.tid === tid)
    return heroes.filter(({ baseTpl: { star, camp } }) => star === wanted.star && (!wanted.camp || camp === wanted.camp))
  },

  /** Whether a hero of the story has a talent that is learned with an item. */
  checkTalentForSkillShop: (itemId: number): boolean =>
    PositionStore.getAdvHeroDataArr().some(({ talentDic }) =>
      Object.values(talentDic).some(({ tpl }) => ItemUtil.splitStr2Arr(tpl?.learnCost).some(({ tid }) => tid === itemId)),
    ),
}

function canPayLevel(level: number): boolean {
  const row = TplMan.getTplInfo(TplName.HERO_LEVEL, level),
    { heroExp, m0 } = master.wallet
  return !!row && heroExp >= row.heroExp && m0 >= row.m0
}

const skillOf = (talent: Row<'HERO_TALENT'> | null) => TplMan.getTplInfo(TplName.SKILL, talent?.skillId ?? '')?.protoId
const canLearn = (talent: Row<'HERO_TALENT'> | null) => !!talent && ItemUtil.checkEnough(talent.learnCost)
