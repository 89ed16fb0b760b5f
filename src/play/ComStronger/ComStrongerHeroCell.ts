import { ItemType } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A hero of a recommended line-up, by its template. */
export class ComStrongerHeroCell extends BaseCell<number> {
  protected override fill(tid: number): void {
    GridFactory.addItemGrid({ type: ItemType.HERO, tid }, this.part('Icon')!).mouseEnabled = false
  }
}
