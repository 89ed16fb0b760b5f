import type { Samples } from '../../src/protocol/tables'
import { hero } from './hero'

/** What stands in a hero of so many stars: how many of five stars, and how many stones were spent on its stars. */
const stars: Record<number, [worth: number, stones: number]> = {
  5: [1, 0],
  6: [6, 1000],
  7: [10, 3000],
  8: [14, 6000],
  9: [21, 10000],
  10: [44, 16000],
  11: [66, 24000],
  12: [88, 34000],
  13: [134, 46000],
  14: [180, 61000],
}
const fullStars = Object.keys(stars).map(Number)
/** Ash of those who are worth less than a hero of five stars, and of one of these. Who gives away all whom he can't use has what a day's goods of its shop cost. */
const ASH: Record<number, number> = { 1: 5, 2: 12, 3: 22, 4: 40 },
  FULL_ASH = 60
/** How much of what was paid comes back. */
const SHARE = 0.8

/** Sums of a column, up to each row. */
const sums = (numbers: number[]) => numbers.map((_, i) => numbers.slice(0, i + 1).reduce((sum, num) => sum + num, 0))
const column = <K extends string>(rows: Record<K, number>[], field: K) => sums(rows.map(row => row[field]))

const levels = hero.HERO_LEVEL.map(({ level }) => level),
  exp = column(hero.HERO_LEVEL, 'heroExp'),
  copper = column(hero.HERO_LEVEL, 'm0'),
  // grades cost the same for every line
  grades = hero.HERO_GRADE.filter(({ protoId }) => protoId === hero.HERO_GRADE[0].protoId),
  stones = column(grades, 'costItem'),
  gradeCopper = column(grades, 'costM0'),
  part = (paid: number) => Math.floor(paid * SHARE)

/** What heroes return that are given away or fall back. */
export const sacrifice = {
  SACRIFICE_LEVEL: levels.map((id, i) => ({ id, exp: part(exp[i]), m0: part(copper[i]) })),
  SACRIFICE_GRADE: grades.map(({ grade }, i) => ({ id: grade, item: part(stones[i]), m0: part(gradeCopper[i]) })),
  SACRIFICE_STAR: [
    ...Object.entries(ASH).map(([star, ash]) => ({ id: Number(star), item0: ash, item1: 0, exp: 0, item2: 0 })),
    ...fullStars.map(id => {
      const [worth, spent] = stars[id]
      return { id, item0: FULL_ASH * worth, item1: part(spent), exp: 0, item2: worth / 2 }
    }),
  ],
  HERO_BACK_LEVEL: levels.map((id, i) => ({ id, cost1: exp[i], cost2: copper[i] })),
  HERO_BACK_GRADE: grades.map(({ grade }, i) => ({ id: grade, cost1: stones[i], m0: gradeCopper[i] })),
  HERO_BACK_STAR: fullStars.map(id => ({ id, cost1: stars[id][1], cost2: 0 })),
  HERO_BACK_NUM: fullStars.map(id => ({
    id,
    star5: stars[id][0],
    star6: 0,
    star7: 0,
    star8: 0,
    star9: 0,
    star10: 0,
    star11: 0,
    star12: 0,
    star13: 0,
    star14: 0,
  })),
  HERO_BACK_COST: [5, 10, 15, 20, 30].map((num, i) => ({ id: i + 1, star: i + 10, backStar: 9, cost: `3:100210:${num}` })),
} satisfies Samples
