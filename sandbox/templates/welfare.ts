/*
 * Fills the tables of funds, shops, gifts, privileges and recharge rewards from short lists. Small
 * builders do much of the work: `steps` numbers the rows and adds the condition that `ask` gives,
 * `fund` adds the price, `shopOf` and `weekPacks` make whole tables. Payment ids come from `payId`
 * with a place below 100, so offers of different functions do not share one; in `shopOf` packs
 * without a price in money get 0. Where a row is spread and its `id` set again, the id stays the
 * first column.
 */
import { AllBuyType } from '../../src/protocol/AllBuyType'
import { FuncId } from '../../src/protocol/FuncId'
import { PrivilegeType } from '../../src/protocol/PrivilegeType'
import type { Samples } from '../../src/protocol/tables'
import { ask, Kind } from './kinds'
import { FLOORS } from './tower'

/** The offers of a function have the payment ids that begin with its number. */
const payId = (funcId: number, n = 1) => funcId * 100 + n
/**
 * Spread into each row of a fund, so all steps repeat the same price and the same payment id, the
 * one with n = 1: a function numbered 70 would get 7001. The price is given once per table, so the
 * steps of one fund cannot differ.
 */
const fund = (funcId: number, price: number) => ({ price, payItemId: payId(funcId) })

/**
 * Both ends belong to the range: 5 to 60 by 5 gives twelve numbers. If the step does not hit the
 * end, the last number stays below it, as 1 to 10 by 4 gives 1, 5 and 9. An end below the start
 * gives an empty list.
 */
const range = (from: number, to: number, step = 1) => Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step)

/** Steps that ask for more and more of a kind. */
const steps = (kind: Kind, nums: number[], rwd: (num: number, i: number) => string) =>
  nums.map((num, i) => ({ id: i + 1, ...ask(kind, num), rwd: rwd(num, i) }))

/** Eight packs for a period: one for nothing, two for ingots, the others for money, the dearest last. */
const shopOf = (funcId: number, worth: number) =>
  (
    [
      ['0:1:50#3:100021:2', 0, 0, 1],
      ['3:100022:5#3:100001:500', 0, 300, 2],
      ['3:100052:60#3:100025:40', 0, 500, 2],
      ['0:1:180#3:100021:5', 6, 0, 2],
      ['0:1:300#3:100022:3#0:0:200000', 30, 0, 2],
      ['0:1:680#3:100022:8#3:100071:3', 68, 0, 2],
      ['0:1:1280#3:100022:15#3:100053:4', 128, 0, 1],
      ['0:1:3280#3:100022:40#3:100053:10#3:100045:2', 328, 0, 1],
    ] as const
  ).map(([rwd, price, m1Price, limitNum], i) => ({
    id: i + 1,
    rwd: rwd.replace(/\d+(?=#|$)/g, num => `${Number(num) * worth}`),
    price,
    limitNum,
    payItemId: price && payId(funcId, i),
    m1Price: m1Price * worth,
  }))

/**
 * In seconds, as the privileges count their time: 7 * DAY is 604800 and 30 * DAY is 2592000. The
 * last privilege has -1 instead, which goes into `limitTime` as it is, so sums and comparisons
 * with that column have to treat it apart.
 */
const DAY = 24 * 3600
/** Privileges: name, what it does, seconds, prices in yuan and ingots, what comes with it. */
const privileges: Record<
  PrivilegeType,
  [name: string, desc: string, time: number, rmbPrice: number, m1Price: number, quality: number, rwd: string]
> = {
  [PrivilegeType.TEMPLE]: ['神殿特权', '每日邮件赠送一枚命签', 7 * DAY, 6, 0, 2, '0:1:60'],
  [PrivilegeType.ADVQUICK]: ['快速作战特权', '每日免费快速作战三次，可多购买八次', 30 * DAY, 30, 0, 4, '0:1:300#3:100021:10'],
  [PrivilegeType.TOTEM]: ['图腾特权', '每日邮件赠送五枚图腾灵石', 30 * DAY, 30, 0, 4, '0:1:300#3:100061:20'],
  [PrivilegeType.REWARDTASK1]: ['悬赏初级特权', '每日多两次免费刷新', 7 * DAY, 6, 100, 3, '0:2:200'],
  [PrivilegeType.REWARDTASK2]: ['悬赏高级特权', '每日多两个悬赏任务', -1, 68, 0, 5, '0:1:680#0:2:800'],
}

/** Packs that pop up: what has happened, the price, what lies in them. */
const popUps: [kind: Kind, num: number, price: number, rwd: string][] = [
  [Kind.LEVEL, 25, 6, '0:1:300#3:100021:10#3:100001:500'],
  [Kind.LEVEL, 20, 12, '0:1:600#3:100022:3#3:100001:1000'],
  [Kind.LEVEL, 30, 30, '0:1:1500#3:100022:8#3:100052:50'],
  [Kind.LEVEL, 40, 68, '0:1:3400#3:100022:20#3:100053:5'],
  [Kind.STAGE, 20, 12, '0:1:600#0:4:500000#3:100001:1500'],
  [Kind.HERO5, 1, 30, '0:1:1500#3:100022:10#3:100053:2'],
]

/** What a fund pays on thirty days, from a few things in turn. */
const monthPrizes = (type: number, worth: number) => {
  // Each entry has to be a single item, since the pattern below multiplies only the number at the
  // very end of the text. Of two items joined by # the first would keep its amount; the pattern in
  // `shopOf` matches before each # too.
  const prizes = ['0:1:100', '3:100022:1', '3:100001:300', '0:1:150', '3:100052:10', '3:100071:1', '3:100053:1']
  // The seven prizes start over on day 8, and day 30 gets the second, as 29 % 7 is 1. Ids run on
  // from one type to the next, 1 to 30 and 31 to 60: the last row of type 2, with a worth of 5,
  // has id 60 and pays 3:100022:5.
  return range(1, 30).map((loginDays, i) => ({
    id: (type - 1) * 30 + loginDays,
    type,
    loginDays,
    prize: prizes[i % 7].replace(/\d+$/, num => `${Number(num) * worth}`),
    show: 1,
  }))
}

/** Of each of seven days: the gift, what is sold, the ingots that it costs. */
const week: [rwd: string, addRwd: string, m1Price: number][] = [
  ['2:1014:1#0:0:50000', '3:100022:10#3:100021:10', 300],
  ['3:100022:5#3:100001:300', '3:100001:1500#0:4:200000', 60],
  ['2:1020:1#3:100063:10', '0:2:800#0:0:200000', 60],
  ['4:301012:20#3:100001:500', '3:100014:30#3:100025:20', 100],
  ['3:100022:10#0:1:200', '3:100071:5#3:100072:3', 200],
  ['3:100071:3#3:100052:20', '5:5:3#3:100025:30', 240],
  ['4:301020:30#3:100022:5', '5:102:3#3:100052:60', 300],
]

/** What is sold on each of seven days, for one price. */
const weekPacks = (funcId: number, price: number, rwds: string[]) =>
  range(1, 7).map((day, i) => ({ day, rwd: rwds[Math.min(i, rwds.length - 1)], price, payItemId: payId(funcId, day) }))

/** The first recharge: four rewards on each of three days, of both lines. */
const firstPrizes = [
  [
    '3:100022:10#3:100001:1000#0:0:200000#0:1:200',
    '3:100022:5#3:100021:10#0:4:100000#0:1:200',
    '3:100022:5#3:100052:30#0:0:300000#0:1:300',
  ],
  ['3:100022:20#3:100053:3#0:0:500000#0:1:500', '3:100022:10#3:100071:5#0:4:500000#0:1:500', '3:100022:15#3:100053:5#0:0:800000#0:1:800'],
]

/**
 * What `gift` brings is spread last and so replaces the defaults above it. The rest follows from
 * id and price: at 30 the `rateRwd` is 0:1:600, the value 1500, and the contents are the larger
 * set, which begins at a price of 10. The pack marked ALL costs 18, one less than the three marked
 * TOGETHER, 1 + 6 + 12.
 */
const dailyGift = (id: number, name: string, price: number, gift: { limitNum?: number; showLevel?: number; allBuyType?: number } = {}) => ({
  id,
  name,
  price,
  rateRwd: `0:1:${price * 20}`,
  otherRwd: price < 10 ? '3:100021:2#0:0:50000' : '3:100022:2#3:100001:300#0:0:100000',
  giftValue: price * 50,
  limitNum: 1,
  showLevel: 0,
  payItemId: payId(FuncId.DAILY_GIFT, id),
  allBuyType: 0,
  ...gift,
})

/** Everything that is given and sold day by day. */
export const welfare = {
  ACTIVITY_SIGN: range(1, 30).map(id => ({
    id,
    prize: id % 7 ? ['0:1:30', '3:100021:2', '0:0:50000', '3:100001:100', '0:4:50000', '3:100022:1'][(id % 7) - 1] : '4:301020:10',
  })),
  GROW_FUND: steps(Kind.LEVEL, range(10, 100, 10), num => `0:1:${num * 20}#3:100022:${num / 10}`).map(row => ({
    ...row,
    ...fund(FuncId.GROW_FUND, 98),
  })),
  LOGIN_FUND: range(1, 30).map(day => ({ id: day, day, baseM1: 98, extraM1: day * 10, ...fund(FuncId.LOGIN_FUND, 98) })),
  TOWER_FUND: steps(Kind.TOWER, [5, ...range(10, FLOORS, 10)], num => `0:1:${200 + num * 5}#3:100052:${10 + num}`).map(row => ({
    ...row,
    ...fund(FuncId.TOWER_FUND, 98),
  })),
  RACETOWER_FUND: range(1, 5).flatMap(type =>
    steps((Kind.RACE1 + type - 1) as Kind, range(5, 60, 5), num => `0:1:${50 + num * 5}#3:100025:${num}`).map(row => ({
      ...row,
      id: type * 100 + row.id,
      ...fund(FuncId.RACETOWER_FUND, 198),
      type,
    })),
  ),
  QUICKFIGHT_FUND: steps(
    Kind.QUICK,
    [5, 10, 20, 30, 50, 75, 100, 150, 200, 250, 300],
    num => `0:1:${200 + num * 5}#0:4:${num * 20000}`,
  ).map(row => ({ ...row, ...fund(FuncId.QUICKFIGHT_FUND, 98) })),
  DAILY_CHARGE: steps(Kind.YUAN, [6, 30, 68, 128, 198, 328, 648], (num, i) => `0:1:${num * 5}#3:100022:${i + 1}#0:0:${(i + 1) * 100000}`),
  WELPAY_GIFT: steps(Kind.PAY_DAY, [1, 2, 3, 5, 7, 10, 15, 20, 25, 30], (num, i) => `0:1:${num * 100}#3:100022:${num}#3:100053:${i + 1}`),
  DAILYER_CHARGE: steps(Kind.YUAN, [10, 18, 68], (num, i) => `0:1:${num * 10}#3:100022:${i * 2 + 1}#3:100001:${num * 20}`).map(
    (row, i) => ({
      ...row,
      m1: [100, 180, 680][i],
    }),
  ),
  WEEK_LIMIT_SHOP: shopOf(FuncId.WEEK_LIMIT_MALL, 1),
  MONTH_LIMIT_SHOP: shopOf(FuncId.MONTH_LIMIT_MALL, 2),
  WEEK_END_MALL: shopOf(FuncId.WEEKEND_LIMIT_MALL, 1),
  MONTH_CARD: [
    { id: 1, rmb: 30, m1: 120, days: 30 },
    { id: 2, rmb: 98, m1: 200, days: 30 },
  ],
  MONTH_FUND: [
    [1280, 9600, 128, 96],
    [3280, 25600, 328, 246],
  ].map(([m1, total, price, firstPrice], i) => ({
    type: i + 1,
    m1,
    total,
    price,
    payItemId: payId(FuncId.MONTH_FUND, i + 1),
    firstPrice,
    firstPayItemId: payId(FuncId.MONTH_FUND, i + 11),
  })),
  MONTH_FUND_PRIZE: [...monthPrizes(1, 2), ...monthPrizes(2, 5)],
  SEVEN_DAY: week.map(([rwd, addRwd, m1Price], i) => ({ day: i + 1, rwd, addRwd, m1Price })),
  SEVEN_DAY1: weekPacks(FuncId.SEVEN_DAY_LOGIN_TWO, 12, ['3:100057:1', '3:100058:1', '5:5:3', '3:100071:5']),
  ACT_SEVENDAY_GOODS: weekPacks(FuncId.CYCLE_SEVEN_DAY_LOGIN, 18, ['3:100022:10#0:1:180', '3:100053:3#0:1:180', '3:100071:8#0:1:180']),
  PRIVILEGE_SHOP: Object.entries(privileges).map(([id, [name, desc, limitTime, rmbPrice, m1Price, quality, rwdItem]]) => ({
    id: +id,
    name,
    quality,
    icon: `privilege${id}`,
    desc,
    privilegeItem: `3:${100080 + +id}:1`,
    rwdItem,
    limitTime,
    rmbPrice,
    m1Price,
    payItemId: payId(FuncId.PRIVILEGE_SHOP, +id),
  })),
  DAILY_GIFT: [
    dailyGift(1, '一元礼包', 1, { allBuyType: AllBuyType.TOGETHER }),
    dailyGift(2, '六元礼包', 6, { allBuyType: AllBuyType.TOGETHER }),
    dailyGift(3, '十二元礼包', 12, { allBuyType: AllBuyType.TOGETHER }),
    dailyGift(4, '贵宾礼包', 30, { limitNum: 2, showLevel: 3 }),
    dailyGift(5, '一键购买', 18, { allBuyType: AllBuyType.ALL }),
  ],
  HUGE_GIFT: popUps.map(([kind, num, price, rwd], i) => {
    // Only the text of the condition is taken, for the description. The condition itself goes into
    // the row as plain `kind` and `num`, whereas `steps` spreads all that `ask` returns.
    const { info } = ask(kind, num)
    // The place in `popUps` makes the id, the payment id and the ratio, 500 for the first and 1000
    // for the sixth. A pack put in between would shift all three for those after it, so new ones
    // belong at the end.
    return {
      id: i + 1,
      rwd,
      price,
      limitNum: 1,
      payItemId: payId(FuncId.HUGE_GIFT_PACK, i + 1),
      m1Price: 0,
      desc: `恭喜${info}，限时礼包物超所值`,
      ratio: 500 + i * 100,
      hours: 24,
      kind,
      num,
    }
  }),
  FIRSTCHARGE_BASE: [
    { id: 1, rmb: 1 },
    { id: 2, rmb: 100 },
  ],
  FIRSTCHARGE_PRIZE: firstPrizes.flatMap((prizes, line) =>
    prizes.map((prize, i) => ({ id: line * 3 + i + 1, type: line + 1, loginDays: i + 1, prize })),
  ),
  GOLD_BASE: [
    { id: 1, limit: 3, cost: '' },
    { id: 2, limit: 2, cost: '0:1:20' },
    { id: 3, limit: 2, cost: '0:1:50' },
  ],
  GOLD_PRIZE: range(1, 120).map(level => ({ level, boxPrize1: 200 * level, boxPrize2: 1000 * level, boxPrize3: 2500 * level })),
} satisfies Samples
