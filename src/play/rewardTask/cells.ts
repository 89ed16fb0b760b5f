/** The classes that layouts name by their paths. */
export { RewardTaskCell as 'play/rewardTask/RewardTaskCell' } from './RewardTaskCell'
export { RewardTaskDisCampCell as 'play/rewardTask/RewardTaskDisCampCell' } from './RewardTaskDisCampCell'
export { RewardTaskDisHeroCell as 'play/rewardTask/RewardTaskDisHeroCell' } from './RewardTaskDisHeroCell'
export { RewardTaskHeroCell as 'play/rewardTask/RewardTaskHeroCell' } from './RewardTaskHeroCell'
