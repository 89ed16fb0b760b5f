import { DataMan } from '../../frame/DataMan'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ArenaStore } from './ArenaStore'

/** The player's last fights of the arena, and those that he has suffered. */
export class ArenaRecordMan extends PopupMan<'ArenaRecord'> {
  static readonly getIns = single(() => new ArenaRecordMan('ArenaRecord'))

  protected override taps(): Taps<'ArenaRecord'> {
    return {}
  }

  protected override afterOpen() {
    this.noteReading()
  }

  /** What has come meanwhile was read, too. */
  protected override afterClose() {
    this.noteReading()
  }

  override draw() {
    const { recordList, noAnythingBox } = this._ui,
      { records = [] } = ArenaStore.data ?? {}
    recordList.array = records
    noAnythingBox.visible = !records.length
  }

  private noteReading() {
    this.data.master.writeNoteBook(ArenaStore.OPENARENARECORDTIME, Math.floor(TimeUtil.getTimeStamp()))
    // the dots of the arena go out
    DataMan.dataChanged()
  }
}
