/** The classes that layouts name by their paths. */
export { RankIndexCell as 'play/rank/RankIndexCell' } from './RankIndexCell'
export { RankTopCell as 'play/rank/RankTopCell' } from './RankTopCell'
