/*
 * Ranks players by what they did during a run and registers a contest that pays the places
 * afterwards. Loading the module gives out the tasks and sets up the contests; both the payout and
 * the ranking request score people through doneIn, so they agree on the order.
 */
import { ActTaskMsg, RankMsg } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { contests as tables } from '../../templates/events/contests'
import { lastRun, runOf } from '../offer/calendar'
import { now } from '../clock'
import { countOf } from '../task/counts'
import { isOpenTo, ranking, type Somebody } from '../people'
import { type Period, termsOf } from '../offer/periods'
import type { Feature } from '../Player'
import { contest } from '../arena/season'
import { giveTasks, tasksOf } from '../task/task'

const tasksFor = (funcId: number) => tables.ACT_TASK_LIST.filter(row => row.funcId === funcId),
  idsOf = (rows: { funcId: number }[]) => [...new Set(rows.map(({ funcId }) => funcId))]
const funcIds = idsOf(tables.ACT_TASK_LIST)

for (const funcId of funcIds) giveTasks(funcId, tasksFor(funcId), runOf(funcId))

/** What somebody has done in a run. Invented players work evenly, the best of them until the last task is done. */
const doneIn = (funcId: number, { since, end = Infinity }: Period) => {
  // The last task row of the event sets both the kind that is counted and the amount that invented
  // players work towards.
  const { kind, num } = tasksFor(funcId).at(-1)!,
    passed = (Math.min(now(), end) - since) / (end - since)
  return (who: Somebody) => {
    if (!isOpenTo(who, funcId, since)) return 0
    // An invented player with 48 cups, halfway through a run whose last task asks for 200, has (48
    // / 97)² * 200 * 0.5 = 24.49, so 24. For a role, what was counted after the end is taken off
    // again, which keeps the score of a finished run fixed.
    return 'fighters' in who
      ? Math.floor(((who.cups % 97) / 97) ** 2 * num * passed)
      : countOf(who, kind, since) - (now() < end ? 0 : countOf(who, kind, end))
  }
}

// the places are paid when a run is over
for (const funcId of idsOf(tables.ACT_TASK_RANK))
  contest({
    title: `${rowOf('FUNC_OPEN', funcId)!.name}排名奖励`,
    due: ({ role }) => lastRun(funcId, role)?.end,
    placeOf: player => ranking(doneIn(funcId, lastRun(funcId, player.role)!), player, 0).myRank + 1,
    tiers: tables.ACT_TASK_RANK.filter(row => row.funcId === funcId),
  })

/** Contests and tasks. */
export const contests: Feature[] = [
  {
    shows: {
      [ActTaskMsg.DATA_REC]: ({ role }) => ({
        data: funcIds.map(funcId => ({ funcId, activityId: 0, ...termsOf(runOf(funcId)(role)), list: tasksOf(role, funcId) })),
      }),
    },
    answers: {
      [RankMsg.ACT_COUNT_TASK_REQ](player, { funcId, limit }) {
        // doneIn needs at least one task row, so an id outside funcIds must not reach it.
        const period = funcIds.includes(funcId) ? runOf(funcId)(player.role) : undefined
        player.send(RankMsg.ACT_COUNT_TASK_REC, period ? ranking(doneIn(funcId, period), player, limit) : { list: [], myRank: -1 })
      },
    },
  },
]
