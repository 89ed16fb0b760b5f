import { type TaskActivity, TaskMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { books, task as tables } from '../../templates/task'
import { type During, keepDuring, thisWeek, today } from '../offer/periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'
import { claimedOf, giveTasks } from './task'

giveTasks(FuncId.TASK_DAILY, books.daily, today)
giveTasks(FuncId.TASK_WEEKLY, books.weekly, thisWeek)
giveTasks(FuncId.ACHIEVEMENT, books.achievements)
giveTasks(FuncId.EXPERIENCE, books.challenges)

/** Activity points and the chests opened for them. Points are those of the tasks taken in the present day or week, so nobody has to keep them. */
function activity(
  funcId: number,
  during: During,
  tasks: readonly { id: number; active: number }[],
  chests: readonly { id: number; num: number; rwd: string }[],
) {
  const keptOf = keepDuring(`activity ${funcId}`, during, () => ({ boxes: [] as number[] }))
  const stateOf = (role: Role): TaskActivity => {
    const claimed = claimedOf(role, funcId)
    return { active: tasks.reduce((sum, { id, active }) => sum + (claimed.includes(id) ? active : 0), 0), boxes: keptOf(role).boxes }
  }
  return {
    show: ({ role }: Player) => stateOf(role),
    /** Answers how things stand then, nothing if the chest stays shut. */
    open(player: Player, boxId: number): TaskActivity | undefined {
      const chest = chests.find(({ id }) => id === boxId),
        { active, boxes } = stateOf(player.role)
      if (!chest || boxes.includes(boxId)) return
      if (active < chest.num) return void refuse(player, '活跃度不足')
      boxes.push(boxId)
      reward(player, chest.rwd)
      return { active, boxes }
    },
  }
}
const daily = activity(FuncId.TASK_DAILY, today, books.daily, tables.ACHIEVEMENT_BOXPRIZE)
const weekly = activity(FuncId.TASK_WEEKLY, thisWeek, books.weekly, tables.ACHIEVEMENT_WEEKPRIZE)

/** The book of daily and weekly tasks, achievements and challenges. */
export const achievement: Feature = {
  shows: { [TaskMsg.TASK_ACTIVE_REC]: daily.show, [TaskMsg.TASK_WEEKACTIVE_REC]: weekly.show },
  answers: {
    [TaskMsg.TASK_BOXPRIZE_ASK](player, { boxId }) {
      const state = daily.open(player, boxId)
      if (state) player.send(TaskMsg.TASK_BOXPRIZE_REC, state)
    },
    [TaskMsg.TASK_WEEKBOXPRIZE_ASK](player, { boxId }) {
      const state = weekly.open(player, boxId)
      if (state) player.send(TaskMsg.TASK_WEEKBOXPRIZE_REC, state)
    },
  },
}
