import { ActTaskMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

const funcIds = [
  FuncId.ACT_TASK_TOWER,
  FuncId.ACT_TASK_EXPEDITION,
  FuncId.ACT_TASK_ENDLESS,
  FuncId.ACT_TASK_RWD_TASK,
  FuncId.ACT_TASK_ARENA,
  FuncId.ACT_TASK_SIGN,
  FuncId.ACT_TASK_UP_STAR,
  FuncId.ACT_TASK_QUICK_BATTLE,
  FuncId.ACT_TASK_RECHARGE,
  FuncId.ACT_TASK_GOLD,
  FuncId.ACT_RUNE_REFORGE,
  FuncId.ACT_SOUL_PRAY,
]

/** Contests and tasks. */
export const contests: Feature[] = [
  {
    shows: {
      [ActTaskMsg.DATA_REC]: ({ role }) => ({
        data: funcIds.map(funcId => ({ funcId, activityId: 0, ...termsOf(runOf(funcId)(role)), list: [] })),
      }),
    },
  },
]
