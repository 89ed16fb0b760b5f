import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { countTalismans } from './talismans'

/** Cards beside each other, and how high a row of them is. */
const ACROSS = 3,
  ROW = 423
const BORDER = 214

/** The talismans of this run. A tap anywhere closes it. */
export class PalaceBagMan extends PopupMan<'PalaceBag'> {
  static readonly getIns = single(() => new PalaceBagMan('PalaceBag'))
  protected override taps = () => ({})

  override draw() {
    const talismans = countTalismans(),
      { list, labNone } = this._ui
    list.array = talismans
    list.height = talismans.length > ACROSS ? 2 * ROW : ROW
    this._ui.height = list.height + BORDER
    labNone.visible = !talismans.length
  }

  protected override onClick() {
    this.closeUI()
  }
}
