import type { Sample } from '../../src/protocol/tables'

/** The last places of the ranges. */
const ends = [1, 2, 3, 10, 50, 100]

/** What places in a ranking bring, by how far above the last range they are: the best get 6 times as much. */
export const tiers = (prize: (n: number) => string): Sample<'ARENA_DAY_PRIZE'>[] =>
  ends.map((end, i) => ({ id: i + 1, start: (ends[i - 1] ?? 0) + 1, end, prize: prize(ends.length - i) }))

/** The same with something for all others. */
export const openTiers = (prize: (n: number) => string) => [
  ...tiers(n => prize(n + 1)),
  { id: ends.length + 1, start: ends.at(-1)! + 1, end: 0, prize: prize(1) },
]
