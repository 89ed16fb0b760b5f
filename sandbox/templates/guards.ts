import type { Sample } from '../../src/protocol/tables'
import { heroModels } from '../art/models'
import { hero } from './hero'
import { attributes, barePower, gradeAt } from './power'
import { SPEED } from './skill'

/** Levels of a hero with one star and grade, between which its power grows evenly. */
interface Stretch {
  tid: number
  from: number
  to: number
  weakest: number
  strongest: number
  speed: number
}

/** Levels that the strongest guards have beyond those of players' heroes, who wear much besides. */
const BEYOND = 340
const topStar = Math.max(...hero.HERO.map(({ star }) => star))

const stretches = new Map(heroModels.map(({ id, name }) => [name, hero.HERO.filter(({ protoId }) => protoId === id).flatMap(stretchesOf)]))

function stretchesOf({ id: tid, protoId, star, maxLevel }: Sample<'HERO'>): Stretch[] {
  const last = star < topStar ? maxLevel : maxLevel + BEYOND,
    caps = hero.HERO_GRADE.filter(grade => grade.protoId === protoId).map(grade => grade.maxLevel),
    ends = [0, ...caps.filter(cap => cap < last), last],
    at = (level: number) => ({ tid, level, grade: gradeAt(tid, level) })
  return ends.slice(1).map((to, i) => ({
    tid,
    from: ends[i] + 1,
    to,
    weakest: barePower(at(ends[i] + 1)),
    strongest: barePower(at(to)),
    speed: attributes(at(to), [])[SPEED],
  }))
}

/** How far a power lies outside of it. */
const gapTo = ({ weakest, strongest }: Pick<Stretch, 'weakest' | 'strongest'>, power: number) =>
  Math.max(0, weakest - power, power - strongest)
/** The one that comes nearest, with the fewest stars that reach this power: between two grades nobody takes further stars. */
function nearest(name: string, power: number): Stretch {
  const all = stretches.get(name)!,
    { tid } = all.find(({ strongest }) => strongest >= power) ?? all.at(-1)!
  return all.filter(one => one.tid === tid).reduce((best, other) => (gapTo(other, power) < gapTo(best, power) ? other : best))
}

/** A hero with the stars and the level that have about this power when he wears nothing. */
export function guardOf(name: string, power: number) {
  const { tid, from, to, weakest, strongest } = nearest(name, power),
    share = Math.min(1, Math.max(0, (power - weakest) / (strongest - weakest))),
    level = Math.round(from + share * (to - from))
  return { tid, level, grade: gradeAt(tid, level) }
}

/** Who can have about this power, by their names, from the slowest to the fastest: at least so many, even if they only come near. */
export function ableTo(power: number, count: number): string[] {
  const all = heroModels.map(({ name }) => {
      const own = stretches.get(name)!
      return { name, speed: nearest(name, power).speed, gap: gapTo({ weakest: own[0].weakest, strongest: own.at(-1)!.strongest }, power) }
    }),
    able = all.sort((a, b) => a.gap - b.gap).filter(({ gap }, i) => !gap || i < count)
  return able.sort((a, b) => a.speed - b.speed).map(({ name }) => name)
}
