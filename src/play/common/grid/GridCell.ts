import { type Item, TplQuery } from '../../../frame/util/TplQuery'
import { BaseCell } from '../BaseCell'
import { GridFactory } from './GridFactory'

/** The base of cells that show an item, whatever else they say of it. */
export abstract class ItemCell<T> extends BaseCell<T> {
  /** Icons and name; the icons show their count themselves, unless that is 0. */
  protected showItem(item: Item, num?: number): void {
    if (!item.baseTpl) TplQuery.queryItem(item)
    const boxCtn = this.part('boxCtn'),
      boxWealth = this.part('boxWealth')
    if (boxCtn) GridFactory.addItemGrid(num === item.num ? item : { ...item, num }, boxCtn)
    if (boxWealth) GridFactory.addWealthGridByInfo(item, boxWealth)
    this.set('labName', { text: item.baseTpl?.name ?? '' })
  }
}

/** The usual cell of rewards: an item with its name and its count, as far as the layout has places for them. */
export class GridCell extends ItemCell<Item> {
  protected override fill(item: Item): void {
    this.set('labNum', { text: `${item.num}` })
    this.showItem(item, this.part('labNum') ? 0 : item.num)
  }
}
