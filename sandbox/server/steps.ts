import type { Task } from '../../src/protocol'
import { countOf } from './counts'
import type { During } from './periods'
import type { Role } from './Store'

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

/** How far a role is in each step whose time it is. `num` serves for what no kind counts. */
export function tasksFor(
  role: Role,
  steps: readonly Step[],
  during: During,
  taken: Taken,
  num?: (step: Step) => number | undefined,
): Task[] {
  const counted = new Map<string, number>()
  const count = (kind: number, since: number) => {
    const key = `${kind} ${since}`
    if (!counted.has(key)) counted.set(key, countOf(role, kind, since))
    return counted.get(key)!
  }
  return steps.flatMap(step => {
    const period = (step.during ?? during)(role)
    if (!period) return []
    const { since } = period,
      reached = num?.(step) ?? count(step.kind, since)
    return { tid: step.id, num: Math.min(reached, step.num), done: reached >= step.num, got: taken[step.id] === since }
  })
}

/** Takes the reward of a step; answers what it brings, nothing if it isn't due. */
export function takeStep(role: Role, tasks: Task[], steps: readonly Step[], during: During, taken: Taken, tid: number): string | undefined {
  const step = steps.find(({ id }) => id === tid),
    task = tasks.find(task => task.tid === tid)
  if (!step || !task?.done || task.got) return
  taken[tid] = (step.during ?? during)(role)!.since
  return step.rwd
}
