/** The classes that layouts name by their paths. */
export { DailyFBCell as 'play/dailyFB/DailyFBCell' } from './DailyFBCell'
