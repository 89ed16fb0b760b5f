import { questFields } from './offer'
import { int, table, text } from './table'

/** Activity points that a task brings, by its `TASK_DATA` row. */
const activeTask = { id: int('id'), active: int('active') }
const chest = { id: int('id'), num: int('num'), rwd: text('rwd') }

/** Tasks and achievements. */
export const achievement = {
  TASK_DATA: table('任务库', questFields),
  ACHIEVEMENT_DAILY: table('日常任务', activeTask),
  ACHIEVEMENT_BOXPRIZE: table('日常任务宝箱', chest),
  ACHIEVEMENT_WEEK: table('周常任务', activeTask),
  ACHIEVEMENT_WEEKPRIZE: table('周常任务宝箱', chest),
  /** The steps of an achievement share a `group`, challenges a `type`. */
  ACHIEVEMENT_NORMAL: table('成就', { id: int('id'), name: text('name'), group: int('group') }),
  ACHIEVEMENT_HARD: table('历练', { id: int('id'), name: text('name'), type: int('type') }),
}
