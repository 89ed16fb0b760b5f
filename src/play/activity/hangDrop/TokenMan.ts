import type { Label, List, Sprite } from '../../../engine'
import type { ScreenName, Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Item } from '../../../frame/util/TplQuery'
import { type Act, type Asks, ItemType, type Packs } from '../../../protocol'
import type { TableOf } from '../../../protocol/tables'
import type { TokenRow } from '../../../protocol/tables/offer'
import { GridFactory } from '../../common/grid/GridFactory'
import { OfferMan } from '../../offer/OfferMan'
import { findRow, rowsOf } from '../../offer/rows'
import { RedDotMan } from '../../redDot/RedDotMan'
import type { TokenGoods } from './TokenCell'

/** What is sold for tokens, and how it is asked for. */
interface TokenTrade {
  table: TableOf<TokenRow>
  buy: Asks<{ tid: number; num: number }>
  /** The red dot on the way to the shop: something dear can be had. */
  dot: number
}

/** The base of pages about the token that idle fights drop during an event, with the way to a shop that takes it. */
export abstract class TokenMan<S extends ScreenName, R extends Act & Packs> extends OfferMan<S, R> {
  /** Of the dear goods that can still be bought. */
  private lowestPrice = Infinity
  protected abstract readonly trade: TokenTrade
  protected abstract readonly shop: { getIns(): { openUI(): void } }
  /** The prop that the token is. */
  protected abstract get tokenId(): number
  /** How many of it there are. */
  abstract get owned(): number
  /** What the shop has, an example. */
  protected abstract get examples(): string

  get token(): Item {
    return { type: ItemType.PROP, tid: this.tokenId }
  }

  /** In the server's order. */
  get goods(): TokenGoods[] {
    if (!this.srvData) return []
    const { token, owned, trade } = this
    return this.srvData.items.flatMap(({ tid, purchaseNum }) => {
      const tpl = findRow(trade.table, tid)
      return tpl ? { tpl, purchaseNum, token, owned, buy: (num: number) => this.sendAlone(trade.buy, { tid, num }) } : []
    })
  }

  protected get dearGoods(): string {
    return rowsOf(this.trade.table)
      .filter(({ highValue }) => highValue)
      .map(({ item }) => item)
      .join('#')
  }

  protected override get ready(): boolean {
    return this.owned >= this.lowestPrice
  }

  protected override receive(srvData?: R) {
    super.receive(srvData)
    const dear = this.goods.filter(({ tpl, purchaseNum }) => tpl.highValue && purchaseNum < tpl.limit)
    this.lowestPrice = Math.min(...dear.map(({ tpl }) => tpl.costNum))
  }

  protected override initUI() {
    RedDotMan.regDot(this.trade.dot, this.fields.dotGo)
  }

  protected override taps(): Taps<S> {
    return { btnGo: () => this.shop.getIns().openUI() } as unknown as Taps<S>
  }

  override draw() {
    const { boxDrop, labNum, listRwd } = this.fields
    GridFactory.addWealthGridByInfo(this.token, boxDrop)
    labNum.text = this.owned
    listRwd.array = ItemUtil.splitStr2Arr(this.examples)
  }

  private get fields() {
    return this._ui as unknown as { boxDrop: Sprite; labNum: Label; listRwd: List<Item>; dotGo: Sprite }
  }
}
