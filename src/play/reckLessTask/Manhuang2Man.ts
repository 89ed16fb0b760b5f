import { BaseMan, type Taps } from '../../frame/BaseMan'
import type { Item } from '../../frame/util/TplQuery'
import { ReckLessTaskMsg } from '../../protocol'

/** Asks whether a grade is worth what it costs. */
export class Manhuang2Man extends BaseMan<'Manhuang2'> {
  private static _ins?: Manhuang2Man
  private choice = { activeId: 0, buff: 0 }

  static getIns(): Manhuang2Man {
    return (Manhuang2Man._ins ??= new Manhuang2Man('Manhuang2'))
  }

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

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
