import { HangDropMsg, SummerMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf, summer } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** What tokens buy, and the gifts of summer days. */
export const tokens: Feature[] = [
  {
    shows: {
      [HangDropMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_HANG_DROP)(role)), items: [] }),
      [SummerMsg.LOGIN_DATA_REC]: ({ role }) => ({ data: { activityId: 0, ...termsOf(summer(role)), gotMap: {}, buyMap: {} } }),
      [SummerMsg.DROP_DATA_REC]: ({ role }) => ({ data: { activityId: 0, ...termsOf(summer(role)), dropItemNum: 0, items: [] } }),
    },
  },
]
