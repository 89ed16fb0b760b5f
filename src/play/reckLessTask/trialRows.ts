import { TplMan } from '../../frame/tpl/TplMan'
import type { Trial } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'

/** The stages of the volume that the player is at. */
export const stagesOf = ({ activeId, levelGroup }: Trial): Row<'RECK_LESS_TASK_LEVEL'>[] =>
  (TplMan.getTplInfo(TplName.RECK_LESS_TASK_LEVEL, null, { actGroup: activeId, levelGroup }) ?? []).sort((a, b) => a.level - b.level)

/** Its rewards without those given up for a grade. */
export const prizeOf = ({ rwd1, rwd2, rwd3, rwd4 }: Row<'RECK_LESS_TASK_LEVEL'>, grade: number): string =>
  [rwd1, rwd2, rwd3, rwd4].slice(grade).join('#')
