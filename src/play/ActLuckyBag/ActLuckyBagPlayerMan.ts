/*
 * Lists the places for winners from the server-wide data that the manager of the draw holds.
 */
import { single } from '../../frame/single'
import { EventPopMan } from '../activity/EventPopMan'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'

/** Who has won in the lucky draw, and how many can. */
export class ActLuckyBagPlayerMan extends EventPopMan<'ActLuckyBagPlayer'> {
  static readonly getIns = single(() => new ActLuckyBagPlayerMan('ActLuckyBagPlayer'))

  protected override get event() {
    return Managers.actLuckyBagMan
  }

  protected override fill() {
    const { slots } = this.event.shared
    // The table fixes how many places there are; one without a slot at its index is locked.
    this._ui.listCell.array = rowsOf('ACT_LUCKYBAG_NUM').map((_, i) => ({ lock: !slots[i], ms: slots[i]?.ms }))
  }
}
