import type { Row } from '../../protocol/tables'
import { ItemType } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { merging } from './merging'

/** A hero that can be made of others, and how many of them are there. */
export class SacrificeMergeHeroCell extends BaseCell<{ row: Row<'HERO'>; dot: boolean }> {
  protected override fill({ row, dot }: { row: Row<'HERO'>; dot: boolean }): void {
    const [there, needed] = merging.getProgress(row)
    GridFactory.addItemGrid({ type: ItemType.HERO, tid: row.id }, this.part('boxCtn')!).mouseEnabled = false
    this.set('dot', { visible: dot })
    Object.assign(this.part('numPro')!, { value: there / needed })
    this.set('lab', { text: `${there}/${needed}` })
  }
}
