/** How to open the pages and popups of the sacrifice, by their names. */
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { SacrificeFrag as SacrificeFragMan } from './SacrificeFrag'
import { SacrificeHero as SacrificeHeroMan } from './SacrificeHero'

const { bag } = GameData.getIns()
export const Sacrifice = () => Managers.sacrificeMan.openByType(1)
export const SacrificeFrags = () => Managers.sacrificeMan.openByType(2)
export const SacrificeMerge = () => Managers.sacrificeMan.openByType(0)
export const SacrificeHero = () =>
  SacrificeHeroMan.getIns().show(Object.fromEntries(bag.hero.list.slice(5, 9).map(hero => [hero.idHex!, hero])))
export const SacrificeFrag = () => SacrificeFragMan.getIns().show(bag.fragment.list[0].tid, 12)
