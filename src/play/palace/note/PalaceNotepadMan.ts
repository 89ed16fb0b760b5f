import { PalaceNotepadMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { event } from '../../activity/event'
import { DotId } from '../../redDot/DotId'
import { run } from '../../activity/run'

/** The battle pass of the maze. */
export class PalaceNotepadMan extends event('PalaceNotepad', {
  funcId: FuncId.MAZE,
  dots: [DotId.ACT_MAZE_ZHANLING],
  data: PalaceNotepadMsg.DATA_REC,
  read: run('PALACE_NOTEPAD_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }

  protected override initUI() {
    this.setLayer(0)
  }
}
