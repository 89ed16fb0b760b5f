/*
 * Sells privileges for ingots or money and mails the daily rewards of two of them. Both purchases
 * store their moment, which also tells the letters' record which purchase its days belong to.
 * After an answer, the days due so far are compared with those already sent, and a letter brings
 * the difference.
 */
import { RechargeMsg } from '../../../src/protocol'
import { PrivilegeType } from '../../../src/protocol/PrivilegeType'
import { welfare as tables } from '../../templates/welfare'
import { pay, times } from '../bag/bag'
import { now } from '../clock'
import { sale } from '../offer/offers'
import { sendMail } from '../friend/mail'
import { daysSince } from '../offer/periods'
import type { Feature } from '../Player'
import { hasPrivilege, privilegesOf } from './privilege'
import { keep } from '../Store'
import { refuse, reward } from '../system'

const { PRIVILEGE_SHOP } = tables
const HAS = '特权生效中'
/**
 * In seconds, because it divides `limitTime`, which `hasPrivilege` multiplies by 1000 to compare
 * with the clock.
 */
const DAY = 24 * 3600
/** What letters bring for every day. */
const letters: [kind: PrivilegeType, rwd: string][] = [
  [PrivilegeType.TEMPLE, '3:100071:1'],
  [PrivilegeType.TOTEM, '3:100061:5'],
]
/** For how many days of each purchase letters have come. */
const sentOf = keep('privilegeDays', () => ({}) as Record<number, { bought: number; days: number }>)

/** Sells advantages, each for a time or for ever. One that has run out can be bought again. */
export const privilegeShop: Feature = {
  shows: {
    [RechargeMsg.PRIVILEGE_SHOP_DATA_REC]: ({ role }) => ({
      list: PRIVILEGE_SHOP.filter(({ id }) => hasPrivilege(role, id)).map(({ id }) => ({ tid: id, buyTime: privilegesOf(role)[id] })),
    }),
  },

  answers: {
    [RechargeMsg.PRIVILEGE_SHOP_BUY_REQ](player, { tid }) {
      const row = PRIVILEGE_SHOP.find(({ id, m1Price }) => id === tid && m1Price)
      if (!row) return
      if (hasPrivilege(player.role, row.id)) return void refuse(player, HAS)
      if (!pay(player, `0:1:${row.m1Price}`)) return
      // Replaces the time of a purchase that has run out, and so starts a new count of letters
      // too.
      privilegesOf(player.role)[tid] = now()
      reward(player, row.rwdItem)
    },
  },

  sells(payItemId, { role }) {
    const row = PRIVILEGE_SHOP.find(row => row.payItemId === payItemId)
    if (!row) return
    // A string refuses with its reason. The purchase is noted in the callback, not while the sale
    // is being put together.
    return hasPrivilege(role, row.id) ? HAS : sale(payItemId, row.rmbPrice, row.rwdItem, () => (privilegesOf(role)[row.id] = now()))
  },

  after: {
    /** Who was away finds in one letter what all the days have brought. */
    answered(player) {
      const sent = sentOf(player.role)
      for (const [kind, rwd] of letters) {
        const bought = privilegesOf(player.role)[kind]
        // Asks for a purchase, not for a running privilege, so days earned before it ran out still
        // arrive.
        if (!bought) continue
        // The day of purchase counts as day 1. If `daysSince` gives 4 and 2 days were sent, `days`
        // is 5 and the letter brings 3 times the reward. Another `bought` means a new purchase,
        // which begins at 0 again, and a limit of 30 days caps the count at 30.
        const { name, limitTime } = PRIVILEGE_SHOP.find(({ id }) => id === kind)!,
          before = sent[kind]?.bought === bought ? sent[kind].days : 0,
          days = Math.min(daysSince(bought) + 1, limitTime / DAY)
        if (days <= before) continue
        sent[kind] = { bought, days }
        sendMail(player, { title: name, text: '每日的特权奖励已送达，请查收。', rwd: times(rwd, days - before) })
      }
    },
  },
}
