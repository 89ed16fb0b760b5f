import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { ActivityMsg } from '../../../protocol'
import { Managers } from '../../Managers'
import { rowsOf } from '../../offer/rows'

/** Chooses the grand prize of the present round; those of the others can be looked at. */
export class SecretBoxChooseMan extends PopupMan<'SecretBoxChoose'> {
  static readonly getIns = single(() => new SecretBoxChooseMan('SecretBoxChoose'))
  private chosen = 0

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
    const { srvData, round } = Managers.actSecretBoxMan
    this.chosen = srvData!.pick
    this.draw()
    this._ui.roundList.scrollTo(round - 1)
  }

  override draw() {
    if (!Managers.actSecretBoxMan.actOpen) return this.closeUI()
    const { srvData, round, actTpl } = Managers.actSecretBoxMan,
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
