/*
 * Shows the fairies made so far: each opening sends the request through ask(), and the answer runs
 * through hears() into the inherited fill(), which drops it if the popup has closed by then.
 */
import type { Hears } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { ForgeMsg } from '../../protocol'
import { RecordMan } from './RecordMan'

/** Fairies that were made. */
export class ForgeFairyRecordMan extends RecordMan<'ForgeFairyRecord'> {
  static readonly getIns = single(() => new ForgeFairyRecordMan('ForgeFairyRecord'))

  protected override hears(): Hears {
    return { [ForgeMsg.FAIRY_RECORD_REC]: ({ list }) => this.fill(list) }
  }

  protected override ask() {
    this.sendMsg(ForgeMsg.FAIRY_RECORD_REQ)
  }
}
