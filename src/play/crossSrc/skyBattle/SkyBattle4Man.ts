/*
 * Shows one tab of the shop in a popup, beside the ladder score that the player owns. The shop
 * tables are decoded when the view is set up, since draw looks its tab up by a fixed place among
 * the tabs. A click on goods is handed to the shop manager.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { WealthType } from '../../../frame/util/WealthType'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { rowOf } from '../../shop/ShopCell'
import { ShopStore } from '../../shop/ShopStore'
import { Managers } from '../../Managers'

/** What the ladder's score buys. */
export class SkyBattle4Man extends PopupMan<'SkyBattle4'> {
  static readonly getIns = single(() => new SkyBattle4Man('SkyBattle4'))
  /** The place of its shop among all. */
  private readonly SHOPINDEX = 9

  protected override taps(): Taps<'SkyBattle4'> {
    return {}
  }

  protected override initUI() {
    ShopStore.decodeTpl()
    this._ui.propList.clickHandler = goods => Managers.shopMan.onShopClick(goods)
  }

  override draw() {
    const { moneyBox1, propList, noAnythingBox } = this._ui,
      mall = ShopStore.getShowData(ShopStore.allShopTabData[this.SHOPINDEX].id)
    moneyBox1.dataSource = MoneyCellData.getWealthTypeData(WealthType.LADDER_SCORE, this.data.master.wallet.ladderScore)
    // Sorted as a copy, so the shop's own list keeps its order.
    if (mall) propList.array = [...mall.itemList].sort((a, b) => rowOf(a).power - rowOf(b).power)
    noAnythingBox.visible = !!mall && !mall.itemList.length
  }
}
