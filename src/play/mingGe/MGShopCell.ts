/*
 * Shows a soul on offer with its price and hands a tap on the button to the shop, which asks
 * before buying.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { DestinyShopMan, type SoulOffer } from './DestinyShopMan'

/** A soul for sale. */
export class MGShopCell extends BaseCell<SoulOffer> {
  override built(): void {
    // The offer is read at the tap, so the button buys what the cell shows at that moment.
    this.part('btnBuy')!.on('click', this, () => DestinyShopMan.getIns().buy(this.dataSource))
  }

  protected override fill({ goods, shopTpl }: SoulOffer): void {
    const price = ItemUtil.parseItemStr(shopTpl.price)
    GridFactory.addItemGrid(goods, this.part('boxCtn')!)
    GridFactory.addWealthGridByInfo(price, this.part('boxCost')!)
    this.set('labName', { text: goods.baseTpl?.name ?? '' })
    this.set('labCost', { text: `${price.num}` })
  }
}
