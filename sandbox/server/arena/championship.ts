import type { Body, MatchSide } from '../../../src/protocol'
import { random } from '../../random'
import type { Side } from '../battle/sides'

const HOUR = 3600_000
/** A season begins so many ms after the one before. */
export const DAY = 24 * HOUR
/** So many rounds select the last thirty-two, in so many the groups find their best, and there are so many in all: an hour each. */
const SELECTION = 6,
  GROUPS = 9,
  ROUNDS = 11
/** Hours from the beginning of a season until nobody tells of it any more. */
const TOLD = 14
/** Points of the selection for a victory, and for a defeat. */
const [WON, LOST] = [20, 5]
/** How the eight of a group stand in its bracket, by their places: the best two could meet last. */
const SEEDS = [0, 7, 3, 4, 2, 5, 1, 6]
/** The group of those who have won theirs. */
const FINAL = 4

/** All that is known of a season from its first moment on: everything else follows. */
export interface Season {
  start: number
  /** The best of the arena, in its order, with the power of their line-ups; roles with these as they stood then. */
  entrants: { idHex: string; power: number; side?: Side }[]
}

/** A match by the numbers of its entrants. */
export interface Pairing {
  round: number
  group: number
  no: number
  sides: [a: number, b: number]
  winner?: MatchSide
}

/** When the matches of a season are over. */
export const overTimeOf = ({ start }: Pick<Season, 'start'>) => start + ROUNDS * HOUR
export const startOf = (season: Season, { round }: Pairing) => season.start + (round - 1) * HOUR
/** So many rounds of a season are decided. */
export const decidedOf = ({ start }: Season, now: number) => Math.min(ROUNDS, Math.floor((now - start) / HOUR))

/** What is told of a season at a moment: of the next one as soon as it has gone. */
export function calendar(last: number, now: number): Body<'31.2'>['data'] {
  const isGone = now >= last + TOLD * HOUR,
    start = isGone ? last + DAY : last,
    overTime = start + ROUNDS * HOUR,
    round = isGone ? 0 : Math.min(ROUNDS, Math.floor((now - start) / HOUR) + 1),
    period = !round ? 0 : now >= overTime ? 4 : round <= SELECTION ? 1 : round <= GROUPS ? 2 : 3
  return { period, round, openTime: start, overTime, endTime: start + TOLD * HOUR, nextTime: last + DAY }
}

/** All matches of a season up to those that are fought now, and what has come of them. Later rounds change no earlier one. */
export function play({ start, entrants }: Season, decided: number) {
  const next = random(start),
    strength = entrants.map(({ power }) => power ** 2),
    points = entrants.map(() => 0),
    matches: Pairing[] = []
  /** The entrants by their places, and those who are still in it as they stand in the bracket. */
  let ranking = [...entrants.keys()],
    fields = [folded(ranking, points)]
  for (let round = 1; round <= Math.min(decided + 1, ROUNDS); round++) {
    if (round === SELECTION + 1) fields = [0, 1, 2, 3].map(group => SEEDS.map(seed => ranking[seed * 4 + group]))
    if (round === GROUPS + 1) fields = [fields.flat()]
    const pairings = fields.flatMap((field, group) => pair(field, round, round > GROUPS ? FINAL : group))
    matches.push(...pairings)
    if (round > decided) break
    const winners = new Set<number>()
    for (const pairing of pairings) {
      const [a, b] = pairing.sides
      pairing.winner = next() * (strength[a] + strength[b]) < strength[a] ? 0 : 1
      winners.add(pairing.sides[pairing.winner])
    }
    const hasWon = (entrant: number) => winners.has(entrant)
    if (round <= SELECTION) {
      for (const entrant of ranking) points[entrant] += hasWon(entrant) ? WON : LOST
      ranking = ranking.toSorted((a, b) => points[b] - points[a] || a - b)
      fields = [folded(ranking, points)]
    } else {
      ranking = [...ranking.filter(hasWon), ...ranking.filter(entrant => !hasWon(entrant))]
      fields = fields.map(field => field.filter(hasWon))
    }
  }
  return { matches, ranking, points }
}

/** Puts those beside each other who meet in the selection: of all with the same points the upper half meets the lower one. */
function folded(ranking: number[], points: number[]): number[] {
  const rest = [...ranking],
    field: number[] = []
  while (rest.length) {
    const equals = rest.filter(entrant => points[entrant] === points[rest[0]]).length,
      half = Math.ceil(equals / 2),
      upper = rest.splice(0, half)
    field.push(...rest.splice(0, half).flatMap((lower, i) => [upper[i], lower]))
  }
  return field
}

/** Neighbours meet. */
const pair = (field: number[], round: number, group: number): Pairing[] =>
  Array.from({ length: field.length / 2 }, (_, i) => ({ round, group, no: i + 1, sides: [field[2 * i], field[2 * i + 1]] }))

/** What a match has given one of its entrants. */
export const pointsFrom = ({ round, sides, winner }: Pairing, entrant: number) =>
  round > SELECTION || winner === undefined ? 0 : sides[winner] === entrant ? WON : LOST
