/** How to open the popups of the forge, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { ForgeFairyRecordMan } from './ForgeFairyRecordMan'
import { ForgeRecordMan } from './ForgeRecordMan'
import { ForgeRuneChoseMan } from './ForgeRuneChoseMan'
import { ForgeRunePointMan } from './ForgeRunePointMan'
import { ForgeRuneTipMan } from './ForgeRuneTipMan'
import { ForgeSynthesisMan } from './ForgeSynthesisMan'
import { JLDZMaterialMan } from './JLDZMaterialMan'

/**
 * The bag is taken once when the module loads, but its lists are read only when a sample is
 * called, so they hold what the player owns then.
 */
const { bag } = GameData.getIns()

export const Forge = () => Managers.forgeMan.openUI()
export const ForgeFairy = () => Managers.forgeMan.openTabUi(3)
export const ForgeFairyRecord = () => ForgeFairyRecordMan.getIns().openUI()
export const ForgeRecord = () => ForgeRecordMan.getIns().openUI()
export const ForgeRefine = () => Managers.forgeMan.openTabUi(2)
export const ForgeRune = () => Managers.forgeMan.openTabUi(1)
export const ForgeRuneChose = () => ForgeRuneChoseMan.getIns().openList()
export const ForgeRunePoint = () => ForgeRunePointMan.getIns().openUI()
/**
 * Shows the rune with the most skills. toSorted works on a copy, so the bag keeps its own order;
 * at least one rune must be there.
 */
export const ForgeRuneTip = () =>
  ForgeRuneTipMan.getIns().show(bag.rune.list.toSorted((a, b) => b.skillIds.length - a.skillIds.length)[0], false)
export const ForgeSynthesis = () => ForgeSynthesisMan.getIns().openOneKey(1)
/**
 * Offers the first nine pieces or fewer, and names the second by its id, so the bag needs at least
 * two.
 */
export const JLDZMaterial = () => JLDZMaterialMan.getIns().show(bag.equip.list.slice(0, 9), bag.equip.list[1]._idHex, () => {})
