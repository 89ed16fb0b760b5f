import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { TowerData } from './TowerData'

/** What numbers of cleared floors bring, in rising order. */
export const clearRewards = (): Row<'TOWER_TG_RWD'>[] => TplMan.getTplInfo(TplName.TOWER_TG_RWD) ?? []

/** Whether one waits to be taken. */
export const hasClearReward = (): boolean => clearRewards().some(({ id }) => id <= TowerData.getPassLevel() && !TowerData.tgRwdGot(id))
