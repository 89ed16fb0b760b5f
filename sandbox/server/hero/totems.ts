/*
 * Keeps a role's totems, one for each table row, and turns their state into attributes. Level and
 * grade must stay within the tables, as their rows are looked up without a check.
 */
import type { Totem } from '../../../src/protocol'
import { totem as tables } from '../../templates/totem'
import { keep, type Role } from '../Store'

const keptOf = keep('totem', () => ({
  totems: tables.TOTEM.map(({ id: tid }): Totem => ({ tid, level: 1, grade: 0, injectNum: 0, totalInjectNum: 0 })),
}))

export const totemsOf = (role: Role) => keptOf(role).totems
export const levelOf = ({ tid, level }: Totem) => tables.TOTEM_LEVEL.find(row => row.tid === tid && row.level === level)!
export const gradeOf = ({ tid, grade }: Totem) => tables.TOTEM_GRADE.find(row => row.totemId === tid && row.grade === grade)!

/** What a totem adds to the heroes of its camp. */
export function totemAttrs(role: Role, camp: number): string[] {
  const totem = totemsOf(role).find(({ tid }) => tid === camp)
  if (!totem) return []
  const { attr, onceAttr } = levelOf(totem)
  // Each injection since the last level adds onceAttr once more: with three of them the list has
  // five entries.
  return [gradeOf(totem).attr, attr, ...Array.from({ length: totem.injectNum }, () => onceAttr)]
}
