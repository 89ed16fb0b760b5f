/*
 * Offers souls for sale in tabs by quality and buys one after a confirmation. The offers of a
 * quality come from the shop table, cut down to those that may be shown for the best star among
 * the player's heroes. `canBuy` goes through the same selection, so an offer that is hidden from
 * the player can't make it true.
 */
import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { HeroMsg, ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { SoulTabsMan } from './SoulTabsMan'

/** What souls are paid with. */
const CURRENCY = 100036
const QUALITIES = [1, 2, 3, 4]

export interface SoulOffer {
  goods: Item
  shopTpl: Row<'MING_GE_SHOP'>
}

/** Sells destiny souls; rare ones only to players with strong heroes. */
export class DestinyShopMan extends SoulTabsMan<'DestinyShop', SoulOffer> {
  static readonly getIns = single(() => new DestinyShopMan('DestinyShop'))
  protected override taps = (): Taps<'DestinyShop'> => ({})

  /** Asks first. What is short is told by the server. */
  buy({ goods, shopTpl }: SoulOffer): void {
    // The question is put together once, before the box opens; the purchase message goes out only
    // from the second callback and carries just the id of the shop row.
    const question = `是否花费${StrUtil.getHtmlByItemStr(shopTpl.price)}购买${StrUtil.getHtmlByItem(goods)}？`
    MsgBoxMan.confirm(
      () => question,
      () => this.sendMsg(HeroMsg.MING_GE_BUY_REQ, { id: shopTpl.id }),
    )
  }

  protected override initUI() {
    super.initUI()
    GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: CURRENCY }, this._ui.boxCost)
  }

  override draw() {
    super.draw()
    this._ui.labCost.text = `${ItemUtil.getNumByType(ItemType.PROP, CURRENCY)}`
  }

  /** Whether the player can pay for any soul on offer. */
  get canBuy(): boolean {
    // Stops at the first offer that can be paid, and is false when no quality has one.
    return QUALITIES.some(quality => this.entriesOf(quality).some(({ shopTpl }) => ItemUtil.checkEnough(shopTpl.price)))
  }

  protected override entriesOf(quality: number): SoulOffer[] {
    const { maxStar } = this.data.bag.hero,
      offers = (TplMan.getTplInfo(TplName.MING_GE_SHOP) ?? []).map(shopTpl => ({ goods: ItemUtil.parseItemStr(shopTpl.goods), shopTpl }))
    return offers
      .filter(({ goods }) => {
        const soul = goods.baseTpl as Row<'MING_GE'> | undefined
        // A missing star condition counts as 0. With `showHeroStar` 9 a soul stays hidden at
        // `maxStar` 8 and appears at 9. Goods without a template have no quality to compare and
        // drop out.
        return soul?.quality === quality && soul.isShow === 1 && (soul.showHeroStar || 0) <= maxStar
      })
      .toSorted((a, b) => a.shopTpl.sort - b.shopTpl.sort)
  }
}
