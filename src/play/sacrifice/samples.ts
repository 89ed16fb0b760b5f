/** How to open the pages and popups of the sacrifice, by their names. */
import { GameData } from '../../frame/GameData'
import { type Sprite, stage } from '../../engine'
import { Managers } from '../Managers'
import { Heroback1 as Heroback1Man } from './Heroback1'
import { Heroback2 as Heroback2Man } from './Heroback2'
import { SacrificeFrag as SacrificeFragMan } from './SacrificeFrag'
import { SacrificeHero as SacrificeHeroMan } from './SacrificeHero'

const { bag } = GameData.getIns()
/**
 * Presses and releases at the middle of the node, in stage coordinates: for one of 80 by 40 that
 * is its own point 40, 20.
 */
function tap(node: Sprite) {
  const { x, y } = node.localToStage(node.width / 2, node.height / 2)
  stage.input.press(x, y)
  stage.input.release(x, y)
}
export const Sacrifice = () => Managers.sacrificeMan.openByType(1)
export const SacrificeFrags = () => Managers.sacrificeMan.openByType(2)
export const SacrificeMerge = () => Managers.sacrificeMan.openByType(0)
/**
 * Each tap needs what the one before opened: the button brings up the picker, its first cell
 * chooses a hero, and confirming puts that hero on the page.
 */
export const SacrificeBack = () => {
  Managers.sacrificeMan.openByType(3)
  tap(Managers.sacrificeMan.uiView.btn3AddHero)
  tap(Heroback2Man.getIns().uiView.list0Hero.getCell(0)!)
  tap(Heroback2Man.getIns().uiView.btnSure)
}
export const SacrificeBackEmpty = () => Managers.sacrificeMan.openByType(3)
/**
 * Needs at least six heroes in the bag, the next sample seven.
 */
export const Heroback1 = () => Heroback1Man.getIns().show(bag.hero.list[5].idHex!)
export const Heroback2 = () => Heroback2Man.getIns().show(bag.hero.list[6].idHex!, 8)
/**
 * Takes the heroes at index 5 to 8, four at most, keyed by their ids.
 */
export const SacrificeHero = () =>
  SacrificeHeroMan.getIns().show(Object.fromEntries(bag.hero.list.slice(5, 9).map(hero => [hero.idHex!, hero])))
export const SacrificeFrag = () => SacrificeFragMan.getIns().show(bag.fragment.list[0].tid, 12)
