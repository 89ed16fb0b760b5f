/*
 * Draws one place in the list of prayer finds, either an item grid or an empty background.
 */
import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A find that waits, or a place for one. */
export class MingGePrayCell extends BaseCell<Item | { tid?: undefined }> {
  protected override fill(item: Item | { tid?: undefined }): void {
    // The screen fills free places with empty objects, so a missing tid marks them.
    const isFind = item.tid !== undefined
    this.set('boxCtn', { visible: isFind })
    this.set('gridBack', { visible: !isFind })
    if (isFind) GridFactory.addItemGrid(item, this.part('boxCtn')!)
  }
}
