/*
 * Opens the preview for fund 1 as a sample.
 */
import { MonthRewardMan } from './MonthRewardMan'

export const MonthReward = () => MonthRewardMan.getIns().show(1)
