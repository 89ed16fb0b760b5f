/*
 * Sells privileges, for ingots through a request or for money through `sells`, and mails a daily
 * reward for two of them. Both ways of buying store the moment of purchase under the privilege's
 * id, and the shop data sends it back as `buyTime`. After answers, a record kept for the day
 * decides which letters are still due.
 */
import { RechargeMsg } from '../../src/protocol'
import { PrivilegeType } from '../../src/protocol/PrivilegeType'
import { welfare as tables } from '../templates/welfare'
import { pay } from './bag'
import { now } from './clock'
import { sale } from './offers'
import { sendMail } from './mail'
import type { Feature } from './Player'
import { hasPrivilege, privilegesOf } from './privilege'
import { keepDaily } from './Store'
import { refuse, reward } from './system'

const { PRIVILEGE_SHOP } = tables
const HAS = '特权生效中'
/** What a letter brings every day. */
const letters: [kind: PrivilegeType, rwd: string][] = [
  [PrivilegeType.TEMPLE, '3:100071:1'],
  [PrivilegeType.TOTEM, '3:100061:5'],
]
const sentOf = keepDaily('privilegeLetters', () => ({ kinds: [] as PrivilegeType[] }))

/** Sells advantages, each for a time or for ever. One that has run out can be bought again. */
export const privilegeShop: Feature = {
  shows: {
    [RechargeMsg.PRIVILEGE_SHOP_DATA_REC]: ({ role }) => ({
      list: PRIVILEGE_SHOP.filter(({ id }) => hasPrivilege(role, id)).map(({ id }) => ({ tid: id, buyTime: privilegesOf(role)[id] })),
    }),
  },

  answers: {
    [RechargeMsg.PRIVILEGE_SHOP_BUY_REQ](player, { tid }) {
      // Rows without an ingot price are passed over, so this request can't give them away for
      // nothing.
      const row = PRIVILEGE_SHOP.find(({ id, m1Price }) => id === tid && m1Price)
      if (!row) return
      if (hasPrivilege(player.role, row.id)) return void refuse(player, HAS)
      // Payment comes after the check for a running privilege, so a refused purchase costs
      // nothing.
      if (!pay(player, `0:1:${row.m1Price}`)) return
      privilegesOf(player.role)[tid] = now()
      reward(player, row.rwdItem)
    },
  },

  sells(payItemId, { role }) {
    const row = PRIVILEGE_SHOP.find(row => row.payItemId === payItemId)
    if (!row) return
    return hasPrivilege(role, row.id) ? HAS : sale(payItemId, row.rmbPrice, row.rwdItem, () => (privilegesOf(role)[row.id] = now()))
  },

  after: {
    answered(player) {
      const { kinds } = sentOf(player.role)
      for (const [kind, rwd] of letters) {
        // A kind already noted today is skipped, so many answers in one day bring one letter.
        if (kinds.includes(kind) || !hasPrivilege(player.role, kind)) continue
        kinds.push(kind)
        sendMail(player, { title: PRIVILEGE_SHOP.find(({ id }) => id === kind)!.name, text: '今日的特权奖励已送达，请查收。', rwd })
      }
    },
  },
}
