/*
 * Lists the grand prizes of all rounds and lets one be picked. A tap on a prize changes only the
 * local choice and redraws; the server hears of it when btnSure sends the id, after which the
 * popup closes. A choice that was not confirmed is lost, since each opening starts from the
 * server's record again.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { ActivityMsg } from '../../../protocol'
import { Managers } from '../../Managers'
import { rowsOf } from '../../offer/rows'
import { EventPopMan } from '../EventPopMan'

/** Chooses the grand prize of the present round; those of the others can be looked at. */
export class SecretBoxChooseMan extends EventPopMan<'SecretBoxChoose'> {
  static readonly getIns = single(() => new SecretBoxChooseMan('SecretBoxChoose'))
  /**
   * Id of the picked prize; 0 means none, and then btnSure shows a notice and sends nothing.
   */
  private chosen = 0

  protected override get event() {
    return Managers.actSecretBoxMan
  }

  protected override taps(): Taps<'SecretBoxChoose'> {
    return {
      btnCancel: () => this.closeUI(),
      btnSure: () => {
        if (!this.chosen) return Managers.noticeMan.showNotice('请先选择终极大奖')
        this.sendMsg(ActivityMsg.SECRET_SET_REQ, { tid: this.chosen })
        this.closeUI()
      },
    }
  }

  protected override afterOpen() {
    const { srvData, round } = this.event
    this.chosen = srvData!.pick
    this.draw()
    // Rounds count from 1 and list places from 0, so round 3 scrolls to place 2.
    this._ui.roundList.scrollTo(round - 1)
  }

  protected override fill() {
    const { srvData, round, actTpl } = this.event,
      prizes = rowsOf('ACT_SECRET_ROUND')
    this._ui.roundList.array = Array.from({ length: actTpl.prizeGroupMax }, (_, i) => ({
      round: i + 1,
      list: prizes
        .filter(prize => prize.round === i + 1)
        .map(({ id, rwd, num }) => ({
          rwd,
          num,
          times: srvData!.got.filter(tid => tid === id).length,
          isLocked: i + 1 !== round,
          selected: id === this.chosen,
          choose: () => {
            this.chosen = id
            this.draw()
          },
        })),
    }))
  }
}
