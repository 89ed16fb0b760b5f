/** The classes that layouts name by their paths. */
export { QuestCell as 'play/tower/TowerTGRwdCell' } from '../common/QuestCell'
export { RecordCell as 'play/tower/TowerVideoCell' } from '../video/RecordCell'
export { TowerCell as 'play/tower/TowerCell' } from './TowerCell'
export { TowerCell1 as 'play/tower/TowerCell1' } from './TowerCell1'
export { TowerRankCell as 'play/tower/TowerRankCell' } from './TowerRankCell'
export { TowerRwdCell as 'play/tower/TowerRwdCell' } from './TowerRwdCell'
