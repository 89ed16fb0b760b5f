import type { Task } from '../../protocol'
import type { QuestRow } from '../../protocol/tables/offer'
import { GameAction } from '../action/GameAction'
import type { Quest } from '../common/QuestCell'
import { Managers } from '../Managers'

/** A task's row, which may give it a name, and a way to where it is done. */
type NamedRow = Pick<QuestRow, 'info' | 'num' | 'rwd'> & { name?: string; actionId?: number }

/** Its reward waits for the player. */
export const isWaiting = ({ done, got }: Task) => done && !got

/** What waits stands first, what was taken last. */
const order = [1, 0, 2]

/**
 * Tasks as the rows of a list. One on its way leads to where it is done.
 * @param rowOf the row of a task; without one the task is left out
 * @param claim takes its reward
 * @param isPaid false while the fund that would pay was not bought
 */
export function questsOf(
  tasks: readonly Task[],
  rowOf: (tid: number) => NamedRow | null | undefined,
  claim: (tid: number) => unknown,
  isPaid = true,
): Quest[] {
  return tasks
    .flatMap(task => {
      const row = rowOf(task.tid)
      return row ? questOf(task, row, claim, isPaid) : []
    })
    .sort((a, b) => order[a.state] - order[b.state])
}

function questOf(
  { tid, num, done, got }: Task,
  { name, info: desc, num: of, rwd: rewards, actionId }: NamedRow,
  claim: (tid: number) => unknown,
  isPaid: boolean,
): Quest {
  const quest = { name, desc, now: num, of, rewards }
  if (got) return { ...quest, state: 2 }
  if (done && isPaid) return { ...quest, state: 1, press: () => claim(tid) }
  if (!done && actionId) return { ...quest, state: 0, press: () => GameAction.leaveFor(actionId) }
  const say = done ? '购买后即可领取' : '条件尚未达成'
  return { ...quest, state: 0, closed: done ? '领取' : '未达成', press: () => Managers.noticeMan.showNotice(say) }
}
