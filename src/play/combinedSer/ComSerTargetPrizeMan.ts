import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { CombinedSerMsg } from '../../protocol'
import { Managers } from '../Managers'
import { findRow } from '../offer/rows'
import { questsOf } from '../offer/quests'

/** All targets of the whole server, and what each brings to everybody. */
export class ComSerTargetPrizeMan extends PopupMan<'ComSerTargetPrize'> {
  static readonly getIns = single(() => new ComSerTargetPrizeMan('ComSerTargetPrize'))

  override draw() {
    const { srvData } = Managers.comSerTarget
    if (!srvData?.list.length) return this.closeUI()
    this._ui.listCell.array = questsOf(
      srvData.list,
      tid => ({ ...findRow('COM_SER_TARGET', tid)!, kind: 0, actionId: 0 }),
      tid => this.sendMsg(CombinedSerMsg.TARGET_PRIZE_REQ, { tid }),
    )
  }

  protected override taps(): Taps<'ComSerTargetPrize'> {
    return {}
  }
}
