/** The classes that layouts name by their paths. */
export { DayCell as 'play/offer/DayCell' } from './DayCell'
export { PackCell as 'play/offer/PackCell' } from './PackCell'
