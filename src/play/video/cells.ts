/** The classes that layouts name by their paths. */
export { VideoCell as 'play/video/VideoCell' } from './VideoCell'
export { VideoChooseCell as 'play/video/VideoChooseCell' } from './VideoChooseCell'
export { VideoHeroIconCell as 'play/video/VideoHeroIconCell' } from './VideoHeroIconCell'
