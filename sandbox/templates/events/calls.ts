import type { Samples } from '../../../src/protocol/tables'
import { heroId } from '../hero'

/** One call, and ten. */
const types = [1, 10].map((times, i) => ({ id: i + 1, times, cost: `3:100217:${times}` }))

/** What so many calls bring; the last of them a hero. */
const milestones = (protoId: number) =>
  Object.entries({ 30: '3:100217:5', 50: '0:1:500', 100: '3:100053:10', 200: '3:100217:20', 300: `1:${heroId(protoId, 5)}:1` }).map(
    ([times, rwd], i) => ({ id: 1001 + i, times: Number(times), rwd, group: 1 }),
  )

/** Calls for a chosen hero. */
export const calls = {
  ELITECALL_TYPE: types,
  ELITECALL_PRIZE: milestones(1012),
  LIMITELITECALLTYPE: types,
  LIMITELITECALLPRIZE: milestones(1013),
  LIMITELITECALLTASK: [5, 6, 7, 8, 9, 10].map((star, i) => ({
    id: i + 1,
    info: `限定英雄达到${star}星`,
    kind: 0,
    num: star,
    rwd: `0:1:${100 * (i + 1)}#3:100217:${i + 1}#3:100001:${200 * (i + 1)}`,
    actionId: 44,
  })),
} satisfies Samples
