import type { Item } from '../../frame/util/TplQuery'
import { ItemCell } from '../common/grid/GridCell'

/** A reward that is given up for a grade. */
export class ReckLessTaskGridCell extends ItemCell<Item> {
  protected override fill(item: Item): void {
    this.showItem(item, item.num)
  }
}
