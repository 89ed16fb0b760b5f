import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { SoulUpMsg } from '../../protocol'
import { Managers } from '../Managers'
import { questsOf } from '../offer/quests'
import { findRow } from '../offer/rows'

/** The behaviour that leads to the prayers. */
export const PRAY = 62

/** What so many prayers bring. */
export class ActSoulUpRwdMan extends PopupMan<'ActSoulUpRwd'> {
  static readonly getIns = single(() => new ActSoulUpRwdMan('ActSoulUpRwd'))

  override draw() {
    const { actSoulUpMan } = Managers
    if (!actSoulUpMan.actOpen) return this.closeUI()
    this._ui.listCell.array = questsOf(
      actSoulUpMan.srvData!.list,
      tid => {
        const row = findRow('ACT_SOULUP_PRIZE', tid)
        return row && { ...row, info: `兽魂祈祷${row.times}次`, num: row.times, kind: 0, actionId: PRAY }
      },
      tid => this.sendMsg(SoulUpMsg.PRIZE_REQ, { tid }),
    ).map(quest => (quest.state ? quest : { ...quest, press: () => actSoulUpMan.goPray() }))
  }

  protected override taps(): Taps<'ActSoulUpRwd'> {
    return {}
  }
}
