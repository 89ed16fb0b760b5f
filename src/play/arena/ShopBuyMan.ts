/*
 * Gathers what the shared exchange window needs to sell arena tickets, and hands it the function
 * that sends the order once an amount is chosen.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ArenaMsg, ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { ExchangeBuyMan } from '../shop/ExchangeBuyMan'
import { ArenaStore } from './ArenaStore'

/** Asks how many tickets for the arena the player wants, and buys them. */
export class ShopBuyMan {
  static readonly getIns = single(() => new ShopBuyMan())

  /** @param count what is chosen at first */
  showBuyDetail(count = 1): void {
    // How many may still be bought is the limit of the player's VIP row less those bought today: 5
    // less 2 leaves 3. Without such a row the limit counts as 0.
    const ticket = { type: ItemType.PROP, tid: TplMan.getGlobalValue(GlobalId.ARENA_TICKET) },
      price = ItemUtil.parseItemStr(TplMan.getGlobalValue(GlobalId.ARENA_TICKET_PRICE, 1)),
      left = (GameData.getIns().master.vipTpl?.arenaPropBuyTimes ?? 0) - ArenaStore.ticketBuyTime,
      buy = (num: number) => LogicModule.sendMsg(ArenaMsg.ARENA_PROP_REQ, { num })
    ExchangeBuyMan.getIns().showBuyDetail(ticket, left, price, price.num, ItemUtil.getNumByType(price.type, price.tid), buy, count)
  }
}
