import { EliteCallMsg, LimitEliteCallMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Calls for a chosen hero. */
export const calls: Feature[] = [
  {
    shows: {
      [EliteCallMsg.DATA_REC]: ({ role }) => ({
        ...termsOf(runOf(FuncId.ELITE_CALL)(role)),
        heroId: 0,
        list: [],
        times: 0,
        left: 150,
        freeTime: 0,
      }),
      [LimitEliteCallMsg.DATA_REC]: ({ role }) => ({
        ...termsOf(runOf(FuncId.LIMIT_HERO_CALL)(role)),
        list: [],
        times: 0,
        left: 150,
        freeTime: 0,
      }),
    },
  },
]
