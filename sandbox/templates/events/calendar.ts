import { FuncId } from '../../../src/protocol/FuncId'

/** The weeks of a cycle of four in which an event begins, and how many it lasts. The first one begins on the day on which the server opened. */
interface Turns {
  weeks: readonly number[]
  lasts: number
  /** Only in the server's first cycle. */
  once?: true
}
const week = (...weeks: number[]): Turns => ({ weeks, lasts: 1 })
const always = week(1, 2, 3, 4),
  fourWeeks: Turns = { weeks: [1], lasts: 4 },
  opening: Turns = { weeks: [1], lasts: 1, once: true }

const turns = {
  [FuncId.ACT_QRLL]: opening,
  [FuncId.ZONE_LIMIT]: opening,
  [FuncId.RUNE_WEEK_CARD]: week(1),
  [FuncId.ACT_TOTEM_MALL]: week(1),
  [FuncId.ACT_TASK_TOWER]: week(1),
  [FuncId.ACT_TASK_RWD_TASK]: week(1),
  [FuncId.ACT_TASK_SIGN]: week(1),

  [FuncId.ACT_JNZM]: week(2),
  [FuncId.GOLDEN_EGG]: week(2),
  [FuncId.SOUL_CALL_UP]: week(2),
  [FuncId.BIRTHCHART_WEEK_CARD]: week(2),
  [FuncId.ACT_TASK_EXPEDITION]: week(2),
  [FuncId.ACT_SOUL_PRAY]: week(2),
  [FuncId.ACT_TASK_QUICK_BATTLE]: week(2),
  [FuncId.ELITE_CALL]: week(2),
  [FuncId.ELITE_SHOP_CALL]: week(2),
  [FuncId.ACT_HANG_DROP]: week(2),

  [FuncId.ACT_GLB]: week(3),
  [FuncId.TOTEM_WEEK_CARD]: week(3),
  [FuncId.SKIN_MALL]: week(3, 4),
  [FuncId.ACT_TASK_ENDLESS]: week(3),
  [FuncId.ACT_TASK_GOLD]: week(3),
  [FuncId.ACT_TASK_UP_STAR]: week(3),
  [FuncId.LIMIT_HERO_CALL]: week(3),
  [FuncId.GIFT_LINGYU]: week(3),
  [FuncId.LIMIT_HERO_STAR]: week(3),
  [FuncId.LIMIT_CHANGE]: week(3),

  [FuncId.ACT_YYXJ]: week(4),
  [FuncId.ACT_LUCKY_BAG]: week(4),
  [FuncId.KOI_FISH]: week(4),
  [FuncId.SECRETBOX]: week(4),
  [FuncId.CYCLY_ZONE_LIMIT]: week(4),
  [FuncId.CYCLE_RUNE_CARD]: week(4),
  [FuncId.ACT_TASK_ARENA]: week(4),
  [FuncId.ACT_RUNE_REFORGE]: week(4),
  [FuncId.ACT_TASK_RECHARGE]: week(4),
  [FuncId.LIMIT_BACK]: week(4),
  [FuncId.ACT_PRESON]: week(4),

  [FuncId.VALUE_PACK]: always,
  [FuncId.ACT_SHOP]: always,
  [FuncId.DAILY_LIMIT]: always,
  [FuncId.CYCLE_WEEK_LIMIT]: always,
  [FuncId.WORLD_BOSS_EXCHANGE]: always,
  [FuncId.WORLD_BOSS_SHOP]: always,
  [FuncId.WAR_ORDER]: fourWeeks,
  [FuncId.MAZE]: fourWeeks,
} satisfies Record<number, Turns>
export type EventId = keyof typeof turns
/** When each event goes on. */
export const calendar: Record<number, Turns> = turns

/** The tables tell of three years. */
const WEEKS = 156,
  CYCLE = 4
/** The place of a week of the server in its cycle, from 1 on. */
export const turnOf = (week: number) => ((week - 1) % CYCLE) + 1
/** Whether an event begins with a week of the server. */
export const begins = ({ weeks, once }: Turns, week: number) => week <= (once ? CYCLE : WEEKS) && weeks.includes(turnOf(week))
/** The row of the run that begins with a week of the server. */
export const runId = (funcId: number, week: number) => funcId * 1000 + week

/** The rows of a base table: all runs of an event, by days of the server. */
export function runs(funcId: number) {
  const turns = calendar[funcId]
  return Array.from({ length: WEEKS }, (_, i) => i + 1)
    .filter(week => begins(turns, week))
    .map(week => ({ id: runId(funcId, week), startDay: week * 7 - 6, endDay: (week + turns.lasts - 1) * 7, endTime: '24:00' }))
}

/** Summer keeps to the dates: it begins on the Monday in such a week of the server. Its rows are those of Mondays, for ten years. */
export const SUMMER = 3
const mondays = Array.from({ length: 522 }, (_, i) => new Date(Date.UTC(2024, 0, 1 + i * 7)))
export const mondayId = (monday: number) => mondays.findIndex(date => date.getTime() === monday) + 1
const dateOf = (date: Date) => `${date.toISOString().slice(0, 10)} 00:00:00`
export const summers = () =>
  mondays.slice(0, -1).map((date, i) => ({ id: i + 1, startTime: dateOf(date), endTime: dateOf(mondays[i + 1]) }))
