import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Of each summer day: the gift, what is sold beside it, and its price in yuan. */
const summerDays: [rwd: string, addRwd: string, addPrice: number][] = [
  ['3:100213:20#0:1:30', '3:100022:3#0:1:120', 6],
  ['3:100021:5#3:100001:100', '3:100022:3#0:1:120', 6],
  ['3:100213:20#0:0:100000', '3:100071:5#0:1:240', 12],
  ['3:100022:1#0:4:50000', '3:100071:5#0:1:240', 12],
  ['3:100213:30#0:1:50', '3:100053:3#0:1:600', 30],
  ['3:100022:1#3:100001:200', '3:100053:3#0:1:600', 30],
  ['3:100022:2#3:100213:50#0:1:100', '3:100022:20#3:100053:5#0:1:1360', 68],
]

/** Twelve goods, of which those before the others are dear: idling through the event brings enough for most of these. */
const shop = (dear: [item: string, costNum: number, limit: number][]) =>
  (
    [
      ...dear,
      ['0:1:20', 20, 10],
      ['3:100001:100', 10, 20],
      ['3:100052:10', 10, 20],
      ['3:100014:1', 10, 20],
      ['3:100061:2', 10, 20],
      ['3:100021:1', 5, 20],
      ['3:100002:5', 5, 50],
      ['0:0:50000', 5, 50],
      ['0:4:50000', 5, 50],
    ] as typeof dear
  ).map(([item, costNum, limit], i) => ({ id: i + 1, item, costNum, limit, highValue: Number(i < dear.length) }))

/** What tokens buy, and the gifts of summer days. */
export const tokens = {
  ACT_HANG_DROP_SHOP: shop([
    ['3:100053:1', 80, 5],
    ['3:100071:1', 40, 5],
    ['3:100022:1', 30, 5],
  ]),
  SUMMER_DROP_SHOP: shop([
    ['3:100046:1', 200, 1],
    ['3:100053:1', 80, 5],
    ['3:100022:1', 30, 5],
  ]),
  SUMMER_LOGIN: summerDays.map(([rwd, addRwd, addPrice], i) => ({
    day: i + 1,
    rwd,
    addRwd,
    addPrice,
    payItemId: FuncId.SUMMER_HOLIDAY_CARNIVAL * 100 + i + 1,
  })),
} satisfies Samples
