import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'
import type { GridCell } from '../common/grid/GridCell'

/** An item that can be shown in a message. */
export class ChatGridCell extends BaseCell<Item> {
  protected override fill(item: Item): void {
    this.part<GridCell>('grid')!.dataSource = item
  }
}
