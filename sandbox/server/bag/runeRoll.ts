import type { ItemRecord, RuneRecord } from '../../../src/protocol'
import { LEVEL_GROUP, runeAttrId, rune as tables } from '../../templates/rune'
import { rowOf } from '../../templates/rows'
import { draw, one, some } from '../chance'

/** How many attributes a rune has, and how often of a hundred times its skills are of each level. */
const ATTRS = 2
const levelShares = [50, 30, 15, 5]
export const attrFamilies = [...new Set(tables.RUNE_ATTR.map(({ protoId }) => protoId))]
const skillFamilies = [...new Set(tables.RUNE_SKILL.map(({ protoId }) => protoId))]
/** A lucky reforge brings a skill of this level at least. */
const LUCKY_LEVEL = 3
/** The plain rune that breaks through; those above it have levels, and attributes that come with them. */
export const LAST_PLAIN_RUNE = 5

/** Attributes for a rune of a template. */
export const rollAttrs = (tid: number): number[] =>
  some(attrFamilies, ATTRS).map(family => runeAttrId(family, rowOf('RUNE', tid)!.lvUpAttrGroup))

/** The levels that bring an attribute. */
export const LEVELS = [5, 10, 15]
export const rollLevelAttr = (): number => runeAttrId(one(attrFamilies), LEVEL_GROUP)

/** What a new rune has. One that is only eaten has nothing of its own, and so lies on one pile with its like. */
export function newRune(tid: number): Omit<RuneRecord, keyof ItemRecord> {
  const { id, level, isFood } = rowOf('RUNE', tid)!,
    reached = id > LAST_PLAIN_RUNE ? LEVELS.filter(step => step <= level) : []
  if (isFood) return { attrIds: [], skillIds: [] }
  return { ...rollRune(tid), ...(reached.length && { levelAttrIds: reached.map(rollLevelAttr) }) }
}

/** Attributes and skills for a rune of a template. */
export function rollRune(tid: number, lucky = false): Pick<RuneRecord, 'attrIds' | 'skillIds'> {
  const { maxSkillNum } = rowOf('RUNE', tid)!,
    count = Math.ceil(Math.random() * maxSkillNum),
    skillIds = some(skillFamilies, count).map((family, i) => {
      const least = lucky && !i ? LUCKY_LEVEL : 1,
        levels = tables.RUNE_SKILL.filter(({ protoId, level }) => protoId === family && level >= least)
      return draw(levels, ({ level }) => levelShares[level - 1]).skillId
    })
  return { attrIds: rollAttrs(tid), skillIds }
}
