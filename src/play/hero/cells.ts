/** The classes that layouts name by their paths. */
export { HeroFairyGrid as 'play/hero/fairy/HeroFairyGrid' } from './fairy/HeroFairyGrid'
export { HeroCell as 'play/hero/HeroCell' } from './HeroCell'
export { HeroEquipGrid as 'play/hero/HeroEquipGrid' } from './HeroEquipGrid'
export { HeroObserveCell as 'play/hero/HeroObserveCell' } from './HeroObserveCell'
export { HeroTJCell as 'play/hero/HeroTJCell' } from './HeroTJCell'
export { HeroRuneGrid as 'play/hero/rune/HeroRuneGrid' } from './rune/HeroRuneGrid'
export { HeroAttrCell as 'play/hero/HeroAttrCell' } from './HeroAttrCell'
