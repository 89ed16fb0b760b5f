import { table } from './table'

/** Tasks and achievements. */
export const achievement = {
  TASK_DATA: table('任务库'),
  ACHIEVEMENT_DAILY: table('日常任务'),
  ACHIEVEMENT_BOXPRIZE: table('日常任务宝箱'),
  ACHIEVEMENT_WEEK: table('周常任务'),
  ACHIEVEMENT_WEEKPRIZE: table('周常任务宝箱'),
  ACHIEVEMENT_NORMAL: table('成就'),
  ACHIEVEMENT_HARD: table('历练'),
}
