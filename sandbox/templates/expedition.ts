/*
 * Builds three difficulties of fifteen levels, with rewards scaled by both; an id is difficulty
 * times 100 plus level, so level 3 of difficulty 2 is 203 and has a chest.
 */
import type { Samples } from '../../src/protocol/tables'

const LEVELS = 15,
  /** Every third level has a chest. */
  CHEST = 3

export const expedition = {
  EXPEDITION: [1, 2, 3].flatMap(diff =>
    Array.from({ length: LEVELS }, (_, i) => ({
      id: diff * 100 + i + 1,
      diff,
      level: i + 1,
      rwd: `0:0:${diff * (10000 + 1000 * i)}#0:10:${diff * (10 + i)}`,
      chest: (i + 1) % CHEST ? '' : `0:0:${diff * 20000}#0:10:${diff * 10 * (i + 1)}#3:100001:${diff * 20}`,
    })),
  ),
  EXPEDITION_DIFF: [
    { id: 1, name: '普通', cp: 0 },
    { id: 2, name: '困难', cp: 100000 },
    { id: 3, name: '噩梦', cp: 300000 },
  ],
} satisfies Samples
