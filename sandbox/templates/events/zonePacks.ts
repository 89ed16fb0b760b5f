import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Name, contents, price in yuan, or in ingots where there is none, and how often each player may buy it. */
type Pack = [name: string, prop: string, yuan: number, m1Price: number, limitNum: number]

/** The server-wide purchases of a pack that open its chests, and what each brings to everybody. */
const milestones: [buyTimes: number, rwd: string][] = [
  [10, '0:1:20#0:0:100000'],
  [20, '0:1:40#3:100021:2'],
  [35, '0:1:60#3:100022:1'],
]

const goods = (funcId: number, packs: Pack[]) =>
  packs.map(([propName, prop, price, m1Price, limitNum], i) => ({
    id: i + 1,
    prop,
    propName,
    oldPrice: 10 * (price || m1Price / 10),
    limitNum,
    m1Price,
    price,
    payItemId: price && funcId * 100 + i + 1,
    zoneLimitNum: 150,
  }))
const prizes = (packs: Pack[]) =>
  packs.flatMap((_, i) => milestones.map(([buyTimes, rwd], j) => ({ id: 1001 + i * milestones.length + j, propId: i + 1, buyTimes, rwd })))

const recurring: Pack[] = [
    ['点将礼包', '3:100022:10#3:100001:500#0:0:300000', 6, 0, 3],
    ['进阶礼包', '3:100001:3000#3:100002:10#0:0:500000', 0, 300, 2],
    ['铸器礼包', '3:100052:200#3:100022:5#0:0:500000', 30, 0, 2],
    ['兽魂礼包', '3:100007:100#3:100022:10#0:0:800000', 68, 0, 1],
  ],
  first: Pack[] = [
    ['点将礼包', '3:100022:10#0:2:300#0:0:200000', 6, 0, 1],
    ['修行礼包', '3:100001:2000#3:100002:10#0:0:400000', 12, 0, 1],
    ['仙缘礼包', '3:100022:20#3:100001:3000#0:0:800000', 30, 0, 1],
  ]

/** Packs that the whole server buys. */
export const zonePacks = {
  ACT_ZONELIMIT_GOODS: goods(FuncId.CYCLY_ZONE_LIMIT, recurring),
  ACT_ZONELIMIT_PRIZE: prizes(recurring),
  ZONE_LIMIT: goods(FuncId.ZONE_LIMIT, first),
  ZONE_LIMIT_PRIZE: prizes(first),
} satisfies Samples
