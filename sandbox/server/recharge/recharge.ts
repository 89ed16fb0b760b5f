/*
 * Takes orders for all that features sell, and keeps what paying brings: ingot tiers, the super
 * VIP, VIP levels and their gifts. `order` gets a sale from the player, announces it, gives the
 * reward, adds the money to the totals and last calls the sale's own `paid`. This feature's sales
 * come from `sellTier` and `sellSuperVip`, which change nothing until `paid` runs.
 */
import { MasterMsg, PayOrderMsg, RechargeMsg } from '../../../src/protocol'
import { Kind } from '../../templates/kinds'
import { recharge as tables } from '../../templates/recharge'
import { pay } from '../bag/bag'
import type { Feature, Player, Sale } from '../Player'
import { keep, keepDaily, newId, type Role } from '../Store'
import { reward } from '../system'

const keptOf = keep('recharge', () => ({
  /** The tiers bought before, by their rows. */
  bought: [] as number[],
  svip: { bought: false, got: false },
}))
const todayOf = keepDaily('vipDaily', () => ({ got: false }))
const [superVip] = tables.SVIP

/** Ingots; the first purchase of each tier brings more. */
function sellTier(payItemId: number, { role }: Player): Sale | undefined {
  const tier = tables.PAY.find(row => row.payItemId === payItemId)
  if (!tier) return
  const { id, rmb, m1, giftM1 } = tier,
    { bought } = keptOf(role),
    isFirst = !bought.includes(id)
  // `isFirst` is settled when the sale is made, so the reward and `paid` agree. With an `m1` of 60
  // and a `giftM1` of 30 the first purchase brings 90 ingots, later ones 60.
  return {
    name: `${m1}元宝`,
    rmb,
    rwd: `0:1:${m1 + (isFirst ? giftM1 : 0)}`,
    // Noting the row here is what ends the bonus for this tier.
    paid: () => isFirst && bought.push(id),
  }
}

function sellSuperVip(payItemId: number, { role }: Player): Sale | undefined {
  const { svip } = keptOf(role)
  if (payItemId !== superVip.payItemId || svip.bought) return
  return {
    name: '至尊贵宾',
    rmb: superVip.rmb,
    rwd: '',
    // The prize is claimed later through `SVIP_PRIZE_REQ`, which asks for this flag.
    paid: () => (svip.bought = true),
  }
}

/** Each yuan is a point, and points raise the VIP level. */
function addPaid(role: Role, rmb: number) {
  const { vip } = role
  role.paid += rmb
  vip.point += rmb
  // Each level uses up its points, and one payment may climb several. From level 0 with steps of
  // 10 and 50, 70 points reach level 2 and leave 10, if the next step asks for more. A missing row
  // or one without `exp` ends the climb.
  for (let row = tables.VIP[vip.level]; row?.exp && vip.point >= row.exp; row = tables.VIP[vip.level]) {
    vip.point -= row.exp
    vip.level++
  }
}

/** Takes an order for whatever a feature sells, and counts it as paid at once. */
function order(player: Player, payItemId: number) {
  const sale = player.findSale(payItemId)
  // A string is the seller's reason for refusing, sent on as the note; without any sale the player
  // gets a general one.
  if (!sale || typeof sale === 'string') {
    player.send(PayOrderMsg.ORDER_REC, { payItemId, note: sale ?? '该商品已下架' })
    return
  }
  const { name, rmb, rwd } = sale
  player.send(PayOrderMsg.ORDER_REC, { payItemId, order: { orderId: newId(), payItemId, name, rmb } })
  if (rwd) reward(player, rwd)
  addPaid(player.role, rmb)
  // Sent after `addPaid`, so whoever reacts finds the new sum and VIP level.
  player.changed('counted', { kind: Kind.YUAN, num: rmb })
  sale.paid?.(player)
}

export const recharge: Feature = {
  shows: {
    [MasterMsg.VIP_DATA_REC]: ({ role }) => ({ data: { ...role.vip, daily: todayOf(role).got } }),
    [MasterMsg.PAY_DATA_REC]: ({ role }) => ({ data: { sum: role.paid } }),
    [RechargeMsg.PAY_DATA_REC]: ({ role }) => ({ bought: keptOf(role).bought }),
    [RechargeMsg.SVIP_DATA_REC]: ({ role }) => keptOf(role).svip,
  },

  // The super VIP is tried when the item is no tier.
  sells: (payItemId, player) => sellTier(payItemId, player) ?? sellSuperVip(payItemId, player),

  answers: {
    [PayOrderMsg.ORDER_REQ]: (player, { payItemId }) => order(player, payItemId),

    [MasterMsg.VIP_BUY_GIFT_REQ](player, { level }) {
      const { vip } = player.role,
        row = tables.VIP[level]
      // A gift can be bought once for each level reached, from 1 up. Paying stands last, so a
      // request that fails another check costs nothing.
      if (!row || level < 1 || level > vip.level || vip.gifts.includes(level) || !pay(player, `0:1:${row.nowPrice}`)) return
      vip.gifts.push(level)
      reward(player, row.giftRwd)
    },

    [MasterMsg.VIP_GET_DAILY_REQ](player) {
      const { vip } = player.role,
        today = todayOf(player.role)
      if (today.got || vip.level < 1) return
      today.got = true
      // The reward goes by the level at the time of the claim; rising later that day brings no
      // second one.
      reward(player, tables.VIP[vip.level].dailyRwd)
    },

    [RechargeMsg.SVIP_PRIZE_REQ](player) {
      const { svip } = keptOf(player.role)
      if (!svip.bought || svip.got) return
      svip.got = true
      reward(player, superVip.rwd)
    },
  },

  commands: {
    主角: {
      buy: { name: '充值', desc: '购买充值项，如 1001 为6元宝箱', params: ['充值项ID'], run: (player, [id]) => order(player, Number(id)) },
      vip: {
        name: 'VIP等级',
        desc: '设定VIP等级',
        params: ['等级'],
        run({ role }, [level]) {
          // Text that is no number becomes NaN, matches no row and ends in the error below.
          const row = tables.VIP.find(row => row.level === Number.parseFloat(level))
          if (!row) throw new Error(`没有VIP等级 ${level}`)
          // Changes the level alone; points and the sum paid stay as they were.
          role.vip.level = row.level
        },
      },
    },
  },
}
