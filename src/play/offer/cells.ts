export { DayCell as 'play/offer/DayCell' } from './DayCell'
