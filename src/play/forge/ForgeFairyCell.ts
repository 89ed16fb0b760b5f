/*
 * Draws a fairy with its dot and a bar of owned against needed fragments, counted by the first
 * entry of `make`. That entry must exist, or taking it apart throws; `ForgeFairyPage` lists only
 * rows that have one.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { ProgBarBox } from '../common/ProgBarBox'

interface Product {
  row: Row<'FAIRY'>
  isReady: boolean
}

/** A fairy that can be made of fragments, with how many of them there are. */
export class ForgeFairyCell extends BaseCell<Product> {
  protected override fill({ row, isReady }: Product): void {
    const [{ type, tid, num }] = ItemUtil.splitStr2Arr(row.make)
    // The grid takes no taps of its own.
    GridFactory.addItemGrid({ type: ItemType.FAIRY, tid: row.id }, this.part('boxCtn')!).mouseEnabled = false
    this.set('dot', { visible: isReady })
    this.part<ProgBarBox>('numPro')!.dataSource = ProgBarBox.getProgBarData(ItemUtil.getNumByType(type, tid), num)
  }
}
