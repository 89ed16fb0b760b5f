/*
 * Draws one thing that tokens buy and starts its purchase. The card reads all it needs from its
 * `TokenGoods`, including the function that sends the order, so it does not know which event it
 * belongs to. A tap leads to the dialog that asks how many.
 */
import type { HtmlText } from '../../../engine'
import { ColorDef } from '../../../frame/def/ColorDef'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import type { Item } from '../../../frame/util/TplQuery'
import type { TokenRow } from '../../../protocol/tables/offer'
import { papers } from '../../../ui/pieces'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'
import { ExchangeBuyMan } from '../../shop/ExchangeBuyMan'

/** Something that tokens buy. */
export interface TokenGoods {
  tpl: TokenRow
  purchaseNum: number
  token: Item
  /** So many tokens the player has. */
  owned: number
  buy(num: number): unknown
}

/** A card `offer` of a shop that takes tokens, with a mark on what is dear. */
export class TokenCell extends BaseCell<TokenGoods> {
  override built(): void {
    this.part('btnBuy')!.on('click', this, this.choose)
  }

  protected override fill({ tpl, purchaseNum, token }: TokenGoods): void {
    const { item: text, costNum, limit, highValue } = tpl,
      item = ItemUtil.parseItemStr(text),
      isOver = purchaseNum >= limit
    // Sold out things stay in the list: the icon and the button turn gray, the paper changes and
    // the mark `sellout` appears.
    GridFactory.addItemGrid(item, this.part('propIcon')!).gray = isOver
    GridFactory.addWealthGridByInfo(token, this.part('cellMoneyIcon')!).mouseEnabled = false
    this.part<HtmlText>('propInfo')!.innerHTML = `限购${StrUtil.getHtmlByColor(`${purchaseNum}/${limit}`, ColorDef.TIP_GREEN)}个`
    this.set('paper', { skin: papers[isOver ? 2 : 0] })
    this.set('propName', { text: item.baseTpl.name })
    this.set('cellMoneyNum', { text: `${costNum}` })
    this.set('btnBuy', { gray: isOver })
    this.set('sellout', { visible: isOver })
    this.set('discount', { visible: false })
    this.set('imgHigh', { visible: !!highValue })
  }

  private choose() {
    // `buy` is taken off its object here, so it must work without `this`; the arrow function made
    // in `TokenMan.goods` does.
    const { tpl, purchaseNum, token, owned, buy } = this.dataSource,
      left = tpl.limit - purchaseNum
    // The button is only gray when nothing is left, and a tap still arrives, so it is answered
    // with a notice. With 11 of 20 bought, the dialog gets 9 as the most that may be ordered.
    if (left <= 0) Managers.noticeMan.showNotice('已经卖完了')
    else ExchangeBuyMan.getIns().showBuyDetail(ItemUtil.parseItemStr(tpl.item), left, token, tpl.costNum, owned, buy)
  }
}
