/*
 * Turns template tables into shops that are open during events, by handing each table to the
 * shared pack seller with its message ids and its period. An entry usually spreads event(id),
 * which ties the shop to the run of its own function. Where the period is another one, as for a
 * daily limit, the summer, a merge or a mall that follows the run of a different event, funcId and
 * during are written out. Some entries also name a claim message for requests from the client.
 */
import {
  ActHeroBackMsg,
  ActivityMsg,
  CombinedSerMsg,
  DailyLimitMsg,
  EliteCallMsg,
  LimitEliteCallMsg,
  SoulUpMsg,
  SummerMsg,
  WorldBossMsg,
} from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { packs as tables } from '../../templates/events/packs'
import { afterMerge, dailyIn, event, runOf, summer } from '../offer/calendar'
import { packs as sold } from '../offer/offers'
import type { Feature } from '../Player'

/**
 * Some tables call their reward propStr, while the seller is given rows with rwd. The rows are
 * copied with the added field, so the templates stay unchanged. A table that already has rwd needs
 * no such step.
 */
const asRwd = <R extends { propStr: string }>(rows: readonly R[]) => rows.map(row => ({ ...row, rwd: row.propStr }))

/** Two shops share a table. */
const inWeekShop = (id: number) => ({ ...event(id), rows: tables.ACT_WEEKSHOP_GOODS.filter(({ funcId }) => funcId === id) })

/** Packs that are sold during events, a line each. */
export const packs: Feature[] = [
  sold({
    data: ActivityMsg.ACTSHOP_DATA_REC,
    claim: ActivityMsg.ACTSHOP_PRIZE_REQ,
    rows: tables.ACT_SHOP_GOODS,
    ...event(FuncId.ACT_SHOP),
  }),
  sold({
    data: DailyLimitMsg.DATA_REC,
    rows: asRwd(tables.DAILY_LIMIT_PRIZE),
    funcId: FuncId.DAILY_LIMIT,
    during: dailyIn(runOf(FuncId.DAILY_LIMIT)),
  }),
  sold({
    data: ActivityMsg.WEEK_SHOP_REC,
    claim: ActivityMsg.WEEK_SHOP_BUY_REQ,
    ...inWeekShop(FuncId.CYCLE_WEEK_LIMIT),
  }),
  sold({
    data: ActivityMsg.TOTEM_SHOP_REC,
    claim: ActivityMsg.TOTEM_SHOP_BUY_REQ,
    ...inWeekShop(FuncId.ACT_TOTEM_MALL),
  }),
  sold({ data: WorldBossMsg.SHOP_DATA_REC, rows: tables.WORLD_BOOS_SHOP, ...event(FuncId.WORLD_BOSS_SHOP) }),
  sold({
    data: SummerMsg.SHOP_DATA_REC,
    // This message carries its content one level deeper, under data, so what would be sent is
    // wrapped once more.
    write: data => ({ data }),
    rows: tables.SUMMER_SHOP,
    funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL_MALL,
    during: summer,
  }),
  sold({ data: CombinedSerMsg.SHOP_DATA_REC, rows: tables.COM_SER_SHOP, funcId: FuncId.COMSER_SHOP, during: afterMerge }),
  sold({ data: EliteCallMsg.HERO_SHOP_REC, rows: asRwd(tables.ELITECALL_SHOP_PRIZE), ...event(FuncId.ELITE_SHOP_CALL) }),
  sold({
    data: LimitEliteCallMsg.HERO_SHOP_REC,
    claim: LimitEliteCallMsg.HERO_SHOP_TID_REQ,
    rows: tables.LIMITELITECALLSHOP,
    ...event(FuncId.GIFT_LINGYU),
  }),
  sold({
    data: LimitEliteCallMsg.DATA_REC,
    claim: LimitEliteCallMsg.UP_SHOP_REQ,
    rows: tables.LIMITELITECALLUPSHOP,
    ...event(FuncId.LIMIT_HERO_CALL),
  }),
  sold({ data: ActHeroBackMsg.DATA_REC, rows: tables.ACT_HEROBACK_SHOP, ...event(FuncId.LIMIT_BACK) }),
  sold({
    data: ActivityMsg.TIMECHANGE_SHOP_REC,
    rows: tables.ACT_TIMECHANGE_GOODS,
    funcId: FuncId.LIMIT_CHANGE_MALL,
    during: runOf(FuncId.LIMIT_CHANGE),
  }),
  sold({
    data: ActivityMsg.SECRET_SHOP_REC,
    rows: tables.ACT_SECRET_GOODS,
    funcId: FuncId.SECRETBOX_MALL,
    during: runOf(FuncId.SECRETBOX),
  }),
  sold({ data: SoulUpMsg.DATA_REC, claim: SoulUpMsg.PROP_REQ, rows: tables.ACT_SOULUP_GOODS, ...event(FuncId.SOUL_CALL_UP) }),
]
