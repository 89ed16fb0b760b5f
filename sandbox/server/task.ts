import { FuncId } from '../../src/protocol/FuncId'
import { TaskHistoryMsg, TaskMsg } from '../../src/protocol'
import { asksForStages, task as tables } from '../templates/task'
import { missionOf } from './adventure'
import type { Feature, Player } from './Player'
import { keep, type Role } from './Store'
import { reward } from './system'

/** Tasks that a tester has finished, and those whose reward was taken. */
const keptOf = keep('task', () => ({ finished: [] as number[], got: [] as number[] }))

const tasksOf = (role: Role) => {
  const { finished, got } = keptOf(role)
  return tables.MAINTASK.map(({ id, num }) => {
    const tid = Number(id),
      reached = asksForStages(tid) ? missionOf(role) : role.level,
      done = reached >= Number(num) || finished.includes(tid)
    return { tid, num: done ? Number(num) : reached, done, got: got.includes(tid) }
  })
}

/** Tells how far the player's tasks are. */
function sendTasks(player: Player) {
  player.send(TaskMsg.TASK_CHANGES_REC, { funcId: FuncId.MAINTASK, changes: tasksOf(player.role) })
}

/** Finishes the task that the player is at. */
export function finishTask(player: Player) {
  const next = tasksOf(player.role).find(({ done }) => !done)
  if (next) keptOf(player.role).finished.push(next.tid)
  sendTasks(player)
}

export const task: Feature = {
  enter(player) {
    player.send(TaskMsg.TASK_DATA_REC, { data: { [FuncId.MAINTASK]: tasksOf(player.role) } })
    player.send(TaskHistoryMsg.HISTORY_DATA_REC, { data: [] })
  },
  after: { level: sendTasks, cleared: sendTasks },
  answers: {
    [TaskMsg.TASK_ONE_GET](player, { funcId, taskId }) {
      const task = tasksOf(player.role).find(({ tid }) => tid === taskId)
      if (funcId !== FuncId.MAINTASK || !task?.done || task.got) return
      keptOf(player.role).got.push(taskId)
      reward(player, tables.MAINTASK[taskId - 1].rwd)
      sendTasks(player)
    },
  },
}
