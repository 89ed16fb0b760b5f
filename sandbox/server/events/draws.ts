import { ActivityMsg, KoiFishMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** The lucky draw, and that of the koi. */
export const draws: Feature[] = [
  {
    shows: {
      [ActivityMsg.LUCKYBAG_MYDATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_LUCKY_BAG)(role)), items: [], nums: [] }),
      [KoiFishMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.KOI_FISH)(role)), nums: [] }),
    },
  },
]
