import type { Sample, Samples } from '../../src/protocol/tables'
import { openTiers } from './tiers'

/** Challenges in a week, each with a chest. */
const weeks = [10, 20, 35, 50, 70, 90, 120]

/** What a season brings besides: the title and the frame of the last place that gets them. */
type Honour = readonly [last: number, titleId: number, frameId?: number]
const seasonTiers = (prize: (n: number) => string, honours: readonly Honour[]): Sample<'ARENA_SEASON_PRIZE'>[] =>
  openTiers(prize).map(row => {
    const [, titleId, frameId = 0] = honours.find(([last]) => row.end && row.end <= last) ?? [0, 0]
    return { ...row, titleId, frameId }
  })

export const arena = {
  ARENA_DAY_PRIZE: openTiers(n => `0:1:${10 * n}#0:11:${40 * n}#0:0:${20000 * n}`),
  ARENA_SEASON_PRIZE: seasonTiers(
    n => `0:1:${50 * n}#0:11:${200 * n}#3:100022:${n}`,
    [
      [10, 9, 5],
      [100, 8],
    ],
  ),
  ARENA_WEEK_PRIZE: weeks.map((num, i) => ({
    id: i + 1,
    num,
    prize: `0:1:${20 * (i + 1)}#0:0:${30000 * (i + 1)}#3:100024:${1 + (i >> 1)}`,
  })),
  CHAMPION_PRIZE: seasonTiers(
    n => `0:1:${10 * n}#3:100021:${n}#0:11:${40 * n}`,
    [
      [1, 12, 6],
      [3, 13],
    ],
  ),
  SKYBATTLE_PRIZE: seasonTiers(n => `0:18:${200 * n}#0:1:${120 * n}#3:100022:${n}`, [[100, 10]]),
} satisfies Samples
