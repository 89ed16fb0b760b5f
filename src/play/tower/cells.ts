/** The classes that layouts name by their paths. */
export { QuestCell as 'play/tower/TowerTGRwdCell' } from '../common/QuestCell'
export { TowerRankCell as 'play/tower/TowerRankCell' } from './TowerRankCell'
export { TowerRwdCell as 'play/tower/TowerRwdCell' } from './TowerRwdCell'
