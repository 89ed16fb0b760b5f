import type { Samples } from '../../../src/protocol/tables'
import { ask, Kind } from '../kinds'

const days = [1, 2, 3, 4, 5, 6, 7]

/** What each tab asks for: on the first day, and how much more on each later one. */
const tabs: [kind: Kind, first: number, more: number][][] = [
  [
    [Kind.LOGIN, 1, 1],
    [Kind.LEVEL, 12, 3],
    [Kind.HEROES, 5, 3],
    [Kind.RECRUIT, 2, 4],
    [Kind.SPENT, 100, 150],
  ],
  [
    [Kind.STAGE, 10, 10],
    [Kind.TOWER, 5, 5],
    [Kind.IDLE, 2, 3],
    [Kind.FLOOR, 3, 5],
    [Kind.DAILY_FB, 2, 3],
  ],
  [
    [Kind.QUICK, 1, 2],
    [Kind.BOUNTY, 2, 3],
    [Kind.FORGE, 3, 3],
    [Kind.SHOP, 1, 2],
    [Kind.ARENA, 2, 3],
  ],
]

/** What a day is about: the first thing in its dearest pack stands on its card. */
const themes: [thing: string, num: number][] = [
  ['3:100022', 10],
  ['3:100001', 1000],
  ['3:100052', 100],
  ['3:100014', 40],
  ['3:100063', 40],
  ['3:100064', 20],
  ['3:100053', 5],
]
/** The share of the dearest one that a pack holds, its price in ingots, and how often it is sold. */
const packs: [name: string, share: number, m1: number, limitNum: number][] = [
  ['每日赠礼', 0.1, 0, 1],
  ['历练礼包', 0.4, 120, 2],
  ['历练豪礼', 1, 280, 2],
]

/** The seven-day trial carnival. */
export const carnival = {
  ACT_QRLL_TASK: days.flatMap(day =>
    tabs.flatMap((tasks, tab) =>
      tasks.map(([kind, first, more], i) => ({
        id: day * 100 + tab * 10 + i + 1,
        ...ask(kind, first + more * (day - 1)),
        rwd: i % 2 ? '3:100022:1' : `0:1:${20 + i * 10}`,
        day,
        tab,
      })),
    ),
  ),
  ACT_QRLL_RWD: [25, 50, 70, 100].map((num, i) => ({
    id: 1001 + i,
    info: `完成${num}个任务`,
    num,
    rwd: `0:1:${100 * (i + 1)}#3:100022:${2 * (i + 1)}#3:100053:${i + 1}`,
  })),
  ACT_QRLL_SHOP: days.flatMap(day => packs.map(([, , , limitNum], i) => ({ id: day * 10 + i + 1, day, limitNum }))),
  ACT_QRLL_SHOW: days.flatMap(day =>
    packs.map(([name, share, m1], i) => {
      const [thing, num] = themes[day - 1]
      return {
        id: day * 10 + i + 1,
        desc: name,
        goods: `${thing}:${Math.ceil(num * share)}#0:0:${Math.round(200_000 * share)}`,
        price: `0:1:${m1}`,
      }
    }),
  ),
} satisfies Samples
