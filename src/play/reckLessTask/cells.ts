/** The classes that layouts name by their paths. */
export { StageCell as 'play/reckLessTask/ReckLessTaskHeroCell' } from '../common/StageCell'
export { RecordCell as 'play/reckLessTask/ReckLessVideoCell' } from '../video/RecordCell'
export { ReckLessTaskGridCell as 'play/reckLessTask/ReckLessTaskGridCell' } from './ReckLessTaskGridCell'
