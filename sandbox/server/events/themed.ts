import { TaskEventMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** Brocade bags, wonderland, merit book. */
export const themed: Feature[] = [
  {
    shows: {
      [TaskEventMsg.JNZM_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_JNZM)(role)), list: [] }),
      [TaskEventMsg.YYXJ_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_YYXJ)(role)), list: [] }),
      [TaskEventMsg.GLB_DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.ACT_GLB)(role)), list: [] }),
    },
  },
]
