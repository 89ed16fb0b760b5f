import { base, tasks } from './offer'
import { int, type RowOf, table, text } from './table'

/** What the advanced track costs, and what comes with it at once: things, and `point` points. */
const passFields = {
  rwd: text('rwd'),
  point: int('point'),
  prizeGroup: int('prizeGroup'),
  price: int('price'),
  payItemId: int('payItemId'),
}
/** A step: from `point` points on it pays `baseRwd` to all, and `activeRwd` to those on the advanced track. */
const prizeFields = {
  id: int('id'),
  group: int('group'),
  point: int('point'),
  baseRwd: text('baseRwd'),
  activeRwd: text('activeRwd'),
}
export type PassStep = RowOf<typeof prizeFields>
/** Tasks of the day, 0, and of the week, 1. */
const taskType = { type: int('type') }

/** The battle passes. */
export const notepad = {
  NOTEPAD_BASE: base('战令活动基础', passFields),
  NOTEPAD_PRIZE: table('战令积分奖励', prizeFields),
  NOTEPAD_TASK: tasks('战令任务', taskType),
  PALACE_NOTEPAD_BASE: base('迷宫战令基础', passFields),
  PALACE_NOTEPAD_PRIZE: table('迷宫战令积分奖励', prizeFields),
  /** `propId`: the prop that holds the points. */
  SUMMER_NOTEPAD_BASE: base('暑期大作战基础', { ...passFields, propId: int('propId') }),
  SUMMER_NOTEPAD_PRIZE: table('暑期大作战积分奖励', prizeFields),
  SUMMER_NOTEPAD_TASK: tasks('任务类型', taskType),
}
