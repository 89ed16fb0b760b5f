import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { countTalismans } from './talismans'

/** The talismans of this run. A tap anywhere closes it. */
export class PalaceBagMan extends PopupMan<'PalaceBag'> {
  static readonly getIns = single(() => new PalaceBagMan('PalaceBag'))
  protected override taps = () => ({})

  override draw() {
    this._ui.list.array = countTalismans()
    this._ui.labNone.visible = !this._ui.list.array.length
  }

  protected override onClick() {
    this.closeUI()
  }
}
