import { RechargeMsg, SevenDayMsg } from '../../src/protocol'
import { welfare as tables } from '../templates/welfare'
import { now } from './clock'
import { days, packs, quests } from './offers'
import { type During, midnight, thisWeek } from './periods'
import type { Feature } from './Player'

/** The first days of a role, that on which it was made being the first. */
const firstDays =
  (count: number): During =>
  ({ createTime }) => {
    const end = midnight(createTime, count)
    return now() < end ? { since: createTime, end } : undefined
  }

/** What is given and sold day by day, a line each. */
export const welfare: Feature[] = [
  quests({ data: RechargeMsg.TOWER_FUND_REC, claim: RechargeMsg.TOWER_FUND_PRIZE_REQ, rows: tables.TOWER_FUND, fund: true }),
  packs({
    data: RechargeMsg.WEEK_LIMIT_SHOP_REC,
    claim: RechargeMsg.WEEK_LIMIT_SHOP_BUY_REQ,
    rows: tables.WEEK_LIMIT_SHOP,
    during: thisWeek,
  }),
  days({
    data: SevenDayMsg.DATA_REC,
    claim: SevenDayMsg.GET_RWD_REQ,
    buy: SevenDayMsg.GET_EXT_RWD_REQ,
    rows: tables.SEVEN_DAY,
    during: firstDays(14),
  }),
]
