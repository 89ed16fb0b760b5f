/** The classes that layouts name by their paths. */
export { RaceTowerInfoCell as 'play/towerNew/RaceTowerInfoCell' } from './RaceTowerInfoCell'
export { RaceTowerRoleCell as 'play/towerNew/RaceTowerRoleCell' } from './RaceTowerRoleCell'
