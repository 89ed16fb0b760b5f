/*
 * Lists the targets held by Managers.comSerTarget, each joined with its table row and a claim that
 * sends its tid. It keeps no data of its own, so srvData must have arrived before fill runs.
 */
import { single } from '../../frame/single'
import { CombinedSerMsg } from '../../protocol'
import { EventPopMan } from '../activity/EventPopMan'
import { Managers } from '../Managers'
import { findRow } from '../offer/rows'
import { questsOf } from '../offer/quests'

/** All targets of the whole server, and what each brings to everybody. */
export class ComSerTargetPrizeMan extends EventPopMan<'ComSerTargetPrize'> {
  static readonly getIns = single(() => new ComSerTargetPrizeMan('ComSerTargetPrize'))

  protected override get event() {
    return Managers.comSerTarget
  }

  protected override fill() {
    this._ui.listCell.array = questsOf(
      this.event.srvData!.list,
      tid => findRow('COM_SER_TARGET', tid),
      tid => this.sendMsg(CombinedSerMsg.TARGET_PRIZE_REQ, { tid }),
    )
  }
}
