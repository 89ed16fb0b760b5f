import type { Item } from '../../frame/util/TplQuery'
import { ItemCell } from '../common/grid/GridCell'

/** A reward, told from others when only the first clear brings it. */
export class TowerRwdCell extends ItemCell<{ item: Item; first?: boolean }> {
  protected override fill({ item, first = false }: { item: Item; first?: boolean }): void {
    this.showItem(item, item.num)
    this.set('first', { visible: first })
  }
}
