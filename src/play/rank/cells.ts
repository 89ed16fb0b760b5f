/** The classes that layouts name by their paths. */
export { RankKFCPCell as 'play/rank/cp/RankKFCPCell' } from './cp/RankKFCPCell'
export { RankKFGuildCell as 'play/rank/guild/RankKFGuildCell' } from './guild/RankKFGuildCell'
export { RankCell as 'play/rank/arena/RankArenaCell' } from './RankCell'
export { RankCell as 'play/rank/cp/RankCPCell' } from './RankCell'
export { RankCell as 'play/rank/plot/RankPlotCell' } from './RankCell'
export { RankIndexCell as 'play/rank/RankIndexCell' } from './RankIndexCell'
export { RankTopCell as 'play/rank/RankTopCell' } from './RankTopCell'
export { RankKFTianTiCell as 'play/rank/tianTi/RankKFTianTiCell' } from './tianTi/RankKFTianTiCell'
