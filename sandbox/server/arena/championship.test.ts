/*
 * Runs calendar and play on made-up seasons to pin down the timetable, the bracket and the odds of
 * the selection. A season is only a start time and its entrants, and play draws its chances from
 * that start, so two runs of the same season can be compared match by match.
 */
import { expect, test } from 'vitest'
import { calendar, type Pairing, play } from './championship'

const HOUR = 3600_000
const season = { start: 1e12, entrants: Array.from({ length: 128 }, (_, i) => ({ idHex: `${i}`, power: 1000 + ((i * 37) % 128) })) }

test('a season goes through its periods hour by hour, and the next one is told once it has gone', () => {
  const at = (hours: number) => {
    const { period, round, openTime, nextTime } = calendar(season.start, season.start + hours * HOUR)
    return [period, round, (openTime - season.start) / HOUR, (nextTime - season.start) / HOUR]
  }
  // The round is the whole hours gone plus one: 5.9 gives 5 + 1 = 6, still in period 1. At 11 the
  // sum would be 12, so it is held at 11 and only the period moves on.
  expect([0, 5.9, 6, 8.9, 9, 10.9, 11, 13.9].map(at)).toEqual([
    [1, 1, 0, 24],
    [1, 6, 0, 24],
    [2, 7, 0, 24],
    [2, 9, 0, 24],
    [3, 10, 0, 24],
    [3, 11, 0, 24],
    [4, 11, 0, 24],
    [4, 11, 0, 24],
  ])
  expect(at(14)).toEqual([0, 0, 24, 24])
})

test('winners meet until one is left, and later rounds change no earlier one', () => {
  const { matches, ranking, points } = play(season, 11),
    of = (round: number) => matches.filter(match => match.round === round),
    winner = ({ sides, winner }: Pairing) => sides[winner!]
  expect(matches).toHaveLength(6 * 64 + 31)
  expect([7, 8, 9, 10, 11].map(round => of(round).length)).toEqual([16, 8, 4, 2, 1])
  for (const round of [8, 9, 10, 11]) expect(of(round).flatMap(({ sides }) => sides)).toEqual(of(round - 1).map(winner))
  expect(ranking.slice(0, 2).sort()).toEqual([...of(11)[0].sides].sort())
  expect(ranking[0]).toBe(winner(of(11)[0]))
  // Every selection match hands out 20 + 5 points, and later rounds add none.
  expect(points.reduce((sum, one) => sum + one)).toBe(6 * 64 * 25)

  // With 8 rounds decided, play still pairs round 9 but draws no winners for it: four matches stay
  // open.
  const early = play(season, 8).matches
  expect(early.filter(({ round }) => round < 9)).toEqual(matches.filter(({ round }) => round < 9))
  expect(early.filter(({ round }) => round > 8).map(({ winner }) => winner)).toEqual([undefined, undefined, undefined, undefined])
})

test('the selection lets the strong through, and none of the weak', () => {
  const entrants = Array.from({ length: 120 }, (_, i) => ({ idHex: `${i}`, power: 250 - 2 * i })),
    through = Array.from({ length: 50 }, (_, day) => play({ start: 1e12 + day * 24 * HOUR, entrants }, 6).ranking.slice(0, 32)).flat(),
    share = (from: number, to: number) => through.filter(entrant => entrant >= from && entrant < to).length / 50 / (to - from)
  expect([share(0, 32) > 0.7, share(88, 120)]).toEqual([true, 0])
})
