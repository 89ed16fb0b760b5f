import { FuncId } from '../../protocol/FuncId'
import { ActCountTaskRankMan } from './actCountTask/ActCountTaskRankMan'
import { ActCountTaskRwdMan } from './actCountTask/ActCountTaskRwdMan'

export const ActCountTaskRank = () => ActCountTaskRankMan.getIns().show(FuncId.ACT_TASK_TOWER)
export const ActCountTaskRwd = () => ActCountTaskRwdMan.getIns().show(FuncId.ACT_TASK_TOWER)
