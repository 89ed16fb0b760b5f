import type { Task } from '../../../src/protocol'
import { Kind } from '../../templates/kinds'
import { countOf } from './counts'
import type { During, Period } from '../offer/periods'
import type { Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'

/** What is asked for a reward. A step may have a time of its own, such as a day beside those of a week. */
export interface Step {
  id: number
  kind: number
  num: number
  rwd: string
  during?: During
}

/** The beginning of the period in which each reward was taken, by its step: nothing has to be reset. */
export type Taken = Record<number, number>

/** How far a role is in each step whose time it is. `num` serves for what no kind counts, and knows the steps before it. */
export function tasksFor(
  role: Role,
  steps: readonly Step[],
  during: During,
  taken: Taken,
  num?: (step: Step, before: readonly Task[]) => number | undefined,
): Task[] {
  const periods = new Map<During, Period | undefined>(),
    counted = new Map<string, number>(),
    tasks: Task[] = []
  // many steps share a time, or what they count
  const periodOf = ({ during: own = during }: Step) => {
    if (!periods.has(own)) periods.set(own, own(role))
    return periods.get(own)
  }
  const count = (kind: number, since: number) => {
    const key = `${kind} ${since}`
    if (!counted.has(key)) counted.set(key, countOf(role, kind, since))
    return counted.get(key)!
  }
  for (const step of steps) {
    const period = periodOf(step)
    if (!period) continue
    const { since } = period,
      reached = num?.(step, tasks) ?? count(step.kind, since)
    tasks.push({ tid: step.id, num: Math.min(reached, step.num), done: reached >= step.num, got: taken[step.id] === since })
  }
  return tasks
}

/** The rewards that wait for the player, and those of them that only real money reaches. */
export function waitingIn(tasksOf: (player: Player) => readonly Task[], steps: readonly Step[]) {
  const waiting = (from: readonly Step[]) => (player: Player) => {
    const tasks = tasksOf(player)
    return from.flatMap(({ id, rwd }) => (tasks.some(({ tid, done, got }) => tid === id && done && !got) ? rwd : []))
  }
  return { ready: waiting(steps), paid: waiting(steps.filter(({ kind }) => kind === Kind.YUAN)) }
}

/** Pays the reward of a step, once. */
export function takeStep(player: Player, tasks: Task[], steps: readonly Step[], during: During, taken: Taken, tid: number) {
  const step = steps.find(({ id }) => id === tid),
    task = tasks.find(task => task.tid === tid)
  if (!step || !task?.done || task.got) return refuse(player, task?.got ? '奖励已领取' : '尚未达成')
  taken[tid] = (step.during ?? during)(player.role)!.since
  return reward(player, step.rwd)
}
