/** The classes that layouts name by their paths. */
export { QuestCell as 'play/adventure/AdvTGRwdCell' } from '../common/QuestCell'
export { AdvDropBarCell as 'play/adventure/AdvDropBarCell' } from './AdvDropBarCell'
export { AdvDropCell as 'play/adventure/AdvDropCell' } from './AdvDropCell'
export { AdventureZxgiftCell as 'play/adventure/AdventureZxgiftCell' } from './AdventureZxgiftCell'
