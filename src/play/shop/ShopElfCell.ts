/*
 * Fills a card from the table row of its goods and, on a tap of its button, asks the player before
 * the purchase goes to the merchant's screen. The button is hooked up once in built, so its
 * handler reads whatever goods the cell holds at the time of the tap.
 */
import type { TapEvent } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Goods } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { isSoldOut, rowOf } from './ShopCell'

/** Between a price and the picture of its currency. */
const GAP = 7

/** Something that the wandering merchant has on his shelf. */
export class ShopElfCell extends BaseCell<Goods> {
  override built(): void {
    this.part('btnBuy')!.on('click', this, (event: TapEvent) => {
      event.stop()
      this.buy()
    })
  }

  protected override fill(goods: Goods): void {
    const { propStr, moneyType, discount, valueTag } = rowOf(goods),
      price = ItemUtil.parseItemStr(moneyType),
      isGone = isSoldOut(goods),
      isCheap = !!discount && discount !== 10
    // A discount of 0, a missing one and 10 show no badge; 8 would show discount_8.png.
    this.set('discount', { visible: isCheap, skin: isCheap ? `img/ShopElf/discount_${discount}.png` : '' })
    this.set('valueTag', { visible: valueTag === 1 })
    this.set('sellout', { visible: isGone })
    GridFactory.addItemGrid(ItemUtil.parseItemStr(propStr), this.part('propIcon')!).gray = isGone
    this.set('btnBuy', { gray: isGone })
    this.set('cellMoneyNum', { text: StrUtil.num2Str(price.num) })
    GridFactory.addWealthGridByInfo(price, this.part('cellMoneyIcon')!).mouseEnabled = false
    // Comes last because the width of the number, whose text was set above, enters into the
    // placing.
    this.centrePrice()
  }

  private centrePrice() {
    const [button, icon, num] = ['btnBuy', 'cellMoneyIcon', 'cellMoneyNum'].map(name => this.part(name)!)
    // Icon, gap and number are centred as one: in a button 200 wide, an icon of 40 and a number of
    // 53 take 100 with the gap, so the icon starts at 50 and the number at 97.
    icon.x = (button.width - icon.width - GAP - num.width) / 2
    num.x = icon.x + icon.width + GAP
  }

  private buy() {
    // Noted before the question is put: a refresh may give this cell other goods while the player
    // decides, and the purchase must still mean the ones he tapped.
    const { _idHex } = this.dataSource
    if (isSoldOut(this.dataSource)) return Managers.noticeMan.showNotice('已经卖完了')
    const { baseTpl } = ItemUtil.parseItemStr(rowOf(this.dataSource).propStr),
      isThere = () => this.dataSource._idHex === _idHex && !isSoldOut(this.dataSource)
    // The text is a function, so it can be asked again; it yields false once the cell holds other
    // goods or these are sold out.
    MsgBoxMan.confirm(
      () => isThere() && `是否购买${baseTpl.name}？`,
      () => Managers.shopElfMan.buy(_idHex),
      '',
      () => _idHex,
    )
  }
}
