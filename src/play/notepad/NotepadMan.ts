import { NotepadMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** The battle pass of trials. */
export class NotepadMan extends event('Notepad', {
  funcId: FuncId.WAR_ORDER,
  dots: [DotId.NOTEPAD_ENTER],
  button: TopBtnId.NOTEPAD,
  data: NotepadMsg.DATA_REC,
  read: run('NOTEPAD_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }

  protected override initUI() {
    this.setLayer(0)
  }
}
