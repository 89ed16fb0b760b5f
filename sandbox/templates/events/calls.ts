import type { Samples } from '../../../src/protocol/tables'

/** Calls for a chosen hero. */
export const calls = {
  LIMITELITECALLTASK: [5, 6, 7, 8, 9, 10].map((star, i) => ({
    id: i + 1,
    info: `限定英雄达到${star}星`,
    kind: 0,
    num: star,
    rwd: `0:1:${100 * (i + 1)}#3:100217:${i + 1}#3:100001:${200 * (i + 1)}`,
    actionId: 11,
  })),
} satisfies Samples
