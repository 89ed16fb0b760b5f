import { LimitSkinMsg, SoulUpMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { souls as tables } from '../../templates/events/souls'
import { runOf } from '../calendar'
import { packs } from '../offers'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Rare souls, and skins for a time. */
export const souls: Feature[] = [
  packs({ data: LimitSkinMsg.DATA_REC, rows: tables.LIMIT_SKIN_SHOP_ITEMS, during: runOf(FuncId.SKIN_MALL) }),
  {
    shows: {
      [SoulUpMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.SOUL_CALL_UP)(role)), list: [], times: 0, m0: 0 }),
    },
  },
]
