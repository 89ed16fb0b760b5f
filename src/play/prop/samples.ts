/** How to open the popups that show something given, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { ItemType } from '../../protocol'
import { Managers } from '../Managers'
import { BagFragMergeMan } from './BagFragMergeMan'
import { BagITuseMan } from './BagITuseMan'
import { BagPropTipsMan } from './BagPropTipsMan'
import { BagPropUseMan } from './BagPropUseMan'
import { FragTipMan } from './FragTipMan'
import { OptionalGiftMan } from './OptionalGiftMan'
import { PropGetInfoMan } from './PropGetInfoMan'
import { PropSellMan } from './PropSellMan'

/**
 * The bag is looked up once, as the module loads, while its items and fragments are read anew at
 * each call.
 */
const { bag } = GameData.getIns()
/**
 * The `!` checks nothing at run time: a tid without an item passes the lookup's result on to the
 * popup.
 */
const prop = (tid: number) => bag.prop.getTidItem(tid)!

export const BagRune = () => Managers.bagMan.openByType(ItemType.RUNE)
export const BagFairy = () => Managers.bagMan.openByType(ItemType.FAIRY)
/**
 * Needs at least one fragment in the bag, since reading `tid` from the first entry of an empty
 * list throws.
 */
export const BagFragMerge = () => BagFragMergeMan.getIns().show(bag.fragment.list[0].tid)
export const BagITuse = () => BagITuseMan.getIns().show(prop(100043))
/**
 * The spread makes a new object, so the made-up expiry time stays off the bag's own item.
 */
export const BagPropTips = () => BagPropTipsMan.getIns().show({ ...prop(100041), expireTime: GameData.getIns().serverTime + 3e8 })
export const BagPropUse = () => BagPropUseMan.getIns().show(100025)
export const FragTip = () => FragTipMan.getIns().show(bag.fragment.list[0])
export const OptionalGift = () => OptionalGiftMan.getIns().show(prop(100046))
export const PropGetInfo = () => PropGetInfoMan.getIns().showGetInfoDetail(100022, ItemType.PROP)
export const PropSell = () => PropSellMan.getIns().show(prop(100041))
