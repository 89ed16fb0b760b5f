import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Yuan; the first pack of a shop costs nothing, and is worth so many ingots. */
const prices = [0, 6, 12, 30, 68, 128, 328],
  GIFT = 50

/**
 * The packs of a shop: ingots, copper, and so much of one thing that all is worth five times the price.
 * @param thing an item without its number
 * @param worth of one, in ingots
 */
const shop = (funcId: number, thing: string, worth: number, limitNum = 2) =>
  prices.map((price, i) => ({
    id: i + 1,
    rwd: price
      ? `0:1:${price * 20}#${thing}:${Math.max(1, Math.round((price * 25) / worth))}#0:0:${price * 5000}`
      : `${thing}:${Math.max(1, Math.round(GIFT / worth))}`,
    price,
    limitNum: price ? limitNum : 1,
    payItemId: price && funcId * 100 + i,
    m1Price: 0,
  }))

/** Where nothing but money is taken. */
const paid = (...args: Parameters<typeof shop>) => shop(...args).slice(1)

/** The same rows where the contents have another name. */
const asProps = (rows: ReturnType<typeof shop>) => rows.map(({ rwd: propStr, m1Price, ...row }) => ({ ...row, propStr }))

const everybody = { minLv: 1, maxLv: 999, minVip: 0, maxVip: 99, group: 1 }

/** Packs that are sold during events. */
export const packs = {
  ACT_SHOP_GOODS: shop(FuncId.ACT_SHOP, '3:100022', 50).map(({ m1Price, ...row }) => ({ ...row, ...everybody, power: row.id })),
  DAILY_LIMIT_PRIZE: asProps(paid(FuncId.DAILY_LIMIT, '3:100001', 0.5, 1)).map(row => ({ ...row, zoneType: 1 })),
  ACT_WEEKSHOP_GOODS: [[FuncId.CYCLE_WEEK_LIMIT, '3:100052'] as const, [FuncId.ACT_TOTEM_MALL, '3:100061'] as const].flatMap(
    ([funcId, thing], i) => shop(funcId, thing, 5).map(row => ({ ...row, id: 100 * i + row.id, funcId })),
  ),
  WORLD_BOOS_SHOP: paid(FuncId.WORLD_BOSS_SHOP, '3:100053', 100),
  SUMMER_SHOP: paid(FuncId.SUMMER_HOLIDAY_CARNIVAL_MALL, '3:100213', 5),
  COM_SER_SHOP: paid(FuncId.COMSER_SHOP, '3:100071', 60),
  ELITECALL_SHOP_PRIZE: asProps(paid(FuncId.ELITE_SHOP_CALL, '3:100217', 100)),
  LIMITELITECALLSHOP: shop(FuncId.GIFT_LINGYU, '3:100217', 100),
  LIMITELITECALLUPSHOP: shop(FuncId.LIMIT_HERO_CALL, '3:100001', 0.5),
  ACT_HEROBACK_SHOP: paid(FuncId.LIMIT_BACK, '3:100210', 200, 5),
  ACT_TIMECHANGE_GOODS: paid(FuncId.LIMIT_CHANGE_MALL, '3:100218', 40, 5),
  ACT_SECRET_GOODS: paid(FuncId.SECRETBOX_MALL, '3:100216', 40, 5),
  ACT_SOULUP_GOODS: [
    [1, 10, 5],
    [5, 10, 22],
    [20, 5, 80],
  ].map(([num, limitNum, m1Price], i) => ({ id: i + 1, rwd: `3:100007:${num}`, price: 0, limitNum, payItemId: 0, m1Price })),
} satisfies Samples
