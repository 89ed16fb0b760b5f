/*
 * Builds two features around one data message. `cards` gets the funds with their daily prizes and
 * prices, while the second feature adds the end of the discount and notes when the function was
 * first found open. That moment decides how long the cheaper item can be bought.
 */
import { RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { welfare as tables } from '../../templates/welfare'
import { now } from '../clock'
import { lackOf } from '../functions'
import { cards } from '../offer/offers'
import { midnight } from '../offer/periods'
import type { Feature } from '../Player'
import { keep, type Role } from '../Store'

/** Days on which the first purchase costs less, from that on which the function opens. */
const DISCOUNT = 7

const keptOf = keep('monthFund', () => ({ opened: 0 }))
const discountEnd = (role: Role) => {
  const { opened } = keptOf(role)
  // Stays 0 until the function has opened, which no present time lies before, so there is no
  // discount yet. Opened on a Monday at noon, it ends at the midnight that begins the next Monday.
  return opened && midnight(opened, DISCOUNT)
}

const funds = tables.MONTH_FUND.map(fund => ({ ...fund, id: fund.type, rwd: `0:1:${fund.m1}`, days: 30 }))

/** Funds that pay a prize a day for a month. */
export const monthFund: Feature[] = [
  cards({
    funcId: FuncId.MONTH_FUND,
    data: RechargeMsg.MONTH_FUND_REC,
    claim: RechargeMsg.MONTH_FUND_PRIZE_REQ,
    rows: funds,
    // A fund needs a prize row for each day asked for; without one this throws.
    prize: (id, day) => tables.MONTH_FUND_PRIZE.find(({ type, loginDays }) => type === id && loginDays === day)!.prize,
    priceOf(role, id, payItemId) {
      const { price, payItemId: usual, firstPrice, firstPayItemId } = funds.find(fund => fund.id === id)!
      if (payItemId === firstPayItemId) return now() < discountEnd(role) ? firstPrice : undefined
      return payItemId === usual ? price : undefined
    },
  }),
  {
    shows: { [RechargeMsg.MONTH_FUND_REC]: ({ role }) => ({ discountEnd: discountEnd(role) }) },
    after: {
      answered(player) {
        const kept = keptOf(player.role)
        // Written once: renewing it with later answers would push the end of the discount away for
        // ever.
        if (!kept.opened && !lackOf(player, FuncId.MONTH_FUND)) kept.opened = now()
      },
    },
  },
]
