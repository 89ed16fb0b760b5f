import type { HeroData } from '../../frame/data/HeroData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, type AttrMap, AttrType } from '../../frame/util/AttrType'
import type { Owned, Totem } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { ArtifactStore } from '../artifact/ArtifactStore'
import { FairyUtil } from '../fairy/FairyUtil'
import { MingGeUtil } from '../mingGe/MingGeUtil'
import { DecorateStore } from '../personal/DecorateStore'
import { PositionStore } from '../position/PositionStore'
import { RuneUtil } from '../rune/RuneUtil'
import { MyGuildStore } from '../guild/MyGuildStore'
import { PalaceStarStore } from '../palace/star/PalaceStarStore'
import { TotemStore } from './totem/TotemStore'

type Skill = Row<'SKILL'>

/**
 * Where bonuses come from that not every total counts: the player's own where nothing is said, none with "ignore",
 * or those of somebody else, as the feature that they belong to takes them.
 */
export interface Sources {
  jobSkillArg?: unknown
  activeLevelArg?: unknown
  totemArg?: 'ignore' | Totem[] | null
  titleArg?: 'ignore' | { list: Owned[] } | null
  skinArg?: unknown
  /** Of the line-up; -1 for none. */
  artifactTid?: number
  extraSkills?: { tid: number }[] | null
}

const MOST_STARS = 20

/** What a hero is worth: its attributes, and the combat power they make. */
export const heroAttr = {
  /**
   * All attributes together. Percentages scale only what the hero has of itself, by template, level and grade;
   * what it wears and what others add comes on top as it is.
   */
  getAttr(hero: HeroData, sources: Sources = {}): AttrMap {
    const own = ownAttrs(hero),
      bonus = bonusAttrs(hero, sources),
      total: AttrMap = {},
      shares: AttrMap = {}
    AttrType.mergeArr2Dic(total, own.filter(isPlain))
    for (const { type, value } of [...own, ...bonus]) {
      const base = AttrType.getBaseType(type)
      if (base) shares[base] = (shares[base] ?? 10000) + value
    }
    for (const type in shares) if (type in total) total[type] = (total[type] * shares[type]) / 10000
    AttrType.mergeArr2Dic(total, bonus.filter(isPlain))
    return total
  },

  /** `attrs` are the hero's attributes, where the caller has them already. */
  getCP(hero: HeroData, attrs: AttrMap | null = null, artifactTid = -1, extraSkills: { tid: number }[] | null = null): number {
    const skills = [
      ...templateSkills(hero, hero.grade + 1),
      ...highest([...learnedSkills(hero), ...fairySkills(hero)].filter(({ cp, cpRate }) => cp || cpRate)),
      ...rowsOf(extraSkills?.map(({ tid }) => tid)),
    ]
    let power = AttrType.attrDic2CP(attrs ?? heroAttr.getAttr(hero, { artifactTid, extraSkills })),
      rate = 10000
    for (const { cp, cpRate } of skills) {
      power += cp || 0
      rate += cpRate || 0
    }
    // multiplied first: 700 × 1.15 would come out below 805
    return Math.floor((power * rate) / 10000)
  },

  /** What players look at first: attack, health, defence and speed. */
  getMainAttrs: (attrs: AttrMap): Attr[] => AttrType.filterAttrByType([AttrType.ATK, AttrType.HP, AttrType.DEF, AttrType.SPD], attrs),

  /** The same of a hero before and after something has changed. */
  compareMainAttrs(before: HeroData, after: HeroData): (Attr & { nextValue: number })[] {
    const [now, next] = [before, after].map(hero => heroAttr.getMainAttrs(heroAttr.getAttr(hero)))
    return now.map((attr, i) => ({ ...attr, nextValue: next[i].value }))
  },

  /** The skill that a hero gains with a grade, if any. */
  getNewSkill(before: HeroData, after: HeroData): Skill | undefined {
    const [now, next] = [before, after].map(hero => templateSkills(hero, heroAttr.getGradeTpl(hero)?.skillNum ?? 0))
    return next[now.length]
  },

  /** The power of a whole line-up. */
  getCPinPosition(funcId: FuncId = FuncId.ADVENTURE_BOSS): number {
    const artifactTid = PositionStore.getArtifactTid(funcId)
    return PositionStore.getHeroDataArr(funcId).reduce((sum, hero) => sum + heroAttr.getCP(hero, null, artifactTid), 0)
  },

  /** What the heroes give that serve it as fetters. */
  getHeroFetterAttr(hero: HeroData): Attr[] {
    const attrs: Attr[] = []
    for (const [pos, { tid }] of Object.entries(hero.fetterDic)) {
      if (!tid) continue
      AttrType.mergeArr2Arr(attrs, heroAttr.getFetterAttr(hero, Number(pos), tid))
    }
    return attrs
  },

  /** What a hero would give in one of the slots. */
  getFetterAttr(hero: HeroData, pos: number, deputyTid: number): Attr[] {
    const group = heroAttr.getFetterTpl(hero, pos)?.attrGroup,
      star = TplMan.getTplInfo(TplName.HERO, deputyTid)?.star,
      [row] = TplMan.getTplInfo(TplName.HERO_FETTERS_ATTR, null, { star, group }) ?? []
    return AttrType.splitStr2Arr(row?.attr)
  },

  /** Whom a hero takes to its side in a slot. */
  getFetterTpl: ({ baseTpl: { protoId } }: HeroData, pos: number): Row<'HERO_FETTERS'> | undefined =>
    TplMan.getTplInfo(TplName.HERO_FETTERS, null, { heroProtoId: protoId, pos })?.[0],

  /** The last star that a hero can reach. */
  getLastTpl({ baseTpl }: HeroData): Row<'HERO'> {
    let last = baseTpl
    // a line that ends nowhere, or leads back, must not hang the game
    for (let steps = 0; steps < MOST_STARS && last.nextStarId; steps++) last = TplMan.getTplInfo(TplName.HERO, last.nextStarId) ?? last
    return last
  },

  getGradeTpl: ({ baseTpl: { protoId }, grade }: HeroData): Row<'HERO_GRADE'> | undefined =>
    TplMan.getTplInfo(TplName.HERO_GRADE, protoId)?.[grade],
}

const rowsOf = (skills: number[] = []): Skill[] => skills.flatMap(id => TplMan.getTplInfo(TplName.SKILL, id) ?? [])
const templateSkills = ({ baseTpl: { skill } }: HeroData, count: number) => rowsOf(skill.split('#').slice(0, count).map(Number))
/** Of the runes, then of the talents. */
const learnedSkills = ({ runeDic, talentDic }: HeroData) =>
  rowsOf([...[1, 2].flatMap(slot => runeDic[slot]?.skillIds ?? []), ...[0, 1].map(slot => Number(talentDic[slot]?.tpl?.skillId))])
/** A fairy shares its skill only with the hero it belongs to. */
const fairySkills = ({ fairyDic, baseTpl: { protoId } }: HeroData) =>
  rowsOf(Object.values(fairyDic).flatMap(({ baseTpl }) => (baseTpl?.heroProtoId === protoId ? baseTpl.skillId : [])))

/** Of several levels of a skill only the highest counts, of equal ones the first. */
function highest(skills: Skill[]): Skill[] {
  const best = new Map<number, Skill>()
  for (const skill of skills) {
    const held = best.get(skill.protoId)
    if (!held || skill.level > held.level) best.set(skill.protoId, skill)
  }
  return [...best.values()]
}

const isPlain = ({ type }: Attr) => !AttrType.isPerType(type)

function ownAttrs(hero: HeroData): Attr[] {
  const { baseTpl, level, grade, tid } = hero,
    row = grade ? heroAttr.getGradeTpl(hero) : undefined,
    growth = AttrType.splitStr2Arr(level > 1 ? baseTpl.growAttr : '').map(({ type, value }) => ({ type, value: value * (level - 1) }))
  if (grade && !row) GlobalConfig.reportError('normalError', `有英雄阶数不正确，阶数：${grade}，ID:${tid}`)
  return [...AttrType.splitStr2Arr(baseTpl.baseAttr), ...growth, ...AttrType.splitStr2Arr(row?.attr)]
}

function bonusAttrs(hero: HeroData, sources: Sources): Attr[] {
  const { jobSkillArg = null, activeLevelArg = null, totemArg = null, titleArg = null, skinArg = null } = sources,
    { camp, job, protoId } = hero.baseTpl
  return [
    ...templateSkills(hero, heroAttr.getGradeTpl(hero)?.skillNum ?? 0).flatMap(({ attr }) => AttrType.splitStr2Arr(attr)),
    ...(totemArg === 'ignore' ? [] : AttrType.attrDic2Arr(TotemStore.getTotalAttrById(camp, totemArg))),
    ...(jobSkillArg === 'ignore' ? [] : MyGuildStore.getJobSkillAttr(job, jobSkillArg)),
    ...(activeLevelArg === 'ignore' ? [] : MyGuildStore.getActiveLevelAttr(activeLevelArg)),
    ...PalaceStarStore.getPalaceStarAttr(hero),
    ...(titleArg === 'ignore' ? [] : AttrType.attrDic2Arr(DecorateStore.getTitleAttr(titleArg?.list ?? null))),
    ...(skinArg === null ? AttrType.attrDic2Arr(DecorateStore.getSkinAttrByHeroProtoId(protoId)) : []),
    ...(hero.idHex ? wornAttrs(hero, sources) : []),
  ]
}

/** What only a hero that exists has: all that it wears, and what its line-up gives it. */
function wornAttrs(hero: HeroData, { artifactTid = -1, extraSkills }: Sources): Attr[] {
  const withAttr = ({ attr }: Skill) => !!attr,
    skills = [...highest(learnedSkills(hero).filter(withAttr)), ...rowsOf(extraSkills?.map(({ tid }) => tid))],
    texts = [...equipAttrs(hero), ...runeAttrs(hero), ...skills.map(({ attr }) => attr)]
  return [
    ...texts.flatMap(text => AttrType.splitStr2Arr(text)),
    ...AttrType.attrDic2Arr(MingGeUtil.getHeroMingGeAttr(hero)),
    ...AttrType.attrDic2Arr(FairyUtil.getHeroFairyAttr(hero)),
    ...heroAttr.getHeroFetterAttr(hero),
    ...(artifactTid === -1 ? [] : ArtifactStore.getArtifactCpAttr(artifactTid)),
  ]
}

/** Of the pieces, of marks for the hero's camp, and of suits by the number of their pieces. */
function equipAttrs({ equipList, baseTpl: { camp } }: HeroData): string[] {
  const suits = new Map<number, number>()
  for (const { baseTpl } of equipList) if (baseTpl.suitType) suits.set(baseTpl.suitType, (suits.get(baseTpl.suitType) ?? 0) + 1)
  return [
    ...equipList.map(({ baseTpl }) => baseTpl.attr),
    ...equipList.filter(({ campMark }) => campMark && campMark === camp).map(({ baseTpl }) => baseTpl.campMarkAttr),
    ...[...suits].map(([type, count]) => TplMan.getTplInfo(TplName.EQUIP_SUIT, type)?.[count]?.attr ?? ''),
  ]
}

function runeAttrs({ runeDic }: HeroData): string[] {
  const runes = [1, 2].flatMap(slot => runeDic[slot] ?? []),
    ids = runes.flatMap(rune => [...rune.attrIds, ...RuneUtil.getLevelIds(rune)])
  return ids.map(id => TplMan.getTplInfo(TplName.RUNE_ATTR, id)?.attr ?? '')
}
