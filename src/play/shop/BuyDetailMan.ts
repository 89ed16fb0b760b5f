import { LaterMan } from '../LaterMan'
import type { OfferedGoods } from './ShopMan'

/** Asks how many of some goods the player wants. */
export class BuyDetailMan extends LaterMan {
  private static popup?: BuyDetailMan

  static override getIns(): BuyDetailMan {
    return (BuyDetailMan.popup ??= new BuyDetailMan())
  }

  showBuyDetail(_goods: OfferedGoods): void {
    this.openUI()
  }
}
