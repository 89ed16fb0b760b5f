/** How to open the popups that show given souls, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { DestinyAttrMan } from './DestinyAttrMan'
import { DestinyLevelUpMan } from './DestinyLevelUpMan'
import { DestinyPrayRwdMan } from './DestinyPrayRwdMan'
import { DestinyRandomAttrMan } from './DestinyRandomAttrMan'
import { DestinyRecordMan } from './DestinyRecordMan'
import { DestinyShopMan } from './DestinyShopMan'
import { DestinyTipsMan } from './DestinyTipsMan'
import { DestinyTuJMan } from './DestinyTuJMan'
import { MingGeChooseMan } from './MingGeChooseMan'
import { MingGePrayMan } from './MingGePrayMan'

const { bag } = GameData.getIns()
/**
 * Looked up at each call, so the game data has to be loaded by then. The samples below need a hero
 * with a soul in slot 1, and in slots 2 and 3 as well.
 */
const wearer = () => bag.hero.list.find(({ mingGeDic }) => mingGeDic[1])!
const worn = (pos: number) => wearer().mingGeDic[pos]

export const DestinyPray = () => MingGePrayMan.getIns().openUI()
export const DestinyPrayRwd = () => DestinyPrayRwdMan.getIns().show(3)
export const DestinyRecord = () => DestinyRecordMan.getIns().openUI()
export const DestinyShop = () => DestinyShopMan.getIns().openUI()
export const DestinyTuJ = () => DestinyTuJMan.getIns().openUI()
/**
 * The slot appears twice, in worn and as the last argument, and both must agree, or the popup gets
 * a soul together with another one's place.
 */
export const DestinyTips = () => DestinyTipsMan.getIns().show(worn(2), 1, wearer().idHex, 2)
export const DestinyTipsSkill = () => DestinyTipsMan.getIns().show(worn(3), 1, wearer().idHex, 3)
export const HeroDestinyOn = () => MingGeChooseMan.getIns().show(2, worn(3), wearer().idHex!, 3)
export const DestinyAttr = () => DestinyAttrMan.getIns().show(wearer())
/**
 * This popup takes the id of the soul, unlike the tips above, which take the soul itself.
 */
export const DestinyLevelUp = () => DestinyLevelUpMan.getIns().show(worn(2)._idHex, wearer().idHex, 2)
export const DestinyLevelUpSkill = () => DestinyLevelUpMan.getIns().show(worn(3)._idHex, wearer().idHex, 3)
/**
 * Differs from DestinyLevelUp in the slot alone, so what it shows rests on how far the soul in
 * slot 1 has been raised.
 */
export const DestinyLevelUpFull = () => DestinyLevelUpMan.getIns().show(worn(1)._idHex, wearer().idHex, 1)
export const DestinyRandomAttr = () => DestinyRandomAttrMan.getIns().show(worn(2), wearer().idHex, 2)
