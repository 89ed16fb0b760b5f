import type { Hears } from '../../frame/BaseMan'
import { ForgeMsg } from '../../protocol'
import { RecordMan } from './RecordMan'

/** Fairies that were made. */
export class ForgeFairyRecordMan extends RecordMan<'ForgeFairyRecord'> {
  private static _ins?: ForgeFairyRecordMan

  static getIns(): ForgeFairyRecordMan {
    return (ForgeFairyRecordMan._ins ??= new ForgeFairyRecordMan('ForgeFairyRecord'))
  }

  protected override hears(): Hears {
    return { [ForgeMsg.FAIRY_RECORD_REC]: ({ list }) => this.fill(list) }
  }

  protected override ask() {
    this.sendMsg(ForgeMsg.FAIRY_RECORD_REQ)
  }
}
