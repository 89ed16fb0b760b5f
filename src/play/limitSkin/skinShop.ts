import type { Label, List, Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import type { Act, Packs } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { SkinGoods } from '../../protocol/tables/skinGoods'
import { run } from '../activity/run'
import { HeroUtil } from '../hero/HeroUtil'
import { priceOf } from '../offer/OfferMan'
import { findRow, rowsOf } from '../offer/rows'
import { DecorateStore } from '../personal/DecorateStore'

type Goods = Row<'LIMIT_SKIN_SHOP_ITEMS'>

/** Reads the record of the skins' shops, which take turns: nothing while it is that of the other one. */
export const skinShop = (shop: number) => (body: Act & Packs) => {
  const record = run('LIMIT_SKIN_SHOP_BASE')(body)
  return record?.tpl.shop === shop ? record : undefined
}

/** The skins of a shop, each with its price. */
export const skinsOf = (shop: number): Goods[] => goodsOf(shop, SkinGoods.SKIN)
/** All skins of a shop for one price. */
export const bundleOf = (shop: number): Goods | undefined => goodsOf(shop, SkinGoods.ALL)[0]
const goodsOf = (shop: number, type: number) => rowsOf('LIMIT_SKIN_SHOP_ITEMS').filter(row => row.shop === shop && row.type === type)

export const isOwned = ({ skinId }: Goods): boolean => DecorateStore.isGotSkinForever(skinId)

/** Where a shop shows a skin. */
interface Parts {
  name: Label
  attrs: List<Attr>
  rewards: List<Item>
  buy: Sprite
  price: Label
}

/** Shows what a skin adds and brings, and its price, unless the player has it for ever. */
export function showSkin(goods: Goods, { name, attrs, rewards, buy, price }: Parts): void {
  const skin = findRow('SKIN', goods.skinId)
  name.text = skin?.name ?? ''
  attrs.array = AttrType.splitStr2Arr(skin?.attr)
  rewards.array = ItemUtil.splitStr2Arr(goods.rwd)
  buy.disabled = isOwned(goods)
  price.text = isOwned(goods) ? '已拥有' : priceOf(goods)
}

/** The strongest hero who can wear a skin. */
export function wearerOf({ skinId }: Goods): HeroData | undefined {
  const protoId = findRow('SKIN', skinId)?.heroProtoId,
    [best] = GameData.getIns()
      .bag.hero.list.filter(({ baseTpl }) => baseTpl.protoId === protoId)
      .sort((a, b) => HeroUtil.getCP(b) - HeroUtil.getCP(a))
  return best
}

/** The picture of a skin on its card. */
export function cardOf({ skinId }: Goods): string {
  const looks = TplMan.getTplInfo(TplName.SKIN_WEAR, findRow('SKIN', skinId)?.heroProtoId ?? 0),
    look = looks?.find(({ heroSkinId }) => heroSkinId === skinId)
  return look ? `common/${look.cardPortrait}.png` : ''
}
