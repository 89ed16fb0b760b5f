/*
 * Offers the packs of the day: a free claim, packs sold singly and one purchase that covers a
 * group. A record kept for the day holds the claim and the count of each pack, and the shown data
 * and the sale both read it. `sells` finds the rows that a payment covers and leaves the counting
 * to the callback it hands to `sale`.
 */
import { RechargeMsg } from '../../../src/protocol'
import { AllBuyType } from '../../../src/protocol/AllBuyType'
import { welfare as tables } from '../../templates/welfare'
import { SOLD, sale } from '../offer/offers'
import { termsOf, today } from '../offer/periods'
import type { Feature } from '../Player'
import { keepDaily, type Role } from '../Store'
import { refuse, reward } from '../system'

const FREE = '0:1:20'

const todayOf = keepDaily('dailyGift', () => ({ got: false, bought: {} as Record<number, number> }))
const boughtOf = (role: Role, id: number) => todayOf(role).bought[id] ?? 0
const rwdOf = (rows: readonly (typeof tables.DAILY_GIFT)[number][]) => rows.map(row => `${row.rateRwd}#${row.otherRwd}`).join('#')

/** Small packs for money, up to the player's VIP level, and a gift that costs nothing. Some are sold together too, while none of them was bought. */
export const dailyGift: Feature = {
  shows: {
    // The `ALL` row isn't listed: it sells other packs, and purchases are counted under their ids.
    [RechargeMsg.DAILY_GIFT_DATA_REC]: ({ role }) => ({
      ...termsOf(today(role)),
      got: todayOf(role).got,
      items: tables.DAILY_GIFT.filter(({ allBuyType, showLevel }) => allBuyType !== AllBuyType.ALL && showLevel <= role.vip.level).map(
        ({ id }) => ({
          tid: id,
          purchaseNum: boughtOf(role, id),
        }),
      ),
    }),
  },

  answers: {
    [RechargeMsg.DAILY_GIFT_GET_RWD_REQ](player) {
      const today = todayOf(player.role)
      if (today.got) return void refuse(player, '今日已领取')
      today.got = true
      reward(player, FREE)
    },
  },

  sells(payItemId, { role }) {
    const row = tables.DAILY_GIFT.find(row => row.payItemId === payItemId)
    if (!row) return
    if (role.vip.level < row.showLevel) return `vip${row.showLevel}以上可买`
    const isAll = row.allBuyType === AllBuyType.ALL,
      rows = isAll ? tables.DAILY_GIFT.filter(({ allBuyType }) => allBuyType === AllBuyType.TOGETHER) : [row]
    // For the group one earlier purchase of any pack is enough to end the offer, as 1 >= 1. A
    // single pack with a `limitNum` of 3 is still sold at a count of 2.
    if (rows.some(({ id, limitNum }) => boughtOf(role, id) >= (isAll ? 1 : limitNum))) return SOLD
    return sale(payItemId, row.price, rwdOf(rows), () => {
      // Buying the group uses up one purchase of each pack in it, which also keeps the group from
      // being sold twice in a day.
      for (const { id } of rows) todayOf(role).bought[id] = boughtOf(role, id) + 1
    })
  },
}
