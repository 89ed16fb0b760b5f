/*
 * Lets a caller of show have a formation chosen: it keeps the present id and a callback, builds
 * the list once the screen has opened, and hands the chosen id back on confirmation. One instance
 * is shared, so the callback of one opening must not outlive it.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** Lets the player choose a formation. */
export class FormationMan extends PopupMan<'Formation'> {
  static readonly getIns = single(() => new FormationMan('Formation'))
  private tid = 0
  private callback?: (tid: number) => void

  /** @param tid the present one */
  show(tid: number, callback: (tid: number) => void): void {
    this.tid = tid
    this.callback = callback
    this.openUI()
  }

  protected override taps(): Taps<'Formation'> {
    return { btnSure: () => this.choose() }
  }

  protected override initUI() {
    this._ui.listFormation.selectEnable = true
  }

  protected override afterOpen() {
    const { listFormation } = this._ui,
      rows = TplMan.getTplInfo(TplName.FORMATION)!,
      now = Math.max(
        0,
        rows.findIndex(({ id }) => id === this.tid),
      )
    listFormation.array = rows.map(tplInfo => ({ tplInfo, select: tplInfo.id === this.tid }))
    // An id without a row selects the first one, as findIndex then gives -1.
    listFormation.selectedIndex = now
    listFormation.scrollTo(now)
  }

  protected override afterClose() {
    this.callback = undefined
  }

  private choose() {
    // Comes before closeUI, since afterClose drops the callback.
    this.callback?.(this._ui.listFormation.selectedItem!.tplInfo.id)
    this.closeUI()
  }
}
