/** How to open the popups that show a given fairy, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { HeroFairyOnMan } from '../hero/fairy/HeroFairyOnMan'
import { FairyCostume1Man } from './FairyCostume1Man'
import { FairyCostume2Man } from './FairyCostume2Man'
import { FairyCostumeMan } from './FairyCostumeMan'
import { FairyDetailMan } from './FairyDetailMan'
import { FairyFragTipMan } from './FairyFragTipMan'

/**
 * Read as soon as the module loads, whereas the heroes and fairies below are looked up at each
 * call and so follow changes in the bag.
 */
const { bag } = GameData.getIns()
/** Who wears two fairies, one of them his own. */
const wearer = () => bag.hero.list.find(({ fairyDic }) => fairyDic[2])!
/**
 * A fairy above star 3, for the popups that work on the bag.
 */
const precious = () => bag.fairy.list.find(({ baseTpl }) => baseTpl.level > 3)!

export const FairyDetail = () => FairyDetailMan.getIns().show(wearer().fairyDic[2], 1, wearer(), 2)
/**
 * Without hero and slot, as for anything that nobody wears.
 */
export const FairyDetailBag = () => FairyDetailMan.getIns().show(precious(), 0)
export const FairyFragTip = () => FairyFragTipMan.getIns().show(bag.fairyFrag.list.find(({ baseTpl }) => baseTpl.type === 2)!, 0)
export const HeroFairyOn = () => HeroFairyOnMan.getIns().show(2, wearer().idHex!)
export const FairyCostume = () => FairyCostumeMan.getIns().show(wearer().fairyDic[2]._idHex, wearer().idHex, 2)
/**
 * Slot 1 must be filled as well, though `wearer` checks only slot 2; with an empty one, reading
 * `_idHex` would throw.
 */
export const FairyCostumeTop = () => FairyCostumeMan.getIns().show(wearer().fairyDic[1]._idHex, wearer().idHex, 1)
export const FairyCostume1 = () => FairyCostume1Man.getIns().show(bag.fairyFrag.list[0])
export const FairyCostume2 = () => FairyCostume2Man.getIns().show(precious())
