import type { HeroEntry } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { attrOf } from './FightRecord'

/** Attributes in hundredths of a percent. Most are followed by what others set against them. */
const HIT = 5,
  DODGE = 6,
  CRIT = 7,
  CRIT_LESS = 8,
  CRIT_DAMAGE = 9,
  CONTROL = 10,
  CONTROL_LESS = 11,
  HEALING = 12,
  HEALED = 13,
  DAMAGE = 14,
  DAMAGE_LESS = 15,
  PHYSICAL = 16,
  PHYSICAL_LESS = 17,
  MAGIC = 18,
  MAGIC_LESS = 19
/** Mages and helpers strike by magic. */
const MAGIC_JOBS = [2, 4]

/** What one hero has beyond what the other sets against it, as a share. */
const edge = (by: HeroEntry, more: number, to: HeroEntry, less: number) => (attrOf(by, more) - attrOf(to, less)) / 10000
/** Every share has its bounds: no sum of items makes invincible. */
const within = (least: number, share: number, most: number) => Math.min(most, Math.max(least, share))

/** Whether a blow is critical, and how much harder it is than that of plain heroes. */
export function blowOf(by: HeroEntry, to: HeroEntry): { crit: boolean; force: number } {
  const crit = Math.random() < within(0, 0.15 + edge(by, CRIT, to, CRIT_LESS), 0.75),
    isMagic = MAGIC_JOBS.includes(rowOf('HERO', by.heroTid)!.job),
    ofKind = isMagic ? edge(by, MAGIC, to, MAGIC_LESS) : edge(by, PHYSICAL, to, PHYSICAL_LESS),
    // every blow hits: who dodges is only grazed
    aim = edge(by, HIT, to, DODGE) / 2,
    force = within(0.4, 1 + edge(by, DAMAGE, to, DAMAGE_LESS) + ofKind + aim, 2.5)
  return { crit, force: crit ? force * within(1, 1.5 + attrOf(by, CRIT_DAMAGE) / 10000, 3) : force }
}

/** For how many rounds a harmful buff takes hold: mostly two, a third one by control, none by resistance to it. */
export function holdOf(by: HeroEntry, to: HeroEntry): number {
  const control = within(-0.7, edge(by, CONTROL, to, CONTROL_LESS), 0.5)
  return Math.random() < Math.abs(control) ? (control > 0 ? 3 : 0) : 2
}

/** How much more a hero heals another than plain heroes do. */
export const careOf = (by: HeroEntry, to: HeroEntry) => within(0.3, 1 + (attrOf(by, HEALING) + attrOf(to, HEALED)) / 10000, 2)
