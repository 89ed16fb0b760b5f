import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { ThemedMan } from './ThemedMan'

/** Brocade bags are gathered until secrets open. */
export const JnzmMan = ThemedMan.of('ActivityMHMM', {
  funcId: FuncId.ACT_JNZM,
  dots: [DotId.ACT_JNZM],
  rwdDot: DotId.ACT_JNZM_RWD,
  button: TopBtnId.JNZM,
  data: TaskEventMsg.JNZM_DATA_REC,
  claim: TaskEventMsg.JNZM_GET_RWD_REQ,
  tasks: 'ACT_JNZM_TASK',
  rewards: 'ACT_JNZM_RWD',
  prop: 100219,
  tip: 1512,
})
