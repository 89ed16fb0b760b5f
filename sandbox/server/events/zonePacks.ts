import { ActZoneLimitMsg, RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Packs that the whole server buys. */
export const zonePacks: Feature[] = [
  {
    shows: {
      [ActZoneLimitMsg.MYDATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.CYCLY_ZONE_LIMIT)(role)), items: [], list: [] }),
      [RechargeMsg.ZONE_LIMIT_MY_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ZONE_LIMIT)(role)), items: [], list: [] }),
    },
  },
]
