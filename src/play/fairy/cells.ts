/** The classes that layouts name by their paths. */
export { FairyStarCell as 'play/fairy/FairyStarCell' } from './FairyStarCell'
