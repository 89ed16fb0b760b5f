import { ActivityMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Heroes who fall back, and those who become others. */
export const changes: Feature[] = [
  {
    shows: {
      [ActivityMsg.TIMECHANGE_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.LIMIT_CHANGE)(role)) }),
    },
  },
]
