/*
 * Opens a popup with the rewards of an item string; a tap on one of them has PreviewRwdTipMan name
 * it.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { PreviewRwdTipMan } from './PreviewRwdTipMan'

/** Shows what can be won, before it is. */
export class RewardPreviewMan extends PopupMan<'PreviewAwdWin'> {
  static readonly getIns = single(() => new RewardPreviewMan('PreviewAwdWin'))

  /** Shows the items of an item string. */
  showByStr(text: string): void {
    // Opened before the list is filled, because the list is reached through `_ui`.
    this.openUI()
    this._ui.prizeList.array = ItemUtil.splitStr2Arr(text)
  }

  protected override initUI() {
    const { prizeList } = this._ui
    // The tapped cell goes along as the anchor, since the tip places itself above the cell's upper
    // edge.
    prizeList.clickHandler = (item, index) => PreviewRwdTipMan.getIns().show(item, prizeList.getCell(index)!)
  }

  protected override taps(): Taps<'PreviewAwdWin'> {
    return { btnSure: () => this.closeUI() }
  }
}
