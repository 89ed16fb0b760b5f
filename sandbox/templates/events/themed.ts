import type { Samples } from '../../../src/protocol/tables'
import { ask, Kind } from '../kinds'

/** What the tasks of a day ask for, and how much of its thing an event pays for each. */
const daily: [kind: Kind, num: number, pay: number][] = [
  [Kind.LOGIN, 1, 10],
  [Kind.FLOOR, 3, 10],
  [Kind.FLOOR, 6, 15],
  [Kind.IDLE, 3, 10],
  [Kind.QUICK, 2, 15],
  [Kind.DAILY_FB, 4, 15],
  [Kind.BOUNTY, 3, 20],
  [Kind.ARENA, 3, 20],
  [Kind.RECRUIT, 3, 20],
]
/** The same for yuan paid during the event. */
const recharges: [yuan: number, pay: number][] = [
  [6, 10],
  [30, 30],
  [68, 50],
  [128, 80],
  [328, 150],
]

/** Tasks of each day (type 0) and for payments (type 1), which all pay a thing of the event. */
const tasksOf = (thing: string) => [
  ...daily.map(([kind, num, pay], i) => ({ id: i + 1, ...ask(kind, num), rwd: `${thing}:${pay}`, type: 0 })),
  ...recharges.map(([yuan, pay], i) => ({ id: 101 + i, ...ask(Kind.YUAN, yuan), rwd: `${thing}:${pay}#0:1:${yuan * 5}`, type: 1 })),
]
/** What opens when so much was gathered. */
const rewardsOf = (nums: number[], info: (num: number, i: number) => string) =>
  nums.map((num, i) => ({
    id: 1001 + i,
    info: info(num, i),
    num,
    rwd: `0:1:${10 * (i + 1)}#3:100021:${i + 1}#3:100001:${200 * (i + 1)}`,
  }))

/** Brocade bags, wonderland, merit book. */
export const themed = {
  ACT_JNZM_TASK: tasksOf('3:100219'),
  ACT_JNZM_RWD: rewardsOf([100, 200, 350, 500, 700], num => `解锁锦囊之谜（积攒${num}个锦囊）`),
  ACT_YYXJ_TASK: tasksOf('3:100220'),
  ACT_YYXJ_RWD: rewardsOf([100, 200, 350, 500, 700], num => `打开仙境宝藏（积攒${num}瓶仙露）`),
  ACT_GLB_TASK: tasksOf('3:100222'),
  ACT_GLB_RWD: rewardsOf([0, 80, 180, 300, 420, 560, 700], (_num, i) => `功劳簿达到${i + 1}级`),
} satisfies Samples
