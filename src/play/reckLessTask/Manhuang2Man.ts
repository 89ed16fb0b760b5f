import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { ReckLessTaskMsg } from '../../protocol'

/** Asks whether a grade is worth what it costs. */
export class Manhuang2Man extends PopupMan<'Manhuang2'> {
  static readonly getIns = single(() => new Manhuang2Man('Manhuang2'))
  private choice = { activeId: 0, buff: 0 }

  show(activeId: number, buff: number, lost: Item[]): void {
    this.choice = { activeId, buff }
    this.openUI()
    this._ui.list.array = lost
  }

  protected override taps(): Taps<'Manhuang2'> {
    return {
      btnSure: () => {
        this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_CBUFF_REQ, this.choice)
        this.closeUI()
      },
      btnCancel: () => this.closeUI(),
    }
  }
}
