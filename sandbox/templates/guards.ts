import type { Sample } from '../../src/protocol/tables'
import { heroModels } from '../art/models'
import { hero } from './hero'
import { barePower, gradeAt } from './power'

/** Levels of a hero with one star and grade, between which its power grows evenly. */
interface Stretch {
  tid: number
  from: number
  to: number
  weakest: number
  strongest: number
}

/** Levels that the strongest guards have beyond those of players' heroes, who wear much besides. */
const BEYOND = 260
const topStar = Math.max(...hero.HERO.map(({ star }) => star))

const stretches = new Map(heroModels.map(({ id, name }) => [name, hero.HERO.filter(({ protoId }) => protoId === id).flatMap(stretchesOf)]))

function stretchesOf({ id: tid, protoId, star, maxLevel }: Sample<'HERO'>): Stretch[] {
  const last = star < topStar ? maxLevel : maxLevel + BEYOND,
    caps = hero.HERO_GRADE.filter(grade => grade.protoId === protoId).map(grade => grade.maxLevel),
    ends = [0, ...caps.filter(cap => cap < last), last],
    powerAt = (level: number) => barePower({ tid, level, grade: gradeAt(tid, level) })
  return ends.slice(1).map((to, i) => ({ tid, from: ends[i] + 1, to, weakest: powerAt(ends[i] + 1), strongest: powerAt(to) }))
}

/** How far a power lies outside of it. */
const gapTo = ({ weakest, strongest }: Stretch, power: number) => Math.max(0, weakest - power, power - strongest)
/** The one that comes nearest, with the fewest stars. */
const nearest = (name: string, power: number) =>
  stretches.get(name)!.reduce((best, other) => (gapTo(other, power) < gapTo(best, power) ? other : best))

/** A hero with the stars and the level that have about this power when he wears nothing. */
export function guardOf(name: string, power: number) {
  const { tid, from, to, weakest, strongest } = nearest(name, power),
    share = Math.min(1, Math.max(0, (power - weakest) / (strongest - weakest))),
    level = Math.round(from + share * (to - from))
  return { tid, level, grade: gradeAt(tid, level) }
}

/** Who can have this power, by their names: at least so many, even if they only come near. */
export function ableTo(power: number, count: number): string[] {
  const gaps = heroModels.map(({ name }) => ({ name, gap: gapTo(nearest(name, power), power) })).sort((a, b) => a.gap - b.gap)
  return gaps.filter(({ gap }, i) => !gap || i < count).map(({ name }) => name)
}
