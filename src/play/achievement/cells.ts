/** The classes that layouts name by their paths. */
export { ChestCell as 'play/achievement/AchievementBoxCell' } from '../common/ChestCell'
export { ChestCell as 'play/achievement/AchievementWeekBoxCell' } from '../common/ChestCell'
export { QuestCell as 'play/achievement/AchievementDailyCell' } from '../common/QuestCell'
export { QuestCell as 'play/achievement/AchievementHardCell' } from '../common/QuestCell'
export { QuestCell as 'play/achievement/AchievementNormalCell' } from '../common/QuestCell'
export { QuestCell as 'play/achievement/AchievementWeekCell' } from '../common/QuestCell'
export { AchieveHardTabCell as 'play/achievement/AchieveHardTabCell' } from './AchieveHardTabCell'
