import { int, table, text } from './table'

/** Tasks and achievements. */
export const achievement = {
  /** `kind` says what is counted, `num` how much of it, `actionId` where that is done. */
  TASK_DATA: table('任务库', {
    id: int('id'),
    info: text('info'),
    kind: int('kind'),
    num: int('num'),
    rwd: text('rwd'),
    actionId: int('actionId'),
  }),
  ACHIEVEMENT_DAILY: table('日常任务'),
  ACHIEVEMENT_BOXPRIZE: table('日常任务宝箱'),
  ACHIEVEMENT_WEEK: table('周常任务'),
  ACHIEVEMENT_WEEKPRIZE: table('周常任务宝箱'),
  ACHIEVEMENT_NORMAL: table('成就'),
  ACHIEVEMENT_HARD: table('历练'),
}
