import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { Managers } from '../Managers'
import { BagZBchushouMan } from './BagZBchushouMan'

const ALL = [0, 1, 2, 3, 4, 5]
/** What is ticked at first: white to blue, one to three stars. */
const PLAIN = [0, 1, 2]

/** Chooses pieces to sell by their qualities and stars. Appraised and marked ones are never among them. */
export class BagZBplchushouMan extends PopupMan<'BagZBplchushou'> {
  static readonly getIns = single(() => new BagZBplchushouMan('BagZBplchushou'))

  show(): void {
    this.openUI()
    this.tick(PLAIN)
  }

  protected override taps(): Taps<'BagZBplchushou'> {
    return { btnAll: () => this.tick(this.hasAll ? [] : ALL), btnCancel: () => this.closeUI(), btnSure: () => this.choose() }
  }

  /** A box was ticked or not. */
  protected override onClick() {
    this._ui.btnAll.selected = this.hasAll
  }

  private get hasAll(): boolean {
    return this._ui.qualityChecks.chosen.length + this._ui.starChecks.chosen.length === ALL.length * 2
  }

  private tick(boxes: number[]) {
    const { qualityChecks, starChecks, btnAll } = this._ui
    qualityChecks.chosen = starChecks.chosen = boxes
    btnAll.selected = this.hasAll
  }

  private choose() {
    const { qualityChecks, starChecks } = this._ui,
      qualities = qualityChecks.chosen,
      stars = starChecks.chosen.map(box => box + 1),
      pieces = this.data.bag.equip.list.filter(
        ({ campMark, baseTpl }) => !campMark && !baseTpl.isRefine && qualities.includes(baseTpl.quality) && stars.includes(baseTpl.star),
      )
    if (!pieces.length) return Managers.noticeMan.showNotice('没有符合条件的装备')
    BagZBchushouMan.getIns().show(pieces)
    this.closeUI()
  }
}
