import type { Samples } from '../../../src/protocol/tables'
import { ask, Kind } from '../kinds'

const days = ['0:1:200', '3:100022:3', '3:100001:500', '0:0:300000', '3:100071:5', '3:100022:5', '3:100053:5']
/** What is asked of each player in the week, and what it pays besides ingots. */
const asked: [kind: Kind, num: number, thing: string][] = [
  [Kind.LOGIN, 3, '3:100022:2'],
  [Kind.FLOOR, 20, '3:100052:30'],
  [Kind.DAILY_FB, 10, '3:100001:200'],
  [Kind.ARENA, 15, '3:100024:3'],
  [Kind.BOUNTY, 10, '0:2:800'],
  [Kind.RECRUIT, 20, '3:100022:5'],
]
/** Points of the whole server, the tickets and stones that they bring to everybody. */
const targets: [points: number, tickets: number, stones: number][] = [
  [1000, 2, 200],
  [2500, 3, 400],
  [5000, 5, 800],
]

/** What happens after servers were joined. */
export const merge = {
  COM_SER_TARGET: targets.map(([num, tickets, stones], i) => ({
    id: 1001 + i,
    info: `全服积分达到${num}`,
    num,
    rwd: `0:1:${num / 10}#3:100022:${tickets}#3:100001:${stones}`,
  })),
  COM_SER_REPAY: [{ rmb: 6, rwd: '0:1:500#3:100022:10#3:100001:1000#0:0:500000' }],
  COM_SER_TASK: asked.map(([kind, num, thing], i) => ({ id: i + 1, ...ask(kind, num), rwd: `0:1:${50 * (i + 1)}#${thing}` })),
  COM_SER_SIGN: days.map((rwd, i) => ({ day: i + 1, rwd })),
} satisfies Samples
