import { type Item, TplQuery } from '../../../frame/util/TplQuery'
import { BaseCell } from '../BaseCell'
import { GridFactory } from './GridFactory'

/** The usual cell of rewards: an item with its name and its count, as far as the layout has places for them. */
export class GridCell extends BaseCell {
  protected override fill(item?: Item): void {
    if (!item) return
    const labNum = this.getChildByName('labNum')
    this.set('labNum', { text: `${item.num}` })
    this.showItem(item, labNum ? 0 : item.num)
  }

  /** Icons and name; the icons show their count themselves, unless that is 0. */
  protected showItem(item: Item, num?: number): void {
    if (!item.baseTpl) TplQuery.queryItem(item)
    const boxCtn = this.getChildByName('boxCtn'),
      boxWealth = this.getChildByName('boxWealth')
    if (boxCtn) GridFactory.addItemGrid(num === item.num ? item : { ...item, num }, boxCtn)
    if (boxWealth) GridFactory.addWealthGridByInfo(item, boxWealth)
    this.set('labName', { text: item.baseTpl?.name ?? '' })
  }
}
