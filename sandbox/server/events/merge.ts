import { CombinedSerMsg, HefuGiftMsg } from '../../../src/protocol'
import { afterMerge } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** What happens after servers were joined. */
export const merge: Feature[] = [
  {
    shows: {
      [CombinedSerMsg.DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), list: [] }),
      [CombinedSerMsg.TARGET_DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), list: [] }),
      [CombinedSerMsg.REPAY_DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), paid: 0, got: false }),
      [CombinedSerMsg.SIGN_DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), day: 1, got: [] }),
      [HefuGiftMsg.RWD_DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), rwd: '0:1:1000', got: false }),
    },
  },
]
