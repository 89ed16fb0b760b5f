import { ActivityMsg, GoldenEggMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Golden eggs and the secret box. */
export const eggs: Feature[] = [
  {
    shows: {
      [GoldenEggMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.GOLDEN_EGG)(role)), rmb: 0, m1: 0, times: 0, bought: 0 }),
      [ActivityMsg.SECRET_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.SECRETBOX)(role)), turn: 1, pick: 0, cards: {}, got: [] }),
    },
  },
]
