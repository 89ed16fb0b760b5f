import type { Samples } from '../../../src/protocol/tables'
import { ask, Kind } from '../kinds'

/** Fifty steps, a hundred points apart; every fifth one is dear. */
const ladder = (thing: string, dear: string) =>
  Array.from({ length: 50 }, (_, i) => {
    const isDear = i % 5 === 4
    return {
      id: i + 1,
      group: 1,
      point: 100 * (i + 1),
      baseRwd: isDear ? '0:1:30' : ['3:100001:50', '0:0:30000', '3:100002:5', '3:100021:1'][i % 5],
      activeRwd: isDear ? `0:1:70#${dear}` : `0:1:25#${thing}`,
    }
  })

/** What a day asks for, and a week. */
const daily: [Kind, num: number][] = [
  [Kind.LOGIN, 1],
  [Kind.IDLE, 2],
  [Kind.QUICK, 1],
  [Kind.BOUNTY, 2],
  [Kind.DAILY_FB, 2],
]
const weekly: [Kind, num: number][] = [
  [Kind.FLOOR, 15],
  [Kind.RECRUIT, 10],
  [Kind.SHOP, 10],
  [Kind.BOUNTY, 15],
  [Kind.GIFT, 20],
]
/** Each brings so many of the points. */
const tasks = (points: string, ofDay: number, ofWeek: number) =>
  [...daily, ...weekly].map(([kind, num], i) => {
    const type = Number(i >= daily.length)
    return { id: i + 1, ...ask(kind, num), rwd: `${points}:${type ? ofWeek : ofDay}`, type }
  })

/** Steps and tasks of the battle passes: whoever does them all reaches most of the steps while it lasts, in summer within a week. */
export const passes = {
  NOTEPAD_PRIZE: ladder('3:100052:20', '3:100022:3'),
  NOTEPAD_TASK: tasks('3:100208', 20, 100),
  PALACE_NOTEPAD_PRIZE: ladder('3:100065:5', '3:100045:1'),
  SUMMER_NOTEPAD_PRIZE: ladder('3:100213:10', '3:100071:3'),
  SUMMER_NOTEPAD_TASK: tasks('3:100212', 80, 400),
} satisfies Samples
