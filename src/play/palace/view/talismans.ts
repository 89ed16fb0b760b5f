import { TplMan } from '../../../frame/tpl/TplMan'
import { type Row, TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'

/** A kind of talisman, and how many of it the player has. */
export interface Talisman {
  row: Row<'PALACE_FUZHAO_CONF'>
  num: number
}

export function talismanOf(tid: number): Talisman[] {
  const row = TplMan.getTplInfo(TplName.PALACE_FUZHAO_CONF, tid)
  return row ? [{ row, num: (Managers.palaceMan.run?.fuZhao ?? []).filter(own => own === tid).length }] : []
}

/** Those of this run, each kind once, the most frequent first. */
export const countTalismans = (): Talisman[] =>
  [...new Set(Managers.palaceMan.run?.fuZhao)].flatMap(talismanOf).sort((a, b) => b.num - a.num)
