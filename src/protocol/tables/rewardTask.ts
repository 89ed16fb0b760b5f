import { table } from './table'

/** Bounty tasks. */
export const rewardTask = {
  REWARDTASK_DATA: table('悬赏任务库'),
}
