/** The classes that layouts name by their paths. */
export { ChestCell as 'play/arena/ArenaBoxCell' } from '../common/ChestCell'
export { TierCell as 'play/arena/ArenaPrizeCell' } from '../trial/TierCell'
export { ArenaFighterCell as 'play/arena/ArenaFighterCell' } from './ArenaFighterCell'
export { ArenaRankCell as 'play/arena/ArenaRankCell' } from './ArenaRankCell'
export { ArenaRecordCell as 'play/arena/ArenaRecordCell' } from './ArenaRecordCell'
