import type { Fairy } from '../../frame/data/Bag'
import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, type AttrMap, AttrType } from '../../frame/util/AttrType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import { type Row, TplName } from '../../protocol/tables'

type Line = Pick<Fairy, 'baseTpl'>

/** What fairies give, and what becomes of them. One that belongs to a hero shares its skill with nobody else. */
export const FairyUtil = {
  getBaseAttr: ({ baseTpl }: Line): Attr[] => AttrType.splitStr2Arr(baseTpl.attr),

  getSkill({ baseTpl: { skillId } }: Line): { tid: number; baseTpl?: Row<'SKILL'> } | undefined {
    const skill = { tid: skillId }
    TplQuery.querySkill(skill)
    return skillId ? skill : undefined
  },

  getSkillAttr: (fairy: Line): Attr[] => AttrType.splitStr2Arr(FairyUtil.getSkill(fairy)?.baseTpl?.attr),

  getAttr(fairy: Line, wearer?: HeroData): Attr[] {
    const attrs = FairyUtil.getBaseAttr(fairy)
    if (wearer && FairyUtil.isOwn(fairy, wearer)) AttrType.mergeArr2Arr(attrs, FairyUtil.getSkillAttr(fairy))
    return attrs
  },

  /** Whether the fairy belongs to this hero. */
  isOwn: ({ baseTpl: { type, heroProtoId } }: Line, hero: HeroData): boolean => type === 2 && heroProtoId === hero.baseTpl.protoId,

  getHeroFairyAttr(hero?: HeroData): AttrMap {
    const sums: AttrMap = {}
    for (const fairy of Object.values(hero?.fairyDic ?? {})) AttrType.mergeArr2Dic(sums, FairyUtil.getAttr(fairy, hero))
    return sums
  },

  /** Its score, whoever wears it. */
  getFairyCp(fairy: Item): number {
    if (!fairy.baseTpl) TplQuery.queryItem(fairy)
    const { attr, skillId } = fairy.baseTpl as Row<'FAIRY'>,
      { score = 0 } = (skillId && TplMan.getTplInfo(TplName.FAIRY_SKILL_SCORE, skillId)) || {}
    return Math.floor(AttrType.attrStr2CP(attr) + score)
  },

  getFairyHeroTip(fairy: Line): string {
    const { name } = FairyUtil.getFairyHero(fairy) ?? {}
    if (!fairy.baseTpl.heroProtoId) return '通用仙器'
    return name ? `专属：${name}` : ''
  },

  /** The hero whom it belongs to. */
  getFairyHero: ({ baseTpl: { heroProtoId } }: Line): Row<'HERO'> | undefined =>
    heroProtoId ? TplMan.getTplInfo(TplName.HERO, null, { protoId: heroProtoId })?.[0] : undefined,

  /** The skill of the highest star that has one, for what fragments can become. What the first star has doesn't count. */
  getSkillId(fragment: Item): number | undefined {
    if (!fragment.baseTpl) TplQuery.queryItem(fragment)
    const { fairyId = 0 } = (fragment.baseTpl ?? {}) as Partial<Row<'FAIRY_FRAGMENT'>>,
      baseTpl = TplMan.getTplInfo(TplName.FAIRY, fairyId)
    if (!baseTpl || baseTpl.type === 1) return
    return FairyUtil.getLine({ baseTpl })
      .slice(1)
      .findLast(({ skillId }) => skillId)?.skillId
  },

  /** All stars of a fairy, in their order. */
  getLine: ({ baseTpl: { protoId } }: Line): Row<'FAIRY'>[] => TplMan.getTplInfo(TplName.FAIRY, null, { protoId }) ?? [],

  /** Whether there are the fragments for a fairy. */
  getFragOk: (fairyTid: number): boolean => ItemUtil.checkEnough(TplMan.getTplInfo(TplName.FAIRY, fairyTid)?.make),

  /** The fairy with one star more. */
  getNext: (fairy: Line): Row<'FAIRY'> | undefined => FairyUtil.getLine(fairy).find(({ level }) => level === fairy.baseTpl.level + 1),
  isLevelUp: (fairy: Line): boolean => !!FairyUtil.getNext(fairy),
}
