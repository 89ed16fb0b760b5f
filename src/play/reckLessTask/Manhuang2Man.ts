/*
 * Confirms a grade and sends the request for it. The trial passed in is a snapshot, which `draw`
 * compares with the store to close a question that has gone stale.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { ReckLessTaskMsg, type Trial } from '../../protocol'
import { ReckLessTaskStore } from './ReckLessTaskStore'

/** Asks whether a grade is worth what it costs. */
export class Manhuang2Man extends PopupMan<'Manhuang2'> {
  static readonly getIns = single(() => new Manhuang2Man('Manhuang2'))
  private trial!: Trial
  private buff = 0

  show(trial: Trial, buff: number, lost: Item[]): void {
    // Set before opening, since `draw` reads both.
    Object.assign(this, { trial, buff })
    this.openUI()
    this._ui.list.array = lost
  }

  /** It asks for one stage only, and until that has such a grade. */
  override draw() {
    const { activeId, level, endTime } = this.trial,
      now = ReckLessTaskStore.find(activeId)
    // Asked for grade 2 at level 0, it closes once the level is 1 or the grade is 2, but stays for
    // grade 1. A new end time means another run of the activity, and a missing trial closes it
    // too.
    if (now?.level !== level || now.endTime !== endTime || now.buff >= this.buff) this.closeUI()
  }

  protected override taps(): Taps<'Manhuang2'> {
    return {
      btnSure: () => {
        this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_CBUFF_REQ, { activeId: this.trial.activeId, buff: this.buff })
        this.closeUI()
      },
      btnCancel: () => this.closeUI(),
    }
  }
}
