/** The classes that layouts name by their paths. */
export { ExpeditionEnemyCell as 'play/expedition/ExpeditionEnemyCell' } from './ExpeditionEnemyCell'
export { ExpeditionVideoProfileCell as 'play/expedition/ExpeditionVideoProfileCell' } from './ExpeditionVideoProfileCell'
export { GuestCell as 'play/expedition/ExpeditionPositionCell' } from '../trial/GuestCell'
