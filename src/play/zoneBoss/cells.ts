/** The classes that layouts name by their paths. */
export { ZoneBossIconCell as 'play/zoneBoss/view/ZoneBossIconCell' } from './view/ZoneBossIconCell'
export { ZoneBossRankCell as 'play/zoneBoss/view/ZoneBossRankCell' } from './view/ZoneBossRankCell'
