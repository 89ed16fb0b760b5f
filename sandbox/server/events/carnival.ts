/*
 * Builds the carnival from template tables as quests and packs that share one message and one run.
 * Each row is bound to the run only from its own day on, and the day itself is sent along with
 * them.
 */
import { TaskEventMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { carnival as tables } from '../../templates/events/carnival'
import { event } from '../offer/calendar'
import { packs, quests } from '../offer/offers'
import { daysSince, type During } from '../offer/periods'
import type { Feature } from '../Player'
import type { Role } from '../Store'

const { funcId, during } = event(FuncId.ACT_QRLL)
/**
 * The first day is 1, and 0 means that no run is on.
 */
const dayOf = (role: Role) => {
  const run = during(role)
  return run ? daysSince(run.since) + 1 : 0
}
/** The run from each of its days on. */
const from = [0, 1, 2, 3, 4, 5, 6, 7].map(
  (day): During =>
    role =>
      dayOf(role) >= day ? during(role) : undefined,
)

const tasks = tables.ACT_QRLL_TASK.map(task => ({ ...task, during: from[task.day] })),
  chests = tables.ACT_QRLL_RWD.map(chest => ({ ...chest, kind: 0 }))

/** The seven-day trial carnival: tasks and packs come day by day, and finished tasks open chests. */
export const carnival: Feature[] = [
  quests({
    funcId,
    data: TaskEventMsg.QRLL_DATA_REC,
    claim: TaskEventMsg.QRLL_GET_RWD_REQ,
    rows: [...tasks, ...chests],
    during,
    // Chests have kind 0 and count the finished tasks with ids up to 1000, so they must stay
    // behind the tasks in `rows`.
    num: (_player, { kind }, before) => (kind ? undefined : before.filter(({ tid, done }) => done && tid <= 1000).length),
  }),
  packs({
    funcId,
    data: TaskEventMsg.QRLL_DATA_REC,
    claim: TaskEventMsg.QRLL_SHOP_BUY_REQ,
    rows: tables.ACT_QRLL_SHOP.map(({ id, day, limitNum }) => {
      // Each pack needs a row of the same id here. A price of `0:1:300` gives 300.
      const { goods, price } = tables.ACT_QRLL_SHOW.find(row => row.id === id)!
      return { id, rwd: goods, limitNum, m1Price: Number(price.split(':')[2]), during: from[day] }
    }),
    during,
  }),
  { shows: { [TaskEventMsg.QRLL_DATA_REC]: ({ role }) => ({ day: dayOf(role) }) } },
]
