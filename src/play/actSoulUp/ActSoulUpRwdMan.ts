/*
 * Lists the event's prayer rewards as quests, from the data that the event manager holds. A press
 * on a quest with state 0 leads to the prayers through that manager, which closes this popup on
 * the way; other quests keep what `questsOf` gave them.
 */
import { single } from '../../frame/single'
import { SoulUpMsg } from '../../protocol'
import { EventPopMan } from '../activity/EventPopMan'
import { Managers } from '../Managers'
import { questsOf } from '../offer/quests'
import { findRow } from '../offer/rows'

/** The behaviour that leads to the prayers. */
const PRAY = 62

/** What so many prayers bring. */
export class ActSoulUpRwdMan extends EventPopMan<'ActSoulUpRwd'> {
  static readonly getIns = single(() => new ActSoulUpRwdMan('ActSoulUpRwd'))

  protected override get event() {
    return Managers.actSoulUpMan
  }

  protected override fill() {
    // The event's data must have arrived by now, as nothing here stands in for it.
    this._ui.listCell.array = questsOf(
      this.event.srvData!.list,
      tid => {
        const row = findRow('ACT_SOULUP_PRIZE', tid)
        // The prayers asked for become both the text and the goal.
        return row && { ...row, info: `兽魂祈祷${row.times}次`, num: row.times, actionId: PRAY }
      },
      tid => this.sendMsg(SoulUpMsg.PRIZE_REQ, { tid }),
    ).map(quest => (quest.state ? quest : { ...quest, press: () => this.event.goPray() }))
  }
}
