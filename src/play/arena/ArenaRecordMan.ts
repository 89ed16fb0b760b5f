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
    this.noteReading(Math.floor(TimeUtil.getTimeStamp()))
  }

  /** What has come meanwhile was read, too; an attack of the last seconds may still be to come. */
  protected override afterClose() {
    const { records = [] } = ArenaStore.data ?? {},
      opened = this.data.master.readNoteBook(ArenaStore.OPENARENARECORDTIME) ?? 0
    this.noteReading(Math.max(opened, ...records.map(({ time }) => time)))
  }

  override draw() {
    const { recordList, noAnythingBox } = this._ui,
      { records = [] } = ArenaStore.data ?? {}
    recordList.array = records
    noAnythingBox.visible = !records.length
  }

  private noteReading(moment: number) {
    this.data.master.writeNoteBook(ArenaStore.OPENARENARECORDTIME, moment)
    // the dots of the arena go out
    DataMan.dataChanged()
  }
}
