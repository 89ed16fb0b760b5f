import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Packs that bring so many tickets; the more they bring, the cheaper is what lies in them. */
const packs = [
  { price: 6, tickets: 1, discount: 3, rwd: '0:1:120#3:100022:2#0:0:50000' },
  { price: 30, tickets: 5, discount: 2, rwd: '0:1:600#3:100022:10#3:100001:500' },
  { price: 128, tickets: 20, discount: 1, rwd: '0:1:2560#3:100022:50#3:100053:10#3:100001:2000' },
]

/** The lucky draw, and that of the koi. */
export const draws = {
  ACT_LUCKYBAG_PRIZE: packs.map((pack, i) => ({
    id: i + 1,
    ...pack,
    limitNum: 3,
    payItemId: FuncId.ACT_LUCKY_BAG * 100 + i + 1,
    m1Price: 0,
  })),
  ACT_LUCKYBAG_NUM: [0, 100, 250, 500, 800].map((num, i) => ({ id: i + 1, num })),
  // the koi's own prize is the last
  KOI_FISH_PRIZE: [
    '0:1:2888#3:100022:30#3:100053:20#3:100001:2000',
    '0:1:888#3:100022:10#3:100053:5#3:100001:1000',
    '0:1:100#3:100022:2#3:100001:200#0:0:50000',
    '0:1:8888#3:100022:100#3:100053:50#3:100001:5000',
  ].map((rwd, i) => ({ id: i + 1, rwd })),
} satisfies Samples
