import { FuncId } from '../../src/protocol/FuncId'
import { ItemType, TaskHistoryMsg, TaskMsg } from '../../src/protocol'
import { rowOf } from '../templates/rows'
import { asksForStages, task as tables } from '../templates/task'
import { missionOf } from './adventure'
import { itemsOf } from './bag'
import { artifactsOf } from './battle/artifacts'
import { forgeOf } from './forge'
import type { Feature, Player } from './Player'
import { keep, type Role } from './Store'
import { reward } from './system'

/** Tasks that a tester has finished, and those whose reward was taken, by the function that owns them. */
const keptOf = keep('task', () => ({}) as Record<number, { finished: number[]; got: number[] }>)
const stateOf = (role: Role, funcId: number) => (keptOf(role)[funcId] ??= { finished: [], got: [] })

interface Goal {
  id: number
  num: number
  rwd: string
  /** How far the role is. */
  reached(role: Role): number
}
/** What the tasks of each kind count: the level, the heroes, the pieces made at the forge. */
const counts = [(role: Role) => role.level, (role: Role) => itemsOf(role, ItemType.HERO).length, (role: Role) => forgeOf(role).pieces]

const goals: Record<number, Goal[]> = {
  [FuncId.MAINTASK]: tables.MAINTASK.map(({ id, num, rwd }) => ({
    id: Number(id),
    num: Number(num),
    rwd,
    reached: asksForStages(Number(id)) ? missionOf : counts[0],
  })),
  [FuncId.ARTIFACT]: tables.TASK_DATA.map(({ id, num, rwd, kind }) => ({ id, num, rwd, reached: counts[kind - 1] })),
}

const tasksOf = (role: Role, funcId: number) => {
  const { finished, got } = stateOf(role, funcId)
  return goals[funcId].map(({ id: tid, num, reached }) => {
    const now = reached(role),
      done = now >= num || finished.includes(tid)
    return { tid, num: done ? num : now, done, got: got.includes(tid) }
  })
}

/** Whether the reward of a task was taken. */
export const isClaimed = (role: Role, funcId: number, tid: number) => stateOf(role, funcId).got.includes(tid)

/** Tells how far the player's tasks are. */
function sendTasks(player: Player) {
  for (const funcId in goals) sendTasksOf(player, Number(funcId))
}

const sendTasksOf = (player: Player, funcId: number) =>
  player.send(TaskMsg.TASK_CHANGES_REC, { funcId, changes: tasksOf(player.role, funcId) })

/** Finishes the task that the player is at, and those of the artifact that is next. */
export function finishTask(player: Player) {
  const { role } = player,
    next = tasksOf(role, FuncId.MAINTASK).find(({ done }) => !done),
    artifact = artifactsOf(role).list.find(({ enabled }) => !enabled)
  if (next) stateOf(role, FuncId.MAINTASK).finished.push(next.tid)
  if (artifact) stateOf(role, FuncId.ARTIFACT).finished.push(...rowOf('ARTIFACT_BASE', artifact.tid)!.task.split('#').map(Number))
  sendTasks(player)
}

export const task: Feature = {
  enter(player) {
    player.send(TaskMsg.TASK_DATA_REC, {
      data: Object.fromEntries(Object.keys(goals).map(funcId => [funcId, tasksOf(player.role, Number(funcId))])),
    })
    player.send(TaskHistoryMsg.HISTORY_DATA_REC, { data: [] })
  },
  after: { level: sendTasks, cleared: sendTasks, heroes: sendTasks, forged: sendTasks },
  answers: {
    [TaskMsg.TASK_ONE_GET](player, { funcId, taskId }) {
      const task = funcId in goals ? tasksOf(player.role, funcId).find(({ tid }) => tid === taskId) : undefined
      if (!task?.done || task.got) return
      stateOf(player.role, funcId).got.push(taskId)
      reward(player, goals[funcId].find(({ id }) => id === taskId)!.rwd)
      sendTasksOf(player, funcId)
    },
  },
}
