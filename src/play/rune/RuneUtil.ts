import type { OwnRune } from '../../frame/data/RuneBag'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'

const { bag } = GameData.getIns()
/** The level of skills that a lucky reforge brings. */
const RARE = 3

/** What runes give, and what can be made of them. */
export const RuneUtil = {
  /** The plain rune that breaks through. Those above it have levels, and attributes that come with them. */
  LAST_PLAIN_RUNE: 5,

  /** By the places of their attributes: a level each. */
  LEVELS: [5, 10, 15],

  /** Attributes by their ids. */
  getAttrs: (ids: number[]): Attr[] => ids.flatMap(id => AttrType.splitStr2Arr(TplMan.getTplInfo(TplName.RUNE_ATTR, id)?.attr)),

  /** The attributes that came with levels, by place; those still to come are missing. */
  getLevelIds: ({ tid, levelAttrIds = [] }: Pick<OwnRune, 'tid' | 'levelAttrIds'>): number[] =>
    tid > RuneUtil.LAST_PLAIN_RUNE ? levelAttrIds.slice(0, RuneUtil.LEVELS.length) : [],

  getScore(rune: Pick<OwnRune, 'tid' | 'attrIds' | 'levelAttrIds' | 'skillIds'>): number {
    const scores = [
      ...[...rune.attrIds, ...RuneUtil.getLevelIds(rune)].map(id => TplMan.getTplInfo(TplName.RUNE_ATTR, id)),
      ...rune.skillIds.map(id => TplMan.getTplInfo(TplName.RUNE_SKILL, id)),
    ]
    return Math.floor(scores.reduce((sum, row) => sum + (row?.score ?? 0), 0))
  },

  /** For runes that are used up. */
  poorestFirst: (a: OwnRune, b: OwnRune): number => RuneUtil.getScore(a) - RuneUtil.getScore(b),

  /** Those that only luck brings. */
  getRareSkills: (skillIds: number[]): number[] => skillIds.filter(id => (TplMan.getTplInfo(TplName.RUNE_SKILL, id)?.level ?? 0) >= RARE),

  /** The rune with so much more experience. Which skill rises with a level the server decides: here it is the lowest. */
  getGrown(rune: OwnRune, exp: number): OwnRune {
    const grown = { ...rune, exp: (rune.exp ?? 0) + exp }
    while (grown.baseTpl.nextLevelId && grown.exp >= grown.baseTpl.lvUpExp) {
      const next = TplMan.getTplInfo(TplName.RUNE, grown.baseTpl.nextLevelId)
      if (!next) break
      grown.exp -= grown.baseTpl.lvUpExp
      Object.assign(grown, { tid: next.id, baseTpl: next })
      if (next.skillLvUp) grown.skillIds = raiseLowest(grown.skillIds)
    }
    if (grown.tid !== rune.tid) grown.attrIds = rune.attrIds.map(id => atGroup(id, grown.baseTpl.lvUpAttrGroup))
    return grown
  },

  /** The runes of the bag that heroes can wear: some are only eaten. */
  getWearable: (): OwnRune[] => bag.rune.list.filter(({ baseTpl }) => !baseTpl.isFood),

  /** What a rune becomes that breaks through. */
  getTarget: (): number =>
    TplMan.getTplInfo(TplName.RUNE)?.find(({ id, isFood }) => id > RuneUtil.LAST_PLAIN_RUNE && !isFood)?.id ?? RuneUtil.LAST_PLAIN_RUNE,

  /** The other runes of the bag that a rune could break through with. */
  getPartners: ({ _idHex }: Pick<OwnRune, '_idHex'>): OwnRune[] =>
    bag.rune.list.filter(other => other.tid === RuneUtil.LAST_PLAIN_RUNE && other._idHex !== _idHex),

  canTupo: (rune: OwnRune): boolean =>
    rune.tid === RuneUtil.LAST_PLAIN_RUNE &&
    RuneUtil.getPartners(rune).length > 1 &&
    ItemUtil.checkEnough(TplMan.getGlobalValue(GlobalId.RUNE_TUPO_COST, 1)),
}

const TOP_SKILL = 4

function raiseLowest(skillIds: number[]): number[] {
  const rows = skillIds.flatMap(id => TplMan.getTplInfo(TplName.RUNE_SKILL, id) ?? []).filter(({ level }) => level < TOP_SKILL),
    least = Math.min(...rows.map(({ level }) => level)),
    lowest = rows.find(({ level }) => level === least),
    [risen] = (lowest && TplMan.getTplInfo(TplName.RUNE_SKILL, null, { protoId: lowest.protoId, level: least + 1 })) ?? []
  return risen ? skillIds.map(id => (id === lowest!.skillId ? risen.skillId : id)) : skillIds
}

/** The same attribute as strong as runes of a group have it. */
function atGroup(id: number, group: number): number {
  const protoId = TplMan.getTplInfo(TplName.RUNE_ATTR, id)?.protoId
  return (protoId && TplMan.getTplInfo(TplName.RUNE_ATTR, null, { protoId, group })?.[0]?.id) || id
}
