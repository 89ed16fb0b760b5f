import type { Samples } from '../../src/protocol/tables'

const LEVELS = 20
/** What fruit holds from each fifth level on, the rarer the better: the n-th time. */
const prizes: [weight: number, rwd: (n: number) => string][] = [
  [40, n => `0:0:${30000 * n}`],
  [30, n => `3:100001:${30 * n}`],
  [20, n => `0:1:${20 * n}`],
  [10, () => '3:100022:1'],
]

export const bodhiTree = {
  BODHITREE_BASE: Array.from({ length: LEVELS }, (_, i) => ({
    id: i + 1,
    waterCost: `0:0:${5000 + 1000 * i}`,
    fertilizeCost: i + 1 < LEVELS ? `0:1:${20 * (i + 1)}` : '',
  })),
  BODHITREE_PRIZE: Array.from({ length: LEVELS / 5 }, (_, group) =>
    prizes.map(([weight, rwd], i) => ({ id: group * 10 + i + 1, level: group * 5 + 1, rwd: rwd(group + 1), weight })),
  ).flat(),
} satisfies Samples
