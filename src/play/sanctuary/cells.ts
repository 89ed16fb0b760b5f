/** The classes that layouts name by their paths. */
export { StageCell as 'play/sanctuary/SanctuaryHeroCell' } from '../common/StageCell'
export { RecordCell as 'play/sanctuary/SanctuaryVideoCell' } from '../video/RecordCell'
