/*
 * Ready calls without parameters that open the buying dialog on fixed items, and the shop at a
 * given tab.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { Managers } from '../Managers'
import { ExchangeBuyMan } from './ExchangeBuyMan'

export const ShopBuy = () =>
  ExchangeBuyMan.getIns().showBuyDetail(ItemUtil.parseItemStr('3:100022:1'), 8, ItemUtil.parseItemStr('0:1:1'), 120, 800, () => {})
export const ShopRefreshed = () => Managers.shopMan.openTabUi(1)
export const ShopPoints = () => Managers.shopMan.openTabUi(2, 1)
