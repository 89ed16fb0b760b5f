/*
 * Opens the two token shops with made-up records, built from the tables themselves. The record has
 * to be told before the shop opens, because the shop takes goods and end from the page that
 * receives it.
 */
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { HangDropMsg, SummerMsg } from '../../../protocol'
import { rowsOf } from '../../offer/rows'
import { HangDropShopMan, SummerDropShopMan } from './TokenShopMan'

/** The record of a shop in the midst of a run; the second thing is sold out. */
const record = (base: 'ACT_HANG_DROP' | 'SUMMER_DROP_BASE', table: 'ACT_HANG_DROP_SHOP' | 'SUMMER_DROP_SHOP') => ({
  activityId: rowsOf(base)[0].id,
  end: GameData.getIns().serverTime + 6 * TimeUtil.ONEDAYMILLISECONDS,
  items: rowsOf(table).map(({ id, limit }) => ({ tid: id, purchaseNum: id === 2 ? limit : 0 })),
})

export function ActHangDropShop() {
  LogicModule.exeMsg(HangDropMsg.DATA_REC, record('ACT_HANG_DROP', 'ACT_HANG_DROP_SHOP'))
  HangDropShopMan.getIns().openUI()
}
export function SummerDropShop() {
  // This record lies under `data` and brings the number of tokens along; the other event counts
  // them in the bag.
  LogicModule.exeMsg(SummerMsg.DROP_DATA_REC, { data: { ...record('SUMMER_DROP_BASE', 'SUMMER_DROP_SHOP'), dropItemNum: 1500 } })
  SummerDropShopMan.getIns().openUI()
}
