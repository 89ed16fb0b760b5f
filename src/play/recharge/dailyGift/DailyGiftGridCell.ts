import type { Item } from '../../../frame/util/TplQuery'
import { ItemCell } from '../../common/grid/GridCell'

export type DoubledItem = Item & { double?: boolean }

/** A reward of a daily pack, with a ribbon on what counts twice. */
export class DailyGiftGridCell extends ItemCell<DoubledItem> {
  protected override fill(item: DoubledItem): void {
    this.showItem(item, item.num)
    this.set('double', { visible: !!item.double })
  }
}
