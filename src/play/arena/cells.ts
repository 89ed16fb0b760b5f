/** The classes that layouts name by their paths. */
export { TierCell as 'play/arena/ArenaPrizeCell' } from '../trial/TierCell'
