import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'
import { heroId } from '../hero'
import { runs, summers } from './calendar'
import { taskFuncs } from './contests'

/** One table for several events. */
const runsOf = (...funcIds: number[]) => funcIds.flatMap(funcId => runs(funcId).map(row => ({ ...row, funcId })))

/** The first stands in for those who have not chosen yet. Their cards are the pictures EC_5001 to EC_5015. */
const candidates = [1001, 1002, 1005, 1006, 1007, 1009, 1012, 1013, 1014]
/** Out of all heroes of five stars: what a choice adds to the 10 of each. */
const WEIGHT = 300
const call = { prizeGroup: 1, sure: 150, freeHours: 24 }
/** Three, four and five in turn. */
const choiceOf = (turn: number) =>
  Array.from({ length: 3 + (turn % 3) }, (_, i) => `${heroId(candidates[(turn * 2 + i) % candidates.length], 5)}:${WEIGHT}`).join('#')
const featured: [protoId: number, pic: string][] = [
  [1001, 'common/EC_202300.png'],
  [1002, 'common/EC_401000.png'],
  [1012, 'common/EC_500800.png'],
]

/** What a pass costs; the points that come with it reach its fifth step. */
const pass = (funcId: number, rwd: string, during = runs(funcId)) =>
  during.map(row => ({ ...row, rwd, point: 500, prizeGroup: 1, price: 198, payItemId: funcId * 100 + 1 }))

/** The signs of the holder, from left to right: calls, contests, tasks, what is exchanged, what is sold. */
const order = [
  FuncId.ELITE_CALL,
  FuncId.LIMIT_HERO_CALL,
  FuncId.LIMIT_HERO_STAR,
  FuncId.ACT_TASK_TOWER,
  FuncId.ACT_TASK_EXPEDITION,
  FuncId.ACT_TASK_ENDLESS,
  FuncId.ACT_TASK_RWD_TASK,
  FuncId.ACT_TASK_ARENA,
  FuncId.ACT_TASK_GOLD,
  FuncId.ACT_SOUL_PRAY,
  FuncId.ACT_TASK_SIGN,
  FuncId.ACT_TASK_UP_STAR,
  FuncId.ACT_TASK_QUICK_BATTLE,
  FuncId.ACT_RUNE_REFORGE,
  FuncId.ACT_TASK_RECHARGE,
  FuncId.ACT_HANG_DROP,
  FuncId.LIMIT_BACK,
  FuncId.LIMIT_CHANGE,
  FuncId.WORLD_BOSS_EXCHANGE,
  FuncId.ACT_PRESON,
  FuncId.ELITE_SHOP_CALL,
  FuncId.GIFT_LINGYU,
  FuncId.ACT_SHOP,
  FuncId.DAILY_LIMIT,
  FuncId.CYCLE_WEEK_LIMIT,
  FuncId.ACT_TOTEM_MALL,
  FuncId.WEEKEND_LIMIT_MALL,
  FuncId.WORLD_BOSS_SHOP,
]

/** Every run of every event. */
export const bases = {
  LIMIT_ACT_SORT: order.map((funcId, i) => ({ funcId, sort: i + 1 })),

  ACT_TASK: runsOf(...taskFuncs),
  ACT_OPEN_SERVER: runsOf(FuncId.ACT_QRLL, FuncId.ACT_JNZM, FuncId.ACT_GLB, FuncId.ACT_YYXJ),
  TIME_ACT_BASE: runsOf(FuncId.RUNE_WEEK_CARD).map(row => ({ ...row, name: '重铸周卡', starTime: 0 })),

  ACT_SHOP_BASE: runs(FuncId.ACT_SHOP),
  DAILY_LIMIT: runs(FuncId.DAILY_LIMIT),
  ACT_WEEKSHOP_BASE: [...runs(FuncId.CYCLE_WEEK_LIMIT), ...runs(FuncId.ACT_TOTEM_MALL)],
  ACT_ZONELIMIT_BASE: runs(FuncId.CYCLY_ZONE_LIMIT),
  SUPER_GIFT_BASE: runs(FuncId.VALUE_PACK),
  ACT_PRIVATE_BASE: runs(FuncId.ACT_PRESON),
  // the shop is open for two days more
  ACT_HANG_DROP: runs(FuncId.ACT_HANG_DROP).map(row => ({ ...row, endDay: row.endDay - 2 })),
  SUMMER_DROP_BASE: summers().map(row => ({ ...row, dropItemId: 100213, showItem: '3:100022:5#3:100053:2#0:1:200#3:100071:2' })),

  RUNE_GIFT_BASE: runs(FuncId.CYCLE_RUNE_CARD),
  TIME_ACT_SOUL_GIFT_BASE: runs(FuncId.BIRTHCHART_WEEK_CARD),
  TOTEM_GIFT_BASE: runs(FuncId.TOTEM_WEEK_CARD),
  NOTEPAD_BASE: pass(FuncId.WAR_ORDER, '0:1:1980#3:100022:10#3:100053:2'),
  PALACE_NOTEPAD_BASE: pass(FuncId.MAZE, '0:1:1980#3:100045:2#3:100052:100'),
  SUMMER_NOTEPAD_BASE: pass(
    FuncId.SUMMER_HOLIDAY_BATTLE,
    '0:1:1980#3:100213:100#3:100071:5',
    summers().map(({ id, endTime }) => ({ id, startDay: 0, endDay: 0, endTime })),
  ).map(row => ({ ...row, propId: 100212 })),

  ELITECALL_BASE: runs(FuncId.ELITE_CALL).map((row, i) => ({ ...row, ...call, heroes: choiceOf(i) })),
  ELITECALL_SHOP_LIMIT: runs(FuncId.ELITE_SHOP_CALL),
  LIMITELITECALLBASE: runs(FuncId.LIMIT_HERO_CALL).map((row, i) => {
    const [protoId, pic] = featured[i % featured.length]
    return { ...row, ...call, heroId: heroId(protoId, 5), power: WEIGHT, pic }
  }),
  LIMITELITECALLSHOPBASE: runs(FuncId.GIFT_LINGYU),
  LIMITELITECALLTASKBASE: runs(FuncId.LIMIT_HERO_STAR),

  ACT_HEROBACK_BASE: runs(FuncId.LIMIT_BACK).map(row => ({ ...row, backStar: 5 })),
  ACT_TIMECHANGE_BASE: runs(FuncId.LIMIT_CHANGE),
  ACT_SOULUP_BASE: runs(FuncId.SOUL_CALL_UP).map(row => ({ ...row, rate: 2, back: 20 })),
  // the two shops take turns
  LIMIT_SKIN_SHOP_BASE: runs(FuncId.SKIN_MALL).map((row, i) => ({ ...row, shop: (i % 2) + 1 })),

  ACT_LUCKYBAG_BASE: runs(FuncId.ACT_LUCKY_BAG).map(row => ({ ...row, tickets: 1000, rwd: '0:1:8888#3:100022:100#3:100001:5000' })),
  KOI_FISH_BASE: runs(FuncId.KOI_FISH),
  GOLDENEGG_BASE: runs(FuncId.GOLDEN_EGG).map(row => ({ ...row, rmb: 50, m1: 2000, price: 200, buyTimes: 10 })),
  ACT_SECRET_BASE: runs(FuncId.SECRETBOX).map(row => ({ ...row, prizeGroup: 1, prizeGroupMax: 5 })),
} satisfies Samples
