import type { MingGe } from '../../frame/data/Bag'
import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, type AttrMap, AttrType } from '../../frame/util/AttrType'
import { TplQuery } from '../../frame/util/TplQuery'
import { type Row, TplName } from '../../protocol/tables'

/** What destiny souls give. One that was never raised has the attributes of level 1. */
export const MingGeUtil = {
  getLevel: ({ level }: Pick<MingGe, 'level'>): number => level || 1,
  isBase: ({ baseTpl }: Pick<MingGe, 'baseTpl'>): boolean => baseTpl.type === 1,

  /** The row of a soul that gives attributes, and of one that gives a skill, at its level or at another one. */
  getAttrTpl: (soul: MingGe, level: number = MingGeUtil.getLevel(soul)): Row<'MING_GE_LEVEL_UP_ATTR'> | undefined =>
    TplMan.getTplInfo(TplName.MING_GE_LEVEL_UP_ATTR, soul.tid)?.[level],
  getSkillTpl: (soul: MingGe, level: number = MingGeUtil.getLevel(soul)): Row<'MING_GE_LEVEL_UP_SKILL'> | undefined =>
    TplMan.getTplInfo(TplName.MING_GE_LEVEL_UP_SKILL, soul.tid)?.[level],

  /** The highest level, whose row tells what that adds besides. */
  TOP: 10,
  getHighestAttr: (soul: MingGe): Attr | undefined => AttrType.splitStr2Arr(MingGeUtil.getAttrTpl(soul, MingGeUtil.TOP)?.attr1)[0],

  /** The total experience of a level; nothing above the last one. */
  getExp: ({ baseTpl }: Pick<MingGe, 'baseTpl'>, level: number): number | undefined =>
    TplMan.getTplInfo(TplName.MING_GE_LEVEL_UP_EXP, baseTpl.quality)?.[level]?.exp,
  isTop: (soul: MingGe): boolean => MingGeUtil.getExp(soul, MingGeUtil.getLevel(soul) + 1) === undefined,

  /** The soul with so much more experience. */
  getGrown(soul: MingGe, gained: number): MingGe {
    const exp = (soul.exp ?? 0) + gained
    let level = MingGeUtil.getLevel(soul)
    while (exp >= (MingGeUtil.getExp(soul, level + 1) ?? Number.POSITIVE_INFINITY)) level++
    return { ...soul, exp, level }
  },

  /** Its experience since the last level, and what the next one takes; nothing at the highest. */
  getProgress(soul: MingGe): { exp: number; need: number } | undefined {
    const [from = 0, to] = [0, 1].map(more => MingGeUtil.getExp(soul, MingGeUtil.getLevel(soul) + more))
    return to === undefined ? undefined : { exp: Math.max(0, (soul.exp ?? 0) - from), need: to - from }
  },

  /** The kinds of random attributes that a soul can have. */
  getKinds: ({ baseTpl }: Pick<MingGe, 'baseTpl'>): number[] =>
    (TplMan.getTplInfo(TplName.MING_GE_PROTO, baseTpl.protoId)?.attrType ?? '').split('#').map(entry => Number.parseInt(entry, 10)),

  /** The random attribute of a kind and tier. */
  getRandomOf: (team: number, type: number): Attr | undefined =>
    AttrType.splitStr2Arr(TplMan.getTplInfo(TplName.MING_GE_RANDOM_ATTR, null, { team, type })?.[0]?.attr)[0],

  getBaseAttr(soul: MingGe): Attr[] {
    const { attr, attr1 } = MingGeUtil.getAttrTpl(soul) ?? {},
      attrs = AttrType.splitStr2Arr(attr)
    AttrType.mergeArr2Arr(attrs, AttrType.splitStr2Arr(attr1))
    return attrs
  },

  getSkill(soul: MingGe): { tid: number; attr: string; baseTpl?: Row<'SKILL'> } {
    const { skillId = 0, attr = '' } = MingGeUtil.getSkillTpl(soul) ?? {},
      skill = { tid: skillId, attr }
    TplQuery.querySkill(skill)
    return skill
  },

  getSkillAttr(soul: MingGe): Attr[] {
    const { attr, baseTpl } = MingGeUtil.getSkill(soul),
      attrs = AttrType.splitStr2Arr(baseTpl?.attr)
    AttrType.mergeArr2Arr(attrs, AttrType.splitStr2Arr(attr))
    return attrs
  },

  getRandomAttr({ randomAttrs = {} }: Pick<MingGe, 'randomAttrs'>): Attr[] {
    const attrs: Attr[] = []
    for (const id of Object.values(randomAttrs))
      AttrType.mergeArr2Arr(attrs, AttrType.splitStr2Arr(TplMan.getTplInfo(TplName.MING_GE_RANDOM_ATTR, id)?.attr))
    return attrs
  },

  /** Everything that a soul gives. */
  getAttr(soul: MingGe): Attr[] {
    const attrs = MingGeUtil.isBase(soul) ? MingGeUtil.getBaseAttr(soul) : MingGeUtil.getSkillAttr(soul)
    AttrType.mergeArr2Arr(attrs, MingGeUtil.getRandomAttr(soul))
    return attrs
  },

  /** Everything that a hero's souls give, suits included. */
  getHeroMingGeAttr(hero?: HeroData): AttrMap {
    const sums: AttrMap = {}
    if (!hero) return sums
    for (const soul of Object.values(hero.mingGeDic)) AttrType.mergeArr2Dic(sums, MingGeUtil.getAttr(soul))
    for (const { fitNum, suitTpl } of MingGeUtil.getSuits(hero))
      if (fitNum >= suitTpl.num) AttrType.mergeArr2Dic(sums, AttrType.splitStr2Arr(suitTpl.attr))
    return sums
  },

  /** All suits, each with the number of the hero's souls that count for it. Here a soul that was never raised has no level. */
  getSuits: ({ mingGeDic }: HeroData): { fitNum: number; suitTpl: Row<'MING_GE_SUIT'> }[] =>
    (TplMan.getTplInfo(TplName.MING_GE_SUIT) ?? []).map(suitTpl => ({
      suitTpl,
      fitNum: Object.values(mingGeDic).filter(({ baseTpl, level = 0 }) => baseTpl.quality >= suitTpl.quality && level >= suitTpl.level)
        .length,
    })),

  /** Puts the best souls first. */
  sortMGFun: (a: MingGe, b: MingGe): number => b.baseTpl.quality - a.baseTpl.quality || (b.level ?? 0) - (a.level ?? 0) || a.tid - b.tid,

  /** The soul with its quality, as all screens call it. */
  getName: ({ baseTpl, qualityTpl }: Pick<MingGe, 'baseTpl' | 'qualityTpl'>): string => `[${qualityTpl.name}级]${baseTpl.name}`,
}
