/*
 * Turns each raw step of a round into a record with its skill's row looked up and its results
 * read, and tells skill steps from the rest.
 */
import { TplMan } from '../../../frame/tpl/TplMan'
import { type ActionEntry, BattleActionType } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { type BattleResult, readResult } from './BattleResult'

/** One step of a round. */
export interface BattleAction {
  type: number
  /** A hero, an artifact or a `BattleSourceId`. */
  pid: number
  tid?: number
  /** The skill. */
  tpl?: Row<'SKILL'>
  /** Everything that happens. */
  resultList: BattleResult[]
  /** Of a skill: its targets, and what happens to others. */
  targetList: BattleTarget[]
  /**
   * Also contained in `resultList`, so going through both would apply these twice.
   */
  noneTargetResultList: BattleResult[]
}

export interface BattleTarget {
  pid: number
  resultList: BattleResult[]
}

const skills: number[] = [BattleActionType.SKILL_POSITIVE, BattleActionType.SKILL_ACTIVE, BattleActionType.SKILL_CHAOS]
export const isSkill = ({ type }: BattleAction): boolean => skills.includes(type)

/**
 * Lists that the entry lacks count as empty, but each target must bring its own `resultList`.
 */
export function readAction({ type, pid, tid, resultList = [], targetList = [], noneTargetResultList = [] }: ActionEntry): BattleAction {
  // Read once and used twice below, so the full list and the partial ones share the same result
  // objects.
  const others = noneTargetResultList.map(readResult),
    targets = targetList.map(target => ({ pid: target.pid, resultList: target.resultList.map(readResult) }))
  // One own result, one of others and two targets with two each give a `resultList` of six, in
  // that order.
  return {
    type,
    pid,
    tid,
    tpl: TplMan.getTplInfo(TplName.SKILL, tid ?? '') ?? undefined,
    resultList: [...resultList.map(readResult), ...others, ...targets.flatMap(target => target.resultList)],
    targetList: targets,
    noneTargetResultList: others,
  }
}
