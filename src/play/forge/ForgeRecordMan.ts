/*
 * Shows the equipment made so far: opening the popup makes the base class call ask(), and the
 * answer reaches its list through hears() and fill(), so the list is as fresh as the last opening.
 */
import type { Hears } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { ForgeMsg } from '../../protocol'
import { RecordMan } from './RecordMan'

/** Equipment that was made. */
export class ForgeRecordMan extends RecordMan<'ForgeRecord'> {
  static readonly getIns = single(() => new ForgeRecordMan('ForgeRecord'))

  protected override hears(): Hears {
    return { [ForgeMsg.FORGER_RECORD_REC]: ({ list }) => this.fill(list) }
  }

  protected override ask() {
    this.sendMsg(ForgeMsg.FORGER_RECORD_ASK)
  }
}
