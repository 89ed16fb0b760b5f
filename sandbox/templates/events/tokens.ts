import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Of each summer day: the gift, what is sold beside it, and its price in yuan. */
const summerDays: [rwd: string, addRwd: string, addPrice: number][] = [
  ['3:100213:20#0:1:50', '3:100022:3#0:1:120', 6],
  ['3:100021:5#3:100001:100', '3:100022:3#0:1:120', 6],
  ['3:100213:20#0:0:100000', '3:100071:5#0:1:240', 12],
  ['3:100022:1#0:4:50000', '3:100071:5#0:1:240', 12],
  ['3:100213:30#0:1:80', '3:100053:3#0:1:600', 30],
  ['3:100022:2#3:100001:200', '3:100053:3#0:1:600', 30],
  ['3:100022:5#3:100213:50#0:1:200', '3:100022:20#3:100053:5#0:1:1360', 68],
]

/** What tokens buy, and the gifts of summer days. */
export const tokens = {
  SUMMER_LOGIN: summerDays.map(([rwd, addRwd, addPrice], i) => ({
    day: i + 1,
    rwd,
    addRwd,
    addPrice,
    payItemId: FuncId.SUMMER_HOLIDAY_CARNIVAL * 100 + i + 1,
  })),
} satisfies Samples
