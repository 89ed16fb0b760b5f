/*
 * Shows one item of a gift with its name and count; the sold mark is set on each fill, so a reused
 * cell does not keep an old one.
 */
import { StrUtil } from '../../../frame/util/StrUtil'
import type { ItemObj } from '../../../frame/util/ItemUtil'
import { ItemCell } from '../../common/grid/GridCell'

/** Something that a super gift holds. */
export class SuperGiftDownCell extends ItemCell<{ item: ItemObj; isSold: boolean }> {
  protected override fill({ item, isSold }: { item: ItemObj; isSold: boolean }): void {
    this.showItem(item, 0)
    this.set('itemName', { text: item.baseTpl.name })
    this.set('labNum', { text: `×${StrUtil.num2Str(item.num)}` })
    this.set('imgSaleOut', { visible: isSold })
  }
}
