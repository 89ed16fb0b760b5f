import { TaskEventMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** The seven-day trial carnival. */
export const carnival: Feature[] = [
  {
    shows: {
      [TaskEventMsg.QRLL_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_QRLL)(role)), day: 1, list: [], items: [] }),
    },
  },
]
