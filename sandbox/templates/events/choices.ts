import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** What a tab of super gifts sells: each offer has more of the same three things. */
const gifts: [name: string, things: [id: string, num: number][]][] = [
  [
    '英雄',
    [
      ['3:100022', 1],
      ['3:100002', 4],
      ['3:100001', 100],
    ],
  ],
  [
    '法宝',
    [
      ['3:100052', 20],
      ['3:100053', 1],
      ['0:0', 50000],
    ],
  ],
  [
    '兽魂',
    [
      ['3:100007', 10],
      ['3:100014', 4],
      ['0:0', 50000],
    ],
  ],
]
/** Ingots for each purchase of a day, and what they are said to have been. */
const prices: [price: number, old: number][] = [
  [0, 60],
  [100, 175],
  [200, 400],
  [300, 600],
  [450, 900],
  [680, 1400],
  [980, 2000],
]
const ingots = (num: number) => (num ? `0:1:${num}` : '')

/** Fixed ingots beside the chosen things, and the price in yuan. */
const packs: [name: string, m1: number, price: number, group: number][] = [
  ['随心小礼', 60, 6, 1],
  ['随心好礼', 300, 30, 1],
  ['随心大礼', 680, 68, 2],
  ['随心厚礼', 1280, 128, 2],
]
const pools = [
  [
    '3:100022:3',
    '3:100001:500',
    '3:100052:30',
    '3:100002:5',
    '3:100007:20',
    '3:100014:10',
    '3:100024:5',
    '0:0:300000',
    '3:100071:3',
    '3:100036:50',
    '3:100025:30',
    '3:100016:5',
  ],
  [
    '3:100022:10',
    '3:100001:3000',
    '3:100052:150',
    '3:100002:30',
    '3:100007:100',
    '3:100014:50',
    '3:100053:5',
    '0:0:2000000',
    '3:100071:15',
    '3:100036:300',
    '3:100025:150',
    '3:100072:5',
  ],
]

/** What the money of the world boss becomes, a key of the secret box too: who pays nothing has no other way to these. */
const trades: [cost: number, rwd: string, limitNum: number][] = [
  [10, '0:0:100000', 10],
  [20, '3:100216:1', 10],
  [20, '3:100052:20', 10],
  [30, '3:100007:20', 5],
  [40, '3:100022:1', 10],
  [80, '3:100014:20', 5],
  [120, '3:100053:2', 5],
  [200, '3:100022:10', 2],
]

/** Super gifts, packs whose contents are chosen, what boss money becomes. */
export const choices = {
  SUPER_GIFT_INFO: gifts.map(([name], i) => ({ id: i + 1, name, banner: `icon/gift${i + 1}.jpg` })),
  SUPER_GIFT_SHOP_INFO: gifts.flatMap(([_, things], i) =>
    prices.map(([price, old], j) => ({
      id: i * prices.length + j + 1,
      tab: i + 1,
      times: j + 1,
      rwd: things.map(([id, num]) => `${id}:${num * (j + 1) * (j > 5 ? 2 : 1)}`).join('#'),
      oldPrice: ingots(old),
      price: ingots(price),
      vip: j > 5 ? 3 : 0,
      rare: Number(j % 3 === 0 && j > 0),
    })),
  ),
  ACT_PRIVATE_GOODS: packs.map(([info, m1, price, group], i) => ({
    id: i + 1,
    info,
    rwd: ingots(m1),
    price,
    limitNum: 2,
    payItemId: FuncId.ACT_PRESON * 100 + i + 1,
    m1Price: 0,
    group,
    picks: 3,
  })),
  ACT_PRIVATE_PRIZE: pools.flatMap((pool, i) => pool.map((rwd, j) => ({ id: i * 100 + j + 1, group: i + 1, rwd }))),
  WORLD_BOOS_GET: trades.map(([cost, rwd, limitNum], i) => ({ id: i + 1, cost: `3:100066:${cost}`, rwd, limitNum })),
} satisfies Samples
