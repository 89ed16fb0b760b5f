import { FuncId } from '../../protocol/FuncId'
import { DotId } from '../redDot/DotId'

/** The four books of tasks in the order of their tabs, and what is said when a task of theirs is finished. */
export const books = [
  { funcId: FuncId.TASK_DAILY, dot: DotId.ACHIEVEMENT_DAILY_ENTER, finished: '日常达成' },
  { funcId: FuncId.TASK_WEEKLY, dot: DotId.ACHIEVEMENT_WEEK_ENTER, finished: '周常达成' },
  { funcId: FuncId.ACHIEVEMENT, dot: DotId.ACHIEVEMENT_NORMAL_ENTER, finished: '成就达成' },
  { funcId: FuncId.EXPERIENCE, dot: DotId.ACHIEVEMENT_HARD_ENTER, finished: '挑战达成' },
] as const
