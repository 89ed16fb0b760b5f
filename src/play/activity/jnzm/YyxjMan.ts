import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { ThemedMan } from './ThemedMan'

/** Dew is gathered in a wonderland, until its treasures open. */
export const YyxjMan = ThemedMan.of('ActivityMJTX', {
  funcId: FuncId.ACT_YYXJ,
  dots: [DotId.ACT_YYXJ],
  rwdDot: DotId.ACT_YYXJ_RWD,
  button: TopBtnId.YYXJ,
  data: TaskEventMsg.YYXJ_DATA_REC,
  claim: TaskEventMsg.YYXJ_GET_RWD_REQ,
  tasks: 'ACT_YYXJ_TASK',
  rewards: 'ACT_YYXJ_RWD',
  prop: 100220,
  tip: 1513,
})
