/** The classes that layouts name by their paths. */
export { FormationCell as 'play/position/FormationCell' } from './FormationCell'
export { PositionCampCell as 'play/position/PositionCampCell' } from './PositionCampCell'
export { PositionCell as 'play/position/PositionCell' } from './PositionCell'
