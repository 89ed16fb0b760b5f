/*
 * Makes the managers for the tasks and the daily sign-in from settings alone. Both sit behind the
 * COMSER button and share the COMSER_ENTER dot besides their own.
 */
import { CombinedSerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DaysMan } from '../offer/DaysMan'
import { QuestPageMan } from '../offer/QuestPageMan'
import { DotId } from '../redDot/DotId'

export const ComSerTaskMan = QuestPageMan.of('ComSerTask', {
  funcId: FuncId.COMSER_TASK,
  dots: [DotId.COMSER_TASK_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  table: 'COM_SER_TASK',
  data: CombinedSerMsg.DATA_REC,
})

/**
 * Its single tab ties the table of days to the request that claims a day.
 */
export const ComSerSignMan = DaysMan.of('ComSerSign', {
  funcId: FuncId.COMSER_SIGN,
  dots: [DotId.COMSER_SIGN_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  data: CombinedSerMsg.SIGN_DATA_REC,
  tabs: [{ table: 'COM_SER_SIGN', claim: CombinedSerMsg.SIGN_PRIZE_REQ }],
})
