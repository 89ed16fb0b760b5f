import { RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Cards of a week. */
export const weekCards: Feature[] = [
  {
    shows: {
      [RechargeMsg.SOUL_GIFT_WEEK_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.BIRTHCHART_WEEK_CARD)(role)), list: [] }),
      [RechargeMsg.TOTEM_GIFT_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.TOTEM_WEEK_CARD)(role)), list: [] }),
      [RechargeMsg.RUNE_GIFT_REC]: ({ role }) => ({
        runeCard: { activityId: 0, ...termsOf(runOf(FuncId.CYCLE_RUNE_CARD)(role)), items: [] },
      }),
      [RechargeMsg.RUNE_REFORGE_GIFT_REC]: ({ role }) => ({
        runeCard: { isOpen: !!runOf(FuncId.RUNE_WEEK_CARD)(role), active: false, gotToday: false, gotTime: 0 },
      }),
    },
  },
]
