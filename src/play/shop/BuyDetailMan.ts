import { LogicModule } from '../../frame/LogicModule'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ShopMsg } from '../../protocol'
import { ExchangeBuyMan } from './ExchangeBuyMan'
import { type OfferedGoods, rowOf } from './ShopCell'

/** Asks how many of some goods the player wants, and buys them. */
export class BuyDetailMan {
  static readonly getIns = single(() => new BuyDetailMan())

  showBuyDetail(goods: OfferedGoods): void {
    const { propStr, moneyType, limitTimes, shopId: mallId } = rowOf(goods),
      price = ItemUtil.splitStr2Arr(moneyType),
      // every part of the price has to last
      payable = Math.min(...price.map(({ type, tid, num }) => Math.floor(ItemUtil.getNumByType(type, tid) / num))),
      left = limitTimes ? limitTimes - goods.purchaseNum : Infinity
    ExchangeBuyMan.getIns().showBuyDetail(ItemUtil.parseItemStr(propStr), left, price[0], price[0].num, payable * price[0].num, count =>
      LogicModule.sendAlone(ShopMsg.SHOP_BUY_ASK, { mallId, idHex: goods._idHex, count }),
    )
  }
}
