import { type Goods, type Mall, ShopMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import type { Sample } from '../../../src/protocol/tables'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { shop as tables } from '../../templates/shop'
import { isCount, pay, times } from '../bag/bag'
import { now } from '../clock'
import { checkOpen } from '../functions'
import { midnight, monthBegin, timesOn, weekday } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { keep, keepDaily, newId, type Role } from '../Store'
import { refuse, reward } from '../system'

/** Goods on offer, and when they were last bought. */
type Offer = Goods & { boughtAt: number }
type KeptMall = Omit<Mall, 'itemList' | 'payTimes'> & { itemList: Offer[] }
type Info = Sample<'SHOPINFO'>

const HOUR = 3600_000
/** The shop of the wandering merchant. */
const MERCHANT = 60
/** So many goods lie in a shop that changes them; all others show everything. */
const SHOWN: Record<number, number> = { 20: 12, [MERCHANT]: 6 }

const keptOf = keep('shop', () => ({ malls: {} as Record<number, KeptMall> }))

/** Paid refreshes of today, by shop. */
const paidOf = keepDaily('shopRefreshes', () => ({ times: {} as Record<number, number> }))

const newMall = (id: number): KeptMall => ({ id, itemList: layOut(id), freeTimes: 0, lastFreeRefreshTime: now() })

const goodsOf = (shopId: number) => tables.SHOPGOODS.filter(row => row.shopId === shopId)
const offer = ({ id }: { id: number }): Offer => ({ _idHex: newId(), tid: id, purchaseNum: 0, boughtAt: 0 })

/** Puts goods on offer, where there are too many any of them. */
function layOut(shopId: number): Offer[] {
  const rows = goodsOf(shopId),
    shown = SHOWN[shopId] ?? rows.length
  while (rows.length > shown) rows.splice(Math.floor(Math.random() * rows.length), 1)
  return rows.map(offer)
}

/** The first moment after a time at which goods of a limit can be had anew, by its kind: an hour, a day, a week, a month. */
function periodEnd(limitTime: string, time: number): number {
  switch (Number.parseInt(limitTime, 10)) {
    case 1:
      return (Math.floor(time / HOUR) + 1) * HOUR
    case 2:
      return midnight(time, 1)
    case 3:
      return midnight(time, 7 - weekday(time))
    case 4:
      return monthBegin(time, 1)
  }
  return Infinity
}

/** How many refreshes have fallen due between two moments. `freeTime` names those of every day: "5:00#12:00". */
function dueBetween(freeTime: string, from: number, to: number): number {
  let due = 0
  for (let day = midnight(from); day <= to; day = midnight(day, 1))
    due += timesOn(day, freeTime).filter(moment => moment > from && moment <= to).length
  return due
}

/** A shop as it is now: refreshes that have fallen due are counted in, limits whose period is over are forgotten. */
function mallOf(role: Role, id: number): KeptMall | undefined {
  const info = rowOf('SHOPINFO', id)
  if (!info) return
  const mall = (keptOf(role).malls[id] ??= newMall(id))
  mall.itemList = mall.itemList.filter(({ tid }) => rowOf('SHOPGOODS', tid))
  // what the shop has begun to sell since
  if (!SHOWN[id]) mall.itemList.push(...goodsOf(id).flatMap(row => (mall.itemList.some(({ tid }) => tid === row.id) ? [] : offer(row))))
  const due = info.freeTime ? dueBetween(info.freeTime, mall.lastFreeRefreshTime, now()) : 0
  if (due) Object.assign(mall, { freeTimes: Math.min(info.freeTimesMax, mall.freeTimes + due), lastFreeRefreshTime: now() })
  for (const goods of mall.itemList)
    if (periodEnd(rowOf('SHOPGOODS', goods.tid)!.limitTime || info.limitTime, goods.boughtAt) <= now()) goods.purchaseNum = 0
  return mall
}

/** A shop that the player asks for: the merchant comes later than all others. */
const visit = (player: Player, id: number) => (id !== MERCHANT || checkOpen(player, FuncId.SHOPELF) ? mallOf(player.role, id) : undefined)

const shown = (role: Role, mall: KeptMall): Mall => ({ ...mall, payTimes: paidOf(role).times[mall.id] ?? 0 })
const send = (player: Player, mall: KeptMall) => player.send(ShopMsg.SHOP_LIST_REC, { mallDetail: shown(player.role, mall) })

/** Takes a free refresh or pays for one. */
function canRefresh(player: Player, mall: KeptMall, { moneyTimesMax, refreshMoneyType }: Info, isFree: boolean): boolean {
  if (isFree && mall.freeTimes) {
    Object.assign(mall, { freeTimes: mall.freeTimes - 1, lastFreeRefreshTime: now() })
    return true
  }
  const { times } = paidOf(player.role)
  if (isFree || !((times[mall.id] ?? 0) < moneyTimesMax)) return refuse(player, '刷新次数已用完')
  if (!pay(player, refreshMoneyType)) return false
  times[mall.id] = (times[mall.id] ?? 0) + 1
  return true
}

/** Why a player may not have so many of some goods now. */
function refusal({ level, vip }: Role, { purchaseNum }: Offer, row: Sample<'SHOPGOODS'>, count: number): string {
  if (level < row.minLv || level > row.maxLv) return '等级不符'
  if (vip.level < row.limitVip) return `vip${row.limitVip}以上可买`
  return purchaseNum + count > row.limitTimes ? '已经卖完了' : ''
}

export const shop: Feature = {
  shows: { [ShopMsg.SHOP_DATA_REC]: ({ role }) => ({ data: { list: tables.SHOPINFO.map(({ id }) => shown(role, mallOf(role, id)!)) } }) },

  answers: {
    [ShopMsg.SHOP_LIST_ASK](player, { mallID, refreshType }) {
      const mall = visit(player, mallID)
      if (!mall) return
      if (refreshType && canRefresh(player, mall, rowOf('SHOPINFO', mallID)!, refreshType === 1)) mall.itemList = layOut(mallID)
      send(player, mall)
    },

    [ShopMsg.SHOP_BUY_ASK](player, { mallId, idHex, count }) {
      const mall = visit(player, mallId),
        goods = mall?.itemList.find(({ _idHex }) => _idHex === idHex),
        row = rowOf('SHOPGOODS', goods?.tid)
      // a refresh was on its way
      if (mall && !goods) return void refuse(player, '商品已刷新')
      if (!mall || !goods || !row || !isCount(count)) return
      const reason = refusal(player.role, goods, row, count)
      if (reason) refuse(player, reason)
      else if (pay(player, times(row.moneyType, count))) {
        Object.assign(goods, { purchaseNum: goods.purchaseNum + count, boughtAt: now() })
        reward(player, times(row.propStr, count))
        player.changed('counted', { kind: Kind.SHOP, num: 1 })
      }
      send(player, mall)
    },
  },
}
