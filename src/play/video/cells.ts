/** The classes that layouts name by their paths. */
export { VideoCell as 'play/video/VideoCell' } from './VideoCell'
export { ChoiceCell as 'play/video/VideoChooseCell' } from '../common/ChoiceCell'
export { VideoHeroIconCell as 'play/video/VideoHeroIconCell' } from './VideoHeroIconCell'
