/** The classes that layouts name by their paths. */
export { WorldBossRewardCell as 'play/worldBoss/WorldBossRewardCell' } from './WorldBossRewardCell'
