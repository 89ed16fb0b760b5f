import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { findRow } from '../offer/rows'

/** A lit prize stands out by its size too. */
const LIT = 1.14

/** A prize on the plate, by its row. */
export class TreasurePropCell extends BaseCell<number> {
  set isLit(isLit: boolean) {
    this.set('selectBox', { visible: isLit })
    this.scale(isLit ? LIT : 1)
  }

  protected override fill(id: number): void {
    const row = findRow('TREASURE_PROP', id)
    this.set('propGrid', { visible: !!row })
    if (row) GridFactory.addItemGrid(ItemUtil.parseItemStr(row.item), this.part('propGrid')!)
    this.set('specialBack', { visible: !!row?.special })
    this.set('specialTag', { visible: !!row?.special })
  }
}
