/*
 * Serves three limited events: gifts whose next step depends on the purchases of the day, packs
 * with picked contents, and trades of boss money. Each event joins a run from the calendar with a
 * record from keepDuring, and its shows and answers share that record. Gifts and trades find a
 * template row, check run and limit, and take payment before the count grows and the reward goes
 * out. Packs go another way: the picks are stored first, and sells later builds the sale from
 * them.
 */
import { ActPersonMsg, SuperGiftMsg, WorldBossMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { choices as tables } from '../../templates/events/choices'
import { pay } from '../bag/bag'
import { dailyIn, runOf } from '../offer/calendar'
import { now } from '../clock'
import { GONE, SOLD, sale } from '../offer/offers'
import { keepDuring, midnight, termsOf } from '../offer/periods'
import type { Feature } from '../Player'
import { refuse, reward } from '../system'

const giftRun = runOf(FuncId.VALUE_PACK),
  giftDay = dailyIn(giftRun),
  noneYet = () => ({ times: Object.fromEntries(tables.SUPER_GIFT_INFO.map(({ id }) => [id, 0])) as Record<number, number> }),
  giftsOf = keepDuring('superGifts', giftDay, noneYet)

/** Super gifts: the next purchase of the day in each tab costs more, and brings more. */
const superGifts: Feature = {
  funcId: FuncId.VALUE_PACK,
  shows: {
    // a purchase that is new each day counts down to midnight, though the event goes on
    [SuperGiftMsg.SUPER_GIFT_REC]: ({ role }) => ({
      ...termsOf(giftRun(role)),
      renews: midnight(now(), 1),
      times: giftsOf(role).times,
    }),
  },
  answers: {
    // The count selects the row: with 2 bought in a tab, only its row with times 3 fits. A tab
    // that has no count gives undefined + 1, which is NaN and matches no row, so it is refused
    // like a tab whose rows are used up.
    [SuperGiftMsg.SUPER_GIFT_REQ](player, { tab }) {
      const { role } = player,
        { times } = giftsOf(role),
        bought = times[tab],
        row = tables.SUPER_GIFT_SHOP_INFO.find(row => row.tab === tab && row.times === bought + 1)
      if (!giftDay(role)) return refuse(player, GONE)
      if (!row) return refuse(player, SOLD)
      if (role.vip.level < row.vip) return refuse(player, `VIP${row.vip}方可购买`)
      // A row without a price skips pay. When pay fails, the count stays as it was and the same
      // row is offered again.
      if (row.price && !pay(player, row.price)) return
      times[tab] = bought + 1
      reward(player, row.rwd)
    },
  },
}

const picking = runOf(FuncId.ACT_PRESON),
  packsOf = keepDuring('pickedPacks', picking, () => ({ packs: {} as Record<number, { picks: number[]; num: number }> }))

/** Packs whose contents the player chooses. */
const pickedPacks: Feature = {
  funcId: FuncId.ACT_PRESON,
  shows: {
    [ActPersonMsg.DATA_REC]: ({ role }) => ({
      ...termsOf(picking(role)),
      items: tables.ACT_PRIVATE_GOODS.map(({ id }) => {
        const { picks = [], num = 0 } = packsOf(role).packs[id] ?? {}
        return { tid: id, purchaseNum: num, picks }
      }),
    }),
  },
  answers: {
    [ActPersonMsg.SET_PRIZE_REQ](player, { tid, picks }) {
      const row = tables.ACT_PRIVATE_GOODS.find(({ id }) => id === tid)
      if (!row) return
      const { packs } = packsOf(player.role),
        offered = tables.ACT_PRIVATE_PRIZE.filter(({ id, group }) => group === row.group && picks.includes(id))
      if (!picking(player.role)) return refuse(player, GONE)
      // Both lengths are needed. With 3 picks asked for, [5, 5, 7] passes the first test but finds
      // only the rows 5 and 7; an id from another group is missing from offered too.
      if (picks.length !== row.picks || offered.length !== row.picks) return refuse(player, `可选择${row.picks}种奖励`)
      // Carries num over, or a new choice would reset the purchase limit.
      packs[tid] = { num: packs[tid]?.num ?? 0, picks }
    },
  },
  sells(payItemId, { role }) {
    const row = tables.ACT_PRIVATE_GOODS.find(row => row.payItemId === payItemId)
    if (!row) return
    const pack = packsOf(role).packs[row.id]
    if (!picking(role)) return GONE
    if (!pack) return '请先选择奖励'
    if (pack.num >= row.limitNum) return SOLD
    const chosen = tables.ACT_PRIVATE_PRIZE.filter(({ id }) => pack.picks.includes(id)).map(({ rwd }) => rwd)
    // The count grows in the callback and not here, so preparing a sale uses up none of the limit.
    return sale(payItemId, row.price, [row.rwd, ...chosen].join('#'), () => pack.num++)
  },
}

const trading = runOf(FuncId.WORLD_BOSS_EXCHANGE),
  tradesOf = keepDuring('bossTrades', trading, () => ({ done: {} as Record<number, number> }))

/** What the money of the world boss becomes. */
const trades: Feature = {
  funcId: FuncId.WORLD_BOSS_EXCHANGE,
  shows: {
    [WorldBossMsg.EXCHANGE_DATA_REC]: ({ role }) => ({
      ...termsOf(trading(role)),
      items: tables.WORLD_BOOS_GET.map(({ id }) => ({ tid: id, purchaseNum: tradesOf(role).done[id] ?? 0 })),
    }),
  },
  answers: {
    [WorldBossMsg.EXCHANGE_REQ](player, { tid }) {
      const row = tables.WORLD_BOOS_GET.find(({ id }) => id === tid),
        { done } = tradesOf(player.role)
      if (!row) return
      if (!trading(player.role)) return refuse(player, GONE)
      if ((done[tid] ?? 0) >= row.limitNum) return refuse(player, '兑换次数已用完')
      if (!pay(player, row.cost)) return
      done[tid] = (done[tid] ?? 0) + 1
      reward(player, row.rwd)
    },
  },
}

/** Super gifts, packs whose contents are chosen, what boss money becomes. */
export const choices: Feature[] = [superGifts, pickedPacks, trades]
