import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** What further tries of a feature cost, beyond the free ones of a day. */
export const PlayTimesUtil = {
  /** The price of the next try, after so many were bought today; null where the tables name none. */
  getTimesTplCostObj: (funcId: number, index: number): { num: number } | null =>
    TplMan.getTplInfo(TplName.BATTLE_TIME_COST, funcId)?.[index] ?? null,
}
