import { ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

export interface Product {
  row: Row<'EQUIP'>
  /** It can be made now. */
  isReady: boolean
}

/** A piece that the forge can make. */
export class ForgeZbCell extends BaseCell<Product> {
  protected override fill({ row, isReady }: Product): void {
    GridFactory.addItemGrid({ type: ItemType.EQUIP, tid: row.id }, this.part('equGrid')!).mouseEnabled = false
    this.set('zbGridRed', { visible: isReady })
  }
}
