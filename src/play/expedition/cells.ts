/** The classes that layouts name by their paths. */
export { AidMeCell as 'play/expedition/ExpeditionAidMeCell', MyAidCell as 'play/expedition/ExpeditionMyAidCell' } from '../trial/AidCell'
export { ExpeditionEnemyCell as 'play/expedition/ExpeditionEnemyCell' } from './ExpeditionEnemyCell'
export { ExpeditionVideoProfileCell as 'play/expedition/ExpeditionVideoProfileCell' } from './ExpeditionVideoProfileCell'
export { GuestCell as 'play/expedition/ExpeditionPositionCell' } from '../trial/GuestCell'
