/*
 * Builds point ladders as features from one shared factory, which is called with the messages,
 * tables and period of a pass. Points are ordinary props in the bag, so their count is read from
 * there, while the claimed steps and the advanced flag live in a state kept for the run. The id of
 * the current run picks its row, and the row's prize group picks the steps; sending, claiming,
 * buying and the mail for unclaimed steps all go through this lookup. A payment turns the flag on,
 * after which a claim is also noted in the second list.
 */
import { ItemType, type MsgOf, NotepadMsg, owedBy, PalaceNotepadMsg, type PassData, PORTION, SummerMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import type { PassStep } from '../../../src/protocol/tables/notepad'
import { bases } from '../../templates/events/bases'
import { passes as tables } from '../../templates/events/passes'
import { gain, goesWith, owned, pay } from '../bag/bag'
import { event, summer } from '../offer/calendar'
import { GONE, sale } from '../offer/offers'
import { type During, keepDuring, termsOf, thisWeek, today } from '../offer/periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'
import { giveTasks } from '../task/task'
import { mailUnclaimed } from '../offer/unclaimed'
import type { Asked } from '../requests'

interface PassRules {
  name: string
  funcId: number
  during: During
  /** The prop that its points are. */
  points: number
  data: MsgOf<PassData>
  exp: MsgOf<{ point: number }>
  buy: Asked<undefined>
  claim: Asked<{ tid: number }>
  /**
   * `rwd` and `point` are what the paid upgrade brings at once; `prizeGroup` links a run to the
   * `group` of its steps.
   */
  runs: readonly { id: number; rwd: string; point: number; prizeGroup: number; price: number; payItemId: number }[]
  steps: readonly PassStep[]
  /** What brings points besides what the mode itself pays. */
  tasks: typeof tables.NOTEPAD_TASK
}

/** A ladder whose steps pay for points. With each run all begins anew, and the points that are left go. */
function pass({ name, funcId, during, points, data, exp, buy, claim, runs, steps, tasks }: PassRules): Feature {
  // The key contains the data message, so each pass keeps a state of its own. Outside of a run
  // `during` gives no id, so no row is found and the list of steps is empty.
  const stateOf = keepDuring(`${data} pass`, during, () => ({ active: false, got: [] as number[], advanced: [] as number[] })),
    pointsOf = (role: Role) => owned(role, ItemType.PROP, points),
    runNow = (role: Role) => runs.find(({ id }) => id === during(role)?.id),
    stepsNow = (role: Role) => steps.filter(({ group }) => group === runNow(role)?.prizeGroup)
  goesWith(points, during)
  givePassTasks(funcId, during, tasks)

  function recordOf({ role }: Player): PassData {
    const { active, got, advanced } = stateOf(role)
    // `got` and `advanced` are passed on as the same arrays that `stateOf` returned, and `take`
    // relies on this when it writes to them.
    return { activityId: 0, ...termsOf(during(role)), point: pointsOf(role), active, got, advanced }
  }
  function buyPoints(player: Player) {
    // This has to come before the next check: without a run there are no steps, and reading the
    // last one would throw.
    if (!during(player.role)) return refuse(player, GONE)
    // The last row counts as the top of the ladder, so the steps of a group must be ordered by
    // points. Only the points before the purchase are compared: with a top of 1000, somebody with
    // 999 may still buy a full portion.
    if (pointsOf(player.role) >= stepsNow(player.role).at(-1)!.point) return refuse(player, '积分已满')
    return pay(player, `0:1:${PORTION.m1}`) && reward(player, `3:${points}:${PORTION.points}`)
  }
  function take(player: Player, { tid }: { tid: number }) {
    const step = stepsNow(player.role).find(({ id }) => id === tid),
      record = recordOf(player),
      rwd = step && owedBy(record, step)
    if (!during(player.role)) return refuse(player, GONE)
    if (!rwd) return refuse(player, '没有可领取的奖励')
    // Pushing into the record's lists is what stores the claim. A step claimed before the upgrade
    // is already in `got`, and the check keeps it from being entered twice when it is claimed
    // again for the advanced part.
    for (const list of [record.got, ...(record.active ? [record.advanced] : [])]) if (!list.includes(tid)) list.push(tid)
    return reward(player, rwd)
  }

  mailUnclaimed({
    funcId,
    title: `${name}积分奖励`,
    during,
    // `|| []` lets `flatMap` drop the steps that owe nothing, so only real rewards remain.
    ready: player => stepsNow(player.role).flatMap(step => owedBy(recordOf(player), step) || []),
  })

  return {
    funcId,
    shows: { [data]: recordOf, [exp]: ({ role }: Player) => ({ point: pointsOf(role) }) },
    answers: { [buy]: buyPoints, [claim]: take },
    // Undefined means that the payment belongs to no run of this pass, whereas a text is the
    // reason why a known one cannot be bought now.
    sells(payItemId, { role }) {
      if (!runs.some(run => run.payItemId === payItemId)) return
      const run = runNow(role)
      if (run?.payItemId !== payItemId) return GONE
      if (stateOf(role).active) return '已购买'
      // The flag is set in this callback rather than here, because asking for the offer is not yet
      // a purchase.
      const paid = () => void (stateOf(role).active = true)
      return { ...sale(payItemId, run.price, `${run.rwd}#3:${points}:${run.point}`, paid), name: `进阶${name}` }
    },
  } as Feature
}

/** Tasks of the day and of the week, while the pass runs: the first ones begin with it. */
function givePassTasks(funcId: number, run: During, rows: typeof tables.NOTEPAD_TASK) {
  const within =
    (period: During): During =>
    role => {
      const pass = run(role),
        term = period(role)
      // The later start wins, so nothing done before the pass counts. If the pass starts at 300
      // and the week at 100, tasks count from 300; in the next week, starting at 700, from 700.
      // The end stays that of the day or week.
      return pass && term && { ...term, since: Math.max(pass.since, term.since) }
    }
  giveTasks(
    funcId,
    rows.map(row => ({ ...row, during: within(row.type ? thisWeek : today) })),
    run,
  )
}

const TRIAL = 100208,
  MAZE = 100209,
  SUMMER = 100212

/** The battle passes. */
export const passes: Feature[] = [
  pass({
    name: '试炼战令',
    ...event(FuncId.WAR_ORDER),
    points: TRIAL,
    data: NotepadMsg.DATA_REC,
    exp: NotepadMsg.EXP_REC,
    buy: NotepadMsg.BUY_EXP_REQ,
    claim: NotepadMsg.PRIZE_REQ,
    runs: bases.NOTEPAD_BASE,
    steps: tables.NOTEPAD_PRIZE,
    tasks: tables.NOTEPAD_TASK,
  }),
  pass({
    name: '迷宫战令',
    ...event(FuncId.MAZE),
    points: MAZE,
    data: PalaceNotepadMsg.DATA_REC,
    exp: PalaceNotepadMsg.EXP_REC,
    buy: PalaceNotepadMsg.BUY_EXP_REQ,
    claim: PalaceNotepadMsg.PRIZE_REQ,
    runs: bases.PALACE_NOTEPAD_BASE,
    steps: tables.PALACE_NOTEPAD_PRIZE,
    tasks: [],
  }),
  pass({
    name: '夏日作战',
    funcId: FuncId.SUMMER_HOLIDAY_BATTLE,
    during: summer,
    points: SUMMER,
    data: SummerMsg.NOTEPAD_DATA_REC,
    exp: SummerMsg.NOTEPAD_POINT_REC,
    buy: SummerMsg.NOTEPAD_BUY_REQ,
    claim: SummerMsg.NOTEPAD_PRIZE_REQ,
    runs: bases.SUMMER_NOTEPAD_BASE,
    steps: tables.SUMMER_NOTEPAD_PRIZE,
    tasks: tables.SUMMER_NOTEPAD_TASK,
  }),
  {
    commands: {
      活动: {
        passPoints: {
          name: '战令',
          desc: '增加正在进行的各战令的积分',
          params: ['积分'],
          // A missing, unreadable or zero number becomes 100. With 50 the text is
          // `3:100208:50#3:100209:50#3:100212:50`.
          run: (player, [num]) => gain(player, [TRIAL, MAZE, SUMMER].map(id => `3:${id}:${Number(num) || 100}`).join('#')),
        },
      },
    },
  },
]
