/*
 * Shows the toast of a finished weekly task, and the book opened on achievements or on challenges.
 */
import { Managers } from '../Managers'
import { AchievementAchievedMan } from './AchievementAchievedMan'

export const AchievementAchieved = () => AchievementAchievedMan.getIns().openDetailUi(1, 1103)
const book = (tab: number) => () => Managers.achievementMan.openTabUI(tab)
export const AchievementSteps = book(2)
export const AchievementChallenges = book(3)
