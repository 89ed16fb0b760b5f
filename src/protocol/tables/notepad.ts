import { table } from './table'

/** The battle passes. */
export const notepad = {
  NOTEPAD_BASE: table('战令活动基础'),
  NOTEPAD_PRIZE: table('战令积分奖励'),
  NOTEPAD_TASK: table('战令任务'),
  PALACE_NOTEPAD_BASE: table('迷宫战令基础'),
  PALACE_NOTEPAD_PRIZE: table('迷宫战令积分奖励'),
  SUMMER_NOTEPAD_BASE: table('暑期大作战基础'),
  SUMMER_NOTEPAD_PRIZE: table('暑期大作战积分奖励'),
  SUMMER_NOTEPAD_TASK: table('任务类型'),
}
