import type { OwnRune } from '../../frame/data/RuneBag'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'

const { bag } = GameData.getIns()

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

  /** The other runes of the bag that a rune could break through with. */
  getPartners: ({ _idHex }: Pick<OwnRune, '_idHex'>): OwnRune[] =>
    bag.rune.list.filter(other => other.tid === RuneUtil.LAST_PLAIN_RUNE && other._idHex !== _idHex),

  canTupo: (rune: OwnRune): boolean =>
    rune.tid === RuneUtil.LAST_PLAIN_RUNE &&
    RuneUtil.getPartners(rune).length > 1 &&
    ItemUtil.checkEnough(TplMan.getGlobalValue(GlobalId.RUNE_TUPO_COST, 1)),
}
