import type { Samples } from '../../../src/protocol/tables'
import { heroId } from '../hero'

/** What an egg holds, the rarest first, and its weight among 1000. */
const prizes: [rwd: string, power: number][] = [
  ['0:1:2888', 5],
  [`1:${heroId(1012, 5)}:1`, 5],
  [`1:${heroId(1001, 5)}:1`, 10],
  ['3:100022:20', 10],
  ['3:100053:10', 20],
  ['3:100034:2', 30],
  ['3:100072:5', 40],
  ['0:1:888', 40],
  ['3:100022:3', 90],
  ['3:100071:3', 100],
  ['3:100052:60', 110],
  ['3:100016:5', 120],
  ['3:100001:500', 130],
  ['0:1:88', 140],
  ['0:0:200000', 150],
]

/** The rounds of the secret box, and how often each of its five grand prizes can be won in a run. */
const ROUNDS = 5,
  often = [1, 1, 2, 3, 20]
const grand = [
  [`1:${heroId(1012, 5)}:1`, '0:1:2888', '3:100022:20', '3:100053:10', '3:100052:200'],
  [`1:${heroId(1001, 5)}:1`, '0:1:3288', '3:100072:10', '3:100034:5', '3:100071:20'],
  [`1:${heroId(1013, 5)}:1`, '0:1:3688', '3:100022:25', '3:100053:12', '3:100016:30'],
  [`1:${heroId(1007, 5)}:1`, '0:1:3988', '3:100072:12', '3:100034:6', '3:100052:250'],
  [`1:${heroId(1014, 5)}:1`, '0:1:4888', '3:100022:30', '3:100053:15', '3:100071:30'],
]
/** What lies under the other 34 cards of a round: the dearest once, the cheapest ten times. */
const cards: [rwd: string, times: number][] = [
  ['3:100022:5', 1],
  ['3:100053:2', 2],
  ['0:1:188', 3],
  ['3:100071:2', 4],
  ['3:100052:20', 6],
  ['3:100001:200', 8],
  ['0:0:50000', 10],
]

/** Golden eggs and the secret box. */
export const eggs = {
  GOLDENEGG_TYPE: [
    { id: 1, times: 1 },
    { id: 2, times: 10 },
  ],
  GOLDENEGG_PRIZE: prizes.map(([rwd, power], i) => ({ id: i + 1, rwd, power })),
  ACT_SECRET_ROUND: grand.flatMap((list, i) => list.map((rwd, j) => ({ id: i * 100 + j + 101, round: i + 1, rwd, num: often[j] }))),
  ACT_SECRET_PRIZE: Array.from({ length: ROUNDS }, (_, i) =>
    cards
      .flatMap(([rwd, times]) => Array<string>(times).fill(rwd))
      .map((rwd, j) => ({ id: i * 100 + j + 101, group: 1, round: i + 1, rwd })),
  ).flat(),
} satisfies Samples
