/*
 * Draws one day in the row of carnival days and hands a click on it back to whoever filled the
 * cell. It knows no rules itself: which day is open, chosen or has something waiting is decided
 * outside and comes in ready to show.
 */
import type { Item } from '../../../frame/util/TplQuery'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** A day of the carnival. */
export interface CarnivalDay {
  /** The best that is sold on it. */
  item?: Item
  state: string
  isOpen: boolean
  isChosen: boolean
  /** Something waits that costs nothing. */
  isReady: boolean
  press(): unknown
}

export class QRLLCell extends BaseCell<CarnivalDay> {
  override built(): void {
    this.on('click', this, () => this.dataSource.press())
  }

  protected override fill({ item, state, isOpen, isChosen, isReady }: CarnivalDay): void {
    // The number is set to 0 as the picture stands for the day, not for an amount. The grid takes
    // no mouse, so that a click on it reaches the cell.
    if (item) GridFactory.addItemGrid({ ...item, num: 0 }, this.part('boxCtn')!).mouseEnabled = false
    this.set('card', { gray: !isOpen })
    this.set('boxCtn', { gray: !isOpen })
    this.set('labState', { text: state })
    this.set('selectBox', { visible: isChosen })
    this.set('dot', { visible: isReady })
  }
}
