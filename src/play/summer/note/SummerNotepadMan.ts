import { SummerMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { SummerNotepadActiveMan } from '../../notepad/PassActiveMan'
import { PassMan } from '../../notepad/PassMan'
import { SummerNotepadStore } from '../../notepad/PassStore'
import { DotId } from '../../redDot/DotId'

/** The battle pass of summer. */
export const SummerNotepadMan = PassMan.of('SummerNotepad', {
  funcId: FuncId.SUMMER_HOLIDAY_BATTLE,
  rules: 1523,
  dots: [DotId.SUMMERNOTE_ENTER],
  button: TopBtnId.SUMMERNOTE,
  store: SummerNotepadStore,
  active: SummerNotepadActiveMan,
  base: 'SUMMER_NOTEPAD_BASE',
  data: SummerMsg.NOTEPAD_DATA_REC,
  exp: SummerMsg.NOTEPAD_POINT_REC,
  buy: SummerMsg.NOTEPAD_BUY_REQ,
  claim: SummerMsg.NOTEPAD_PRIZE_REQ,
  tasks: { table: 'SUMMER_NOTEPAD_TASK', dots: [DotId.SUMMERNOTE_PRIZE, DotId.SUMMERNOTE_DAILY, DotId.SUMMERNOTE_WEEK] },
})
