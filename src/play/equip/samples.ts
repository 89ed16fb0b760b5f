/** How to open the popups about a piece of equipment, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { BagZBchushouMan } from './BagZBchushouMan'
import { BagZBplchushouMan } from './BagZBplchushouMan'
import { EquipDetailMan } from './EquipDetailMan'
import { EquipMarkMan } from './EquipMarkMan'
import { EquipRecastMan } from './EquipRecastMan'
import { EquipRefineMan } from './EquipRefineMan'
import { EquipRefineResultMan } from './EquipRefineResultMan'
import { EquipSellMan } from './EquipSellMan'

const { bag } = GameData.getIns()
/**
 * These are functions so that the bag is searched when a sample is opened, not when the module
 * loads. The bag must hold a match for each: a suit piece that can be appraised, an appraised one
 * without a mark, and a marked one, of which the last is taken.
 */
const plain = () => bag.equip.list.find(({ baseTpl }) => baseTpl.refineId && baseTpl.suitType)!,
  refined = () => bag.equip.list.find(({ baseTpl, campMark }) => baseTpl.isRefine && !campMark)!,
  marked = () => bag.equip.list.findLast(({ campMark }) => campMark)!

export const BagZBchushou = () => BagZBchushouMan.getIns().show(bag.equip.list)
export const BagZBplchushou = () => BagZBplchushouMan.getIns().show()
/**
 * Place 0 brings up the buttons for a piece in the bag.
 */
export const EquipDetail = () => EquipDetailMan.getIns().show(marked(), 0)
export const EquipMark = () => EquipMarkMan.getIns().show(refined())
export const EquipRecast = () => EquipRecastMan.getIns().show(marked())
export const EquipRefine = () => EquipRefineMan.getIns().show({ equip: plain(), from: 0 })
/**
 * Five pieces take two rows, four in the first, and the marked one moves from second place to the
 * front.
 */
export const EquipRefineResult = () => EquipRefineResultMan.getIns().show([refined(), marked(), refined(), refined(), refined()], 0)
export const EquipSell = () => EquipSellMan.getIns().show(plain())
