import { ActPersonMsg, SuperGiftMsg, WorldBossMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Super gifts, packs whose contents are chosen, what boss money becomes. */
export const choices: Feature[] = [
  {
    shows: {
      [SuperGiftMsg.SUPER_GIFT_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.VALUE_PACK)(role)), times: {} }),
      [ActPersonMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_PRESON)(role)), items: [] }),
      [WorldBossMsg.EXCHANGE_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.WORLD_BOSS_EXCHANGE)(role)), items: [] }),
    },
  },
]
