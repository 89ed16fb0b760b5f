import { ItemUtil } from '../../frame/util/ItemUtil'
import { ExchangeBuyMan } from './ExchangeBuyMan'

export const ShopBuy = () =>
  ExchangeBuyMan.getIns().showBuyDetail(ItemUtil.parseItemStr('3:100022:1'), 8, ItemUtil.parseItemStr('0:1:1'), 120, 800, () => {})
