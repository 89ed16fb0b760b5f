import { LimitSkinMsg, SoulUpMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Rare souls, and skins for a time. */
export const souls: Feature[] = [
  {
    shows: {
      [SoulUpMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.SOUL_CALL_UP)(role)), list: [], times: 0, m0: 0 }),
      [LimitSkinMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.SKIN_MALL)(role)), items: [] }),
    },
  },
]
