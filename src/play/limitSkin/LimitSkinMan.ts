/*
 * Sells the two skins of one shop, singly or as a bundle, and leads from an owned skin to a hero
 * who can wear it. Drawing and taps both look the goods up by the same shop number and position,
 * so the first skin must stay with the first set of widgets and the second with the other.
 */
import type { Taps } from '../../frame/BaseMan'
import { LimitSkinMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { priceOf } from '../offer/OfferMan'
import { DotId } from '../redDot/DotId'
import { LihuiMan } from '../skinWear/LihuiMan'
import { bundleOf, cardOf, isOwned, showSkin, skinShop, skinsOf, wearerOf } from './skinShop'

const SHOP = 1

/** Two skins, alone or together. */
export class LimitSkinMan extends event('skinshop', {
  funcId: FuncId.SKIN_MALL,
  dots: [DotId.SKIN_SHOP],
  button: TopBtnId.SKIN_SHOP,
  popup: true,
  data: LimitSkinMsg.DATA_REC,
  read: skinShop(SHOP),
}) {
  override draw() {
    const { _ui: ui } = this,
      skins = skinsOf(SHOP),
      bundle = bundleOf(SHOP)!,
      all = skins.reduce((sum, { price }) => sum + price, 0)
    showSkin(skins[0], { name: ui.nameTxt1, attrs: ui.listProperty1, rewards: ui.listRwd1, buy: ui.buyOne, price: ui.buyOnePriceTxt })
    showSkin(skins[1], { name: ui.nameTxt2, attrs: ui.listProperty2, rewards: ui.listRwd2, buy: ui.buyTwo, price: ui.buyTwoPriceTxt })
    // The link shows only for an owned skin that some hero in the bag can wear; its tap relies on
    // that when it asserts that there is a wearer.
    for (const [i, link] of [ui.goTuy0, ui.goTuy1].entries()) link.visible = isOwned(skins[i]) && !!wearerOf(skins[i])
    ui.imgSkin1.skin = cardOf(skins[0])
    ui.imgSkin2.skin = cardOf(skins[1])
    ui.totalPriceTxt.text = priceOf(bundle)
    // Tenths of the full price, rounded down to one decimal: a bundle at 68 against 100 for both
    // skins gives floor(68) / 10, so 6.8折.
    ui.discountTxt.text = `${Math.floor((bundle.price * 100) / all) / 10}折`
    ui.allBuy.disabled = skins.some(isOwned)
  }

  protected override taps(): Taps<'skinshop'> {
    const order = (i: number) => () => Managers.payMan.payOrderReq(skinsOf(SHOP)[i].payItemId),
      wear = (i: number) => () => LihuiMan.getIns().show(wearerOf(skinsOf(SHOP)[i])!)
    return {
      buyOne: order(0),
      buyTwo: order(1),
      allBuy: () => Managers.payMan.payOrderReq(bundleOf(SHOP)!.payItemId),
      goTuy0: wear(0),
      goTuy1: wear(1),
      btnBag: () => Managers.limitSkinBagMan.openUI(),
    }
  }

  protected override get ready(): boolean {
    return false
  }
}
