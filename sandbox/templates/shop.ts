/*
 * Turns short lists of shops and their offers into the rows of SHOPINFO and SHOPGOODS. Small
 * helpers write the offers that recur: limits by period, goods for a feature's points, hero pieces
 * by place in the list of models. At the end each offer is laid over a row of empty columns and
 * gets its id from its shop and its place. The shop id joins the three lists, so a new shop needs
 * the same number in all that mention it.
 */
import type { Sample, Samples } from '../../src/protocol/tables'
import { heroModels } from '../art/models'

/**
 * Times are parted by "#". There are three of them, and freeTimesMax is 3 in both shops that use
 * them, so change the two together.
 */
const FREE_TIMES = '5:00#12:00#18:00'
/**
 * Marks a number column that holds nothing, as '' does for text. NaN equals nothing, not even
 * itself, so a test for it needs Number.isNaN and not ===.
 */
const NONE = Number.NaN

/** Shops by id: name, place of their tab, place within it, currency. */
const shops: [id: number, name: string, tab: number, subTab: number, money: string][] = [
  [10, '元宝商店', 0, 0, '0:1:0'],
  [20, '灵尘商店', 1, 0, '0:6:0'],
  [31, '秘境商店', 2, 0, '0:10:0'],
  [32, '演武商店', 2, 1, '0:11:0'],
  [33, '仙盟商店', 2, 2, '0:12:0'],
  [34, '寻宝商店', 2, 3, '0:13:0'],
  [35, '段位商店', 2, 4, '0:14:0'],
  [40, '技能商店', 3, 0, '0:1:0'],
  [50, '限时商店', 4, 0, '0:1:0'],
  [60, '神秘商店', 5, 0, '0:0:0'],
  [70, '道具', 6, 0, '0:1:0'],
  [80, '知命商店', 7, 0, '0:8:0'],
  [81, '灵龛商店', 8, 0, '0:8:0'],
  [90, '天梯商店', 9, 0, '0:18:0'],
]
/** What some shops do besides selling. */
const refreshes: Record<number, Partial<Sample<'SHOPINFO'>>> = {
  10: { refreshAuto: 1, limitTime: '2:1' },
  20: { freeTime: FREE_TIMES, freeTimesMax: 3, moneyTimesMax: 5, refreshMoneyType: '0:1:30' },
  60: { freeTime: FREE_TIMES, freeTimesMax: 3, moneyTimesMax: 10, refreshMoneyType: '0:1:50' },
}

/**
 * Columns that an offer may set. What it leaves out falls back to noLook, so a column added here
 * belongs there too, or rows without it would lack the field.
 */
type Look = Partial<Pick<Sample<'SHOPGOODS'>, 'discount' | 'limitTimes' | 'limitTime' | 'limitVip' | 'valueTag' | 'minLv' | 'maxLv'>>
/**
 * The items become propStr and the price becomes moneyType. A price may also be an item instead of
 * a currency, as in shop 10, where pieces cost '3:100001:500'.
 */
type Offer = [items: string, price: string, look?: Look]

/**
 * These differ only in limitTime. Each call makes a new object, which an offer can spread and
 * extend: { ...daily(3), discount: 7, limitVip: 3 }.
 */
const daily = (limitTimes: number): Look => ({ limitTimes, limitTime: '2:1' }),
  weekly = (limitTimes: number): Look => ({ limitTimes, limitTime: '3:1' })
/** The same goods for the points of a feature, each at its own price. */
const forPoints = (money: number, own: Offer[]): Offer[] => [
  ...own,
  ['3:100001:100', `0:${money}:100`, daily(5)],
  ['3:100003:2', `0:${money}:80`, daily(5)],
  ['3:100014:20', `0:${money}:200`, weekly(10)],
  ['3:100025:20', `0:${money}:200`, weekly(10)],
  ['3:100063:10', `0:${money}:150`, weekly(10)],
  ['3:100052:5', `0:${money}:400`, weekly(5)],
  ['0:0:50000', `0:${money}:60`, daily(5)],
  ['0:4:20000', `0:${money}:60`, daily(5)],
]
/** Five pieces of a hero, by the hero's place in the list of models. */
const pieces = (price: string, places: number[], look?: Look): Offer[] =>
  places.map(place => [`4:${300000 + heroModels[place].id}:5`, price, look])
/** Each can be had once. */
const once = (list: Offer[]): Offer[] => list.map(([items, price, look]) => [items, price, { ...look, limitTimes: 1 }])
/** The first heroes of every camp. */
const ofEachCamp = (count: number) =>
  [1, 2, 3, 4, 5].flatMap(camp => heroModels.flatMap((model, i) => (model.camp === camp ? i : [])).slice(0, count))

/**
 * Order matters, as ids come from places: an offer put in the middle shifts the ids of all after
 * it in its shop. In shop 31 the five own offers take 3101 to 3105 and the common goods of
 * forPoints 3106 to 3113. The number given to forPoints must match the currency written in the own
 * prices. Places given to pieces reach 19, so heroModels needs at least 20 entries, or loading
 * throws. In shop 40, five of 100033 cost 200 * 5 * 9 / 10 = 900 with discount 9, while a single
 * one costs the full 200 and has no look.
 */
const offers: Record<number, Offer[]> = {
  10: [
    ['3:100022:1', '0:1:250', { ...daily(10), discount: 10 }],
    ['3:100022:10', '0:1:2000', { ...weekly(1), discount: 8 }],
    ['3:100045:1', '0:1:100', daily(5)],
    ['3:100001:50', '0:1:50', { limitTimes: 3, limitTime: '1:1' }],
    ['3:100001:500', '0:1:350', { ...daily(3), discount: 7, limitVip: 3 }],
    ['3:100003:1', '0:1:20'],
    ['3:100004:1', '0:1:180', { limitTimes: 5, limitTime: '4:1' }],
    ['3:100005:1', '0:1:120', daily(10)],
    ['3:100024:1', '0:1:50', { limitTimes: 10 }],
    ['3:100210:5', '0:1:300', weekly(4)],
    ['3:100218:5', '0:1:200', weekly(2)],
    // for who has more grade stones than heroes of five stars to raise with them
    ['4:390005:5', '3:100001:500', { ...weekly(20), minLv: 60 }],
    ['3:100071:1', '0:1:60', daily(5)],
    ['3:100072:1', '0:1:100', daily(5)],
    ['3:100064:1', '0:1:30', daily(10)],
    ['3:100006:1', '0:1:360', daily(5)],
  ],
  20: [
    ...pieces('0:6:60', [0, 1, 2, 3, 5, 6, 7, 8, 9], { limitTimes: 2 }),
    ...pieces('0:6:45', [4, 10, 11], { limitTimes: 1, discount: 7 }),
    ['4:390005:10', '0:6:200', { limitTimes: 1 }],
    ['3:100001:100', '0:6:20', { limitTimes: 3 }],
    ['3:100053:1', '0:6:150', { limitTimes: 1 }],
    ['3:100064:5', '0:6:80', { limitTimes: 2 }],
    ['3:100021:5', '0:6:70', { limitTimes: 2 }],
    ['3:100022:1', '0:6:60', { limitTimes: 2 }],
  ],
  31: forPoints(10, [
    ['3:100016:5', '0:10:500', weekly(5)],
    ['3:100021:5', '0:10:100', daily(5)],
    ['5:101:10', '0:10:100', daily(5)],
    ['5:102:2', '0:10:200', daily(5)],
    ['2:1004:1', '0:10:300', weekly(2)],
  ]),
  32: forPoints(11, [
    ['3:100022:1', '0:11:300', weekly(5)],
    ['3:100024:1', '0:11:60', daily(5)],
    ...pieces('0:11:400', [12, 13], weekly(4)),
  ]),
  33: forPoints(12, [
    ['3:100022:1', '0:12:300', weekly(5)],
    ['3:100016:2', '0:12:250', weekly(5)],
    ...pieces('0:12:400', [14, 15], weekly(4)),
  ]),
  34: forPoints(13, [
    ['3:100005:1', '0:13:80', daily(5)],
    ['3:100053:1', '0:13:600', weekly(2)],
    ...pieces('0:13:400', [16, 17], weekly(4)),
  ]),
  40: [1, 5, 10].flatMap((num, i) =>
    [100031, 100032, 100033, 100034].map(
      (tid, rank): Offer => [
        `3:${tid}:${num}`,
        `0:1:${([50, 100, 200, 400][rank] * num * (10 - i)) / 10}`,
        i ? { ...daily(2), discount: 10 - i } : undefined,
      ],
    ),
  ),
  60: once([
    ['3:100001:100', '0:0:50000'],
    ['3:100001:300', '0:1:100', { discount: 7 }],
    ['3:100002:5', '0:0:20000'],
    ['3:100003:3', '0:0:100000'],
    ['3:100021:2', '0:0:60000'],
    ['3:100022:1', '0:1:125', { discount: 5, valueTag: 1 }],
    ['3:100025:20', '0:0:150000'],
    ['3:100014:30', '0:1:120', { discount: 8 }],
    ['3:100063:10', '0:0:120000'],
    ['3:100064:10', '0:1:150'],
    ['3:100052:10', '0:1:300', { discount: 6 }],
    ['3:100053:1', '0:1:400', { discount: 4, valueTag: 1 }],
    ['0:4:50000', '0:1:30'],
    ['0:0:200000', '0:1:40'],
    ...pieces('0:1:120', [6, 7, 8, 9]),
  ]),
  70: [
    ['3:100072:1', '0:1:100'],
    ['3:100071:1', '0:1:60'],
    ['3:100021:1', '0:1:30'],
    ['3:100022:1', '0:1:300'],
    ['3:100005:1', '0:1:120'],
    ['3:100006:1', '0:1:360'],
    ['3:100024:1', '0:1:50'],
    ['3:100045:1', '0:1:100'],
    ['3:100063:1', '0:1:20'],
    ['3:100064:1', '0:1:30'],
  ],
  80: pieces('0:8:80', ofEachCamp(3), weekly(4)),
  81: [
    ['3:100071:1', '0:8:30', daily(5)],
    ['3:100072:1', '0:8:60', daily(5)],
    ['3:100022:1', '0:8:100', weekly(5)],
    ['3:100053:1', '0:8:300', weekly(2)],
    ['3:100001:200', '0:8:40', daily(5)],
    ['3:100052:5', '0:8:150', weekly(5)],
    ['3:100016:2', '0:8:120', weekly(5)],
    ['3:100025:20', '0:8:60', weekly(10)],
    ['3:100014:20', '0:8:60', weekly(10)],
    ['3:100063:10', '0:8:50', weekly(10)],
    ['4:390005:5', '0:8:200', weekly(4)],
    ['0:0:100000', '0:8:20', daily(5)],
  ],
  90: forPoints(18, [
    ['3:100022:2', '0:18:300', weekly(5)],
    ['3:100053:1', '0:18:500', weekly(2)],
    ...pieces('0:18:400', [18, 19], weekly(4)),
  ]),
}

/**
 * Spread before the look of an offer, so that a row has all these columns and the offer replaces
 * just those it sets.
 */
const noLook = { discount: NONE, limitTimes: NONE, limitTime: '', limitVip: NONE, valueTag: NONE, minLv: NONE, maxLv: NONE }

/**
 * Spreading undefined adds nothing, so shops without an entry in refreshes and offers without a
 * look keep the empty columns. Object.entries gives the shop ids as text, hence Number before the
 * sum: the third offer of shop 10 gets 10 * 100 + 2 + 1 = 1003. An id leaves room for 100 offers;
 * the 101st of shop 31 would take 3201, the first of shop 32. A shop without a list of offers,
 * such as 50, gets no goods rows.
 */
export const shop = {
  SHOPINFO: shops.map(([id, name, tab, subTab, showMoney]) => ({
    id,
    name,
    tab,
    subTab,
    showMoney,
    refreshAuto: NONE,
    freeTime: '',
    freeTimesMax: NONE,
    moneyTimesMax: NONE,
    refreshMoneyType: '',
    limitTime: '',
    ...refreshes[id],
  })),
  SHOPGOODS: Object.entries(offers).flatMap(([shopId, list]) =>
    list.map(([propStr, moneyType, look], i) => ({
      id: Number(shopId) * 100 + i + 1,
      name: '',
      shopId: Number(shopId),
      propStr,
      moneyType,
      power: i + 1,
      ...noLook,
      ...look,
    })),
  ),
} satisfies Samples
