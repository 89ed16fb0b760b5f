/** The classes that layouts name by their paths. */
export { MGChapterCell as 'play/mingGe/MGChapterCell' } from './MGChapterCell'
export { ChestCell as 'play/mingGe/MGFBChestCell' } from '../common/ChestCell'
export { MGMissionCell as 'play/mingGe/MGMissionCell' } from './MGMissionCell'
export { MingGeFBRankCell as 'play/mingGe/MingGeFBRankCell' } from './MingGeFBRankCell'
