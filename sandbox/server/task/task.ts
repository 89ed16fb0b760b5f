import { type Task, TaskHistoryMsg, TaskMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { asksForStages, books, task as tables } from '../../templates/task'
import { artifactsOf } from '../battle/artifacts'
import { checkOpen } from '../functions'
import { always, type During } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { type Step, type Taken, takeStep, tasksFor, waitingIn } from './steps'
import { keep, type Role } from '../Store'
import { mailUnclaimed } from '../offer/unclaimed'

/** The tasks of the client's task store, by the function that owns them. */
const owners = new Map<number, { steps: readonly Step[]; during: During }>()
/** Lets a function have tasks there: the client shows them and takes their rewards without a message of its own. */
export function giveTasks(funcId: number, steps: readonly Step[], during: During = always) {
  owners.set(funcId, { steps, during })
  mailUnclaimed({ funcId, during, ...waitingIn(({ role }) => tasksOf(role, funcId), steps) })
}

/** Tasks that a tester has finished, and when rewards were taken, by function. */
const keptOf = keep('tasks', () => ({}) as Record<number, { finished: number[]; taken: Taken }>)
const stateOf = (role: Role, funcId: number) => (keptOf(role)[funcId] ??= { finished: [], taken: {} })

/** How far a role is in the tasks of a function. */
export function tasksOf(role: Role, funcId: number): Task[] {
  const { steps, during } = owners.get(funcId)!,
    { finished, taken } = stateOf(role, funcId)
  return tasksFor(role, steps, during, taken, ({ id, num }) => (finished.includes(id) ? num : undefined))
}

/** The tasks whose rewards were taken in the present period. */
export const claimedOf = (role: Role, funcId: number): number[] =>
  tasksOf(role, funcId)
    .filter(({ got }) => got)
    .map(({ tid }) => tid)

/** What each client knows of its tasks. */
const known = new WeakMap<Player, Set<string>>()
const nameOf = (funcId: number, { tid, num, done, got }: Task) => `${funcId} ${tid} ${num} ${done} ${got}`

/** Tells of the tasks that have changed. */
function tellChanges(player: Player) {
  const told = known.get(player),
    now = new Set<string>()
  for (const funcId of owners.keys()) {
    const tasks = tasksOf(player.role, funcId),
      changes = tasks.filter(task => !told?.has(nameOf(funcId, task)))
    for (const task of tasks) now.add(nameOf(funcId, task))
    if (told && changes.length) player.send(TaskMsg.TASK_CHANGES_REC, { funcId, changes })
  }
  known.set(player, now)
}

/** Finishes the task that the player is at, and those of the artifact that is next. */
function finishTask({ role }: Player) {
  const next = tasksOf(role, FuncId.MAINTASK).find(({ done }) => !done),
    artifact = artifactsOf(role).list.find(({ enabled }) => !enabled)
  if (next) stateOf(role, FuncId.MAINTASK).finished.push(next.tid)
  if (artifact) stateOf(role, FuncId.ARTIFACT).finished.push(...rowOf('ARTIFACT_BASE', artifact.tid)!.task.split('#').map(Number))
}

export const task: Feature = {
  enter(player) {
    player.send(TaskMsg.TASK_DATA_REC, {
      data: Object.fromEntries([...owners.keys()].map(funcId => [funcId, tasksOf(player.role, funcId)])),
    })
    player.send(TaskHistoryMsg.HISTORY_DATA_REC, { data: [] })
    known.delete(player)
    tellChanges(player)
  },
  after: { answered: tellChanges },
  answers: {
    [TaskMsg.TASK_ONE_GET](player, { funcId, taskId }) {
      const { role } = player,
        own = owners.get(funcId)
      if (own && checkOpen(player, funcId))
        takeStep(player, tasksOf(role, funcId), own.steps, own.during, stateOf(role, funcId).taken, taskId)
    },
  },

  commands: {
    任务: { finish: { name: '完成', desc: '完成当前的主线任务和下一件法宝的任务', run: finishTask } },
  },
}

giveTasks(
  FuncId.MAINTASK,
  tables.MAINTASK.map(({ id, num, rwd }) => ({
    id: Number(id),
    kind: asksForStages(Number(id)) ? Kind.STAGE : Kind.LEVEL,
    num: Number(num),
    rwd,
  })),
)
giveTasks(FuncId.ARTIFACT, books.artifacts)
