/*
 * Lists the funds, gifts, shops, cards and day-by-day prizes as data, and leaves their handling to
 * the makers quests, packs, cards and days. An entry ties a function id and its messages to the
 * rows of a table and, where it is limited in time, to a period. The login fund's rows are
 * reshaped first, as its task and reward are worked out from other columns: a baseM1 of 50 and an
 * extraM1 of 30 become '0:1:80' for logging in on that day.
 */
import { RechargeMsg, SevenDayMsg, SevenDayPackMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { Kind } from '../../templates/kinds'
import { welfare as tables } from '../../templates/welfare'
import { now } from '../clock'
import { cards, days, packs, quests } from '../offer/offers'
import { type During, midnight, thisMonth, thisWeek, today, weekend } from '../offer/periods'
import type { Feature } from '../Player'
import { giveTasks } from '../task/task'

/** Some days of a role, that on which it was made being the first. */
const firstDays =
  (count: number, after = 0): During =>
  ({ createTime }) => {
    // Without a delay, the midnight before the role was made is the earlier of the two, so the
    // period starts with the role itself. With 7 and 7 it starts at the seventh midnight after
    // that one and lasts seven days, just where firstDays(7) ends. So the two lists under
    // SEVEN_DAY_LOGIN_TWO follow each other without gap or overlap.
    const since = Math.max(createTime, midnight(createTime, after)),
      end = midnight(createTime, after + count)
    // The end itself no longer belongs to the period; before and after it there is none, which
    // callers see as undefined.
    return since <= now() && now() < end ? { since, end } : undefined
  }

// Runs once, when the module is loaded, and not for each player.
giveTasks(FuncId.DAILY_CHARGE, tables.DAILY_CHARGE, today)

/**
 * The id must be one of the table: for any other, reading a column of the result throws.
 */
const cardOf = (id: number) => tables.MONTH_CARD.find(card => card.id === id)!

/** What is given and sold day by day, a line each. */
export const welfare: Feature[] = [
  quests({
    funcId: FuncId.GROW_FUND,
    data: RechargeMsg.GROW_FUND_DATA_REC,
    claim: RechargeMsg.GROW_FUND_GET_RWD_REQ,
    rows: tables.GROW_FUND,
    fund: true,
  }),
  quests({
    funcId: FuncId.LOGIN_FUND,
    data: RechargeMsg.LOGIN_FUND_DATA_REC,
    claim: RechargeMsg.LOGIN_FUND_GET_RWD_REQ,
    rows: tables.LOGIN_FUND.map(row => ({ ...row, kind: Kind.LOGIN, num: row.day, rwd: `0:1:${row.baseM1 + row.extraM1}` })),
    fund: true,
  }),
  quests({
    funcId: FuncId.TOWER_FUND,
    data: RechargeMsg.TOWER_FUND_REC,
    claim: RechargeMsg.TOWER_FUND_PRIZE_REQ,
    rows: tables.TOWER_FUND,
    fund: true,
  }),
  quests({
    funcId: FuncId.RACETOWER_FUND,
    data: RechargeMsg.RACETOWER_FUND_REC,
    claim: RechargeMsg.RACETOWER_FUND_PRIZE_REQ,
    rows: tables.RACETOWER_FUND,
    fund: true,
  }),
  quests({
    funcId: FuncId.QUICKFIGHT_FUND,
    data: RechargeMsg.QUICKFIGHT_FUND_REC,
    claim: RechargeMsg.QUICKFIGHT_FUND_PRIZE_REQ,
    rows: tables.QUICKFIGHT_FUND,
    fund: true,
  }),
  quests({
    funcId: FuncId.ACCUMULATE_PAY_GIFT,
    data: RechargeMsg.WELPAY_GIFT_DATA_REC,
    claim: RechargeMsg.WELPAY_GIFT_PRIZE_REQ,
    rows: tables.WELPAY_GIFT,
  }),
  quests({
    funcId: FuncId.DAILY_FIRST_CHARGE,
    data: RechargeMsg.DAILYER_CHARGE_DATA_REC,
    claim: RechargeMsg.DAILYER_CHARGE_PRIZE_REQ,
    rows: tables.DAILYER_CHARGE,
    during: today,
  }),
  packs({
    funcId: FuncId.WEEK_LIMIT_MALL,
    data: RechargeMsg.WEEK_LIMIT_SHOP_REC,
    claim: RechargeMsg.WEEK_LIMIT_SHOP_BUY_REQ,
    rows: tables.WEEK_LIMIT_SHOP,
    during: thisWeek,
  }),
  packs({
    funcId: FuncId.MONTH_LIMIT_MALL,
    data: RechargeMsg.MONTH_LIMIT_SHOP_REC,
    claim: RechargeMsg.MONTH_LIMIT_SHOP_BUY_REQ,
    rows: tables.MONTH_LIMIT_SHOP,
    during: thisMonth,
  }),
  packs({
    funcId: FuncId.WEEKEND_LIMIT_MALL,
    data: RechargeMsg.WEL_WEEK_END_WALL_REC,
    claim: RechargeMsg.WEL_WEEK_END_WALL_REQ,
    rows: tables.WEEK_END_MALL,
    during: weekend,
  }),
  cards({
    funcId: FuncId.MONTH_CARD,
    data: RechargeMsg.MONTH_CARD_DATA_REC,
    claim: RechargeMsg.MONTH_CARD_GET_RWD_REQ,
    rows: tables.MONTH_CARD,
    // The prize is written as an item string from the card's m1: 100 gives '0:1:100'.
    prize: id => `0:1:${cardOf(id).m1}`,
    fill: id => cardOf(id).rmb,
  }),
  days({
    funcId: FuncId.SEVEN_DAY_LOGIN,
    data: SevenDayMsg.DATA_REC,
    claim: SevenDayMsg.GET_RWD_REQ,
    buy: SevenDayMsg.GET_EXT_RWD_REQ,
    rows: tables.SEVEN_DAY,
    during: firstDays(14),
  }),
  days({ funcId: FuncId.SEVEN_DAY_LOGIN_TWO, data: SevenDayPackMsg.DATA_REC, rows: tables.SEVEN_DAY1, during: firstDays(7) }),
  days({
    funcId: FuncId.SEVEN_DAY_LOGIN_TWO,
    data: SevenDayPackMsg.SRV_DATA_REC,
    rows: tables.ACT_SEVENDAY_GOODS,
    during: firstDays(7, 7),
  }),
]
