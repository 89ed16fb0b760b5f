import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A soul of the handbook; its icon tells more. */
export class MGTJCell extends BaseCell<Item> {
  protected override fill(soul: Item): void {
    GridFactory.addItemGrid({ ...soul, num: 0 }, this.part('boxCtn')!)
    this.set('labName', { text: soul.baseTpl?.name ?? '' })
  }
}
