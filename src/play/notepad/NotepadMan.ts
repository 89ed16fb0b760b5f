import { NotepadMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { NotepadActiveMan } from './PassActiveMan'
import { PassMan } from './PassMan'
import { NotepadStore } from './PassStore'

/** The battle pass of trials. */
export const NotepadMan = PassMan.of('Notepad', {
  funcId: FuncId.WAR_ORDER,
  rules: 1521,
  dots: [DotId.NOTEPAD_ENTER],
  button: TopBtnId.NOTEPAD,
  store: NotepadStore,
  active: NotepadActiveMan,
  base: 'NOTEPAD_BASE',
  data: NotepadMsg.DATA_REC,
  exp: NotepadMsg.EXP_REC,
  buy: NotepadMsg.BUY_EXP_REQ,
  claim: NotepadMsg.PRIZE_REQ,
  tasks: { table: 'NOTEPAD_TASK', dots: [DotId.NOTEPAD_PRIZE, DotId.NOTEPAD_DAILY, DotId.NOTEPAD_WEEK] },
})
