/** The classes that layouts name by their paths. */
export { AidMeCell as 'play/endless/EndlessAidMeCell', MyAidCell as 'play/endless/EndlessMyAidCell' } from '../trial/AidCell'
export { EndlessBuffCell as 'play/endless/EndlessBuffCell' } from './EndlessBuffCell'
export { EndlessBuffHeroCell as 'play/endless/EndlessBuffHeroCell' } from './EndlessBuffHeroCell'
export { GuestCell as 'play/endless/EndlessPositionCell' } from '../trial/GuestCell'
export { RankTiersCell as 'play/endless/EndlessRankCell' } from '../trial/RankTiersCell'
export { TierCell as 'play/activity/actCountTask/ActCountTaskRwdCell' } from '../trial/TierCell'
