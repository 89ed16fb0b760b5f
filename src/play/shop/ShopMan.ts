import type { Goods } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { LaterMan } from '../LaterMan'

/** Something on offer, with its row where a screen has attached it. */
export type OfferedGoods = Goods & { tpl?: Row<'SHOPGOODS'> }

/** The shops. */
export class ShopMan extends LaterMan {
  /**
   * Opens on a shop; a negative number keeps the tab that was shown last.
   * @param tab1 the shop within the points shop
   * @param layer 1 to open above full screens
   */
  override openTabUi(_tab0 = 0, _tab1 = 0, _layer = 0): void {
    this.openUI()
  }

  /** Whether the player may buy this now; if not, the screen says why. */
  canShowDetail(_goods: OfferedGoods): boolean {
    return false
  }

  /** Asks how many the player wants of something, if he may have it. */
  onShopClick(_goods: OfferedGoods): void {
    this.openUI()
  }

  /** @param refreshType 0 only asks for the data, 1 takes a free refresh, 2 pays for one */
  refreshShopDataById(_mallId: number, _refreshType: 0 | 1 | 2, _errorType: 0 | 1 = 0): void {}

  /** The shop on show. */
  getNowShopId(): number {
    return 0
  }
}
