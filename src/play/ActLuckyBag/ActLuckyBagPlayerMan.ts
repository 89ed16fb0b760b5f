import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'

/** Who has won in the lucky draw, and how many can. */
export class ActLuckyBagPlayerMan extends PopupMan<'ActLuckyBagPlayer'> {
  static readonly getIns = single(() => new ActLuckyBagPlayerMan('ActLuckyBagPlayer'))
  protected override taps = () => ({})

  override draw() {
    const { actOpen, shared } = Managers.actLuckyBagMan
    if (!actOpen) return this.closeUI()
    this._ui.listCell.array = rowsOf('ACT_LUCKYBAG_NUM').map((_, i) => ({ lock: !shared.slots[i], ms: shared.slots[i]?.ms }))
  }
}
