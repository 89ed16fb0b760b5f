/*
 * Turns heroes and fragments into rewards that are read from tables. For heroes the strings of
 * returnsOf, one a hero, and of propsOf, one a camp, are joined by # into a single reward. Both
 * requests make their checks before anything is taken, and one that fails gives no reward.
 */
import { type HeroRecord, ItemType, SacrificeMsg } from '../../../src/protocol'
import { bag } from '../../templates/bag'
import { hero as heroTables } from '../../templates/hero'
import { sacrifice as tables } from '../../templates/sacrifice'
import { isCount, owned, pay } from '../bag/bag'
import { dismiss, find, isHeld, rowOf } from './hero'
import type { Feature } from '../Player'
import { reward } from '../system'

const MOST = 15
/** Props that stand for five stars, by camp. */
export const starProps = [0, 100047, 100048, 100049, 100050, 100051]

/** Heroes and fragments that nobody needs become resources. */
export const sacrifice: Feature = {
  answers: {
    [SacrificeMsg.HERO_SACRIFICE_REQ](player, { ids }) {
      // Repeated and unknown ids drop out here, so the comparison with ids.length turns away the
      // whole request: [a, a] finds one hero for two ids.
      const heroes = [...new Set(ids)].flatMap(id => find(player, id) ?? [])
      if (!heroes.length || heroes.length !== ids.length || heroes.length > MOST || heroes.some(hero => isHeld(player, hero))) return
      dismiss(player, heroes)
      reward(player, [...heroes.map(returnsOf), ...propsOf(heroes)].join('#'))
    },

    [SacrificeMsg.FRAG_SACRIFICE_REQ](player, { id, num }) {
      const row = bag.FRAGMENT.find(fragment => fragment.id === id)
      if (!row || !isCount(num) || owned(player.role, ItemType.FRAGMENT, id) < num || !pay(player, `${ItemType.FRAGMENT}:${id}:${num}`))
        return
      reward(player, Array.from({ length: num }, () => row.sacrificeItem).join('#'))
    },
  },
}

const starRow = (star: number) => tables.SACRIFICE_STAR.find(({ id }) => id === star)!

/** The props of their camps that they give together: two heroes of five stars are worth one. */
const propsOf = (heroes: HeroRecord[]) =>
  starProps.slice(1).map((prop, i) => {
    // Camps count from 1, while slice(1) moved the props to start at 0.
    const own = heroes.map(rowOf).filter(({ camp }) => camp === i + 1)
    // Shares are summed over the camp before rounding down: 0.5 and 0.5 give 1, but a lone 0.5
    // gives 0.
    return `3:${prop}:${Math.floor(own.reduce((sum, { star }) => sum + starRow(star).item2, 0))}`
  })

/** What a hero gives beside what it wears. */
function returnsOf(hero: HeroRecord): string {
  const { star } = rowOf(hero),
    level = tables.SACRIFICE_LEVEL.find(({ id }) => id === hero.level)!,
    grade = tables.SACRIFICE_GRADE.find(({ id }) => id === hero.grade)!,
    gift = starRow(star),
    talents = hero.talent.list.map(({ tid }) => heroTables.HERO_TALENT.find(({ id }) => id === tid)!.forgetReturn)
  // Level, grade and star each add their part, and learned talents give the same as when they are
  // forgotten.
  return [
    `0:4:${level.exp + gift.exp}#0:0:${level.m0 + grade.m0}#3:100001:${grade.item + gift.item1}`,
    `0:6:${gift.item0}`,
    ...talents,
  ].join('#')
}
