/** The classes that layouts name by their paths. */
export { BagCell as 'play/bag/BagEquipCell' } from './BagCell'
export { BagCell as 'play/bag/BagFairyCell' } from './BagCell'
export { BagCell as 'play/bag/BagFragCell' } from './BagCell'
export { BagCell as 'play/bag/BagMingGeCell' } from './BagCell'
export { BagCell as 'play/bag/BagPropCell' } from './BagCell'
export { BagCell as 'play/bag/BagRuneCell' } from './BagCell'
export { BagFairyFargCell as 'play/bag/BagFairyFargCell' } from './BagFairyFargCell'
