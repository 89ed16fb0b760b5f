/** The classes that layouts name by their paths. */
export { TierCell as 'play/endless/EndlessRankRwdCell' } from '../trial/TierCell'
export { RankTiersCell as 'play/totemFB/TotemFBRankCell' } from '../trial/RankTiersCell'
export { TotemFBLevelCell as 'play/totemFB/TotemFBLevelCell' } from './TotemFBLevelCell'
