import type { Samples } from '../../../src/protocol/tables'

/** Heroes who fall back, and those who become others. */
export const changes = {
  ACT_HEROBACK_TYPE: [6, 7, 8, 9].map((star, i) => ({ star, cost: `3:100210:${i + 1}` })),
  ACT_TIMECHANGE_COST: [{ id: 1, cost: '3:100218:10' }],
} satisfies Samples
