import { type ActionEntry, BattleActionType, BattleTiming } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'

type Skill = Sample<'SKILL'>

/** Ms from the first picture of a new fight to its first round, and what dying and coming back take. */
export const LEAD = 2900,
  LIFE_CHANGE = 1000
/** Ms that pass between a skill's call and the move, after the last bullet, and before a hero that has gone back makes room for the next. */
const CALL = 400,
  AFTER_BULLETS = 300,
  REST = 300
/** Px that a bullet flies as a rule. */
const FLIGHT = 380

/** Ms until a hero strikes. */
const approach = ({ motion, type, moveType }: Skill) =>
  motion ? (type === 1 ? CALL : 0) + (moveType === '0' ? 0 : BattleTiming.MOVE_TIME) : 0
const byBullets = ({ attackType, motion }: Skill) => !!motion && (attackType === 1 || attackType === 4)
const flight = ({ castDelay, flySpeed }: Skill) => castDelay + (FLIGHT / flySpeed) * 1000

/** Ms from the beginning of a skill until its results are seen. */
export const timeToResults = (skill: Skill) => approach(skill) + (byBullets(skill) ? flight(skill) : skill.settleDelay)

/** Ms from the beginning of a step to that of the next one. `last` is the skill before it, from which a hero may have to go back. */
export function durationOf({ type }: ActionEntry, skill?: Skill, last?: Skill): number {
  if (type === BattleActionType.TIME) return BattleTiming.ACTION_BUFF_TIME
  if (type === BattleActionType.BACK) return REST + (last ? wayBack(last) : 0)
  if (!skill || (type !== BattleActionType.SKILL_ACTIVE && type !== BattleActionType.SKILL_CHAOS)) return 0
  return approach(skill) + (byBullets(skill) && skill.attackType === 1 ? flight(skill) + AFTER_BULLETS : skill.actionTime)
}

/** Who struck from its slot rests until its skill is over; only after a call, though. */
function wayBack({ motion, type, moveType, attackType, skillTime, actionTime }: Skill): number {
  if (motion && moveType !== '0') return BattleTiming.MOVE_TIME
  return motion && type === 1 && attackType !== 1 ? Math.max(0, skillTime - actionTime) : 0
}
