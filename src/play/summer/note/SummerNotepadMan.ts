import { SummerMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../../activity/event'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { run } from '../../activity/run'

/** The battle pass of summer. */
export class SummerNotepadMan extends event('SummerNotepad', {
  funcId: FuncId.SUMMER_HOLIDAY_BATTLE,
  dots: [DotId.SUMMERNOTE_ENTER],
  button: TopBtnId.SUMMERNOTE,
  data: SummerMsg.NOTEPAD_DATA_REC,
  read: run('SUMMER_NOTEPAD_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }

  protected override initUI() {
    this.setLayer(0)
  }
}
