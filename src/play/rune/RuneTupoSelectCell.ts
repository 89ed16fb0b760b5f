import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { Partner } from './RuneTupoSelectMan'

/** A rune with a mark where it is chosen. */
export class RuneTupoSelectCell extends BaseCell<Partner> {
  protected override fill({ rune, selected }: Partner): void {
    GridFactory.addItemGrid(rune, this.part('boxCtn')!).mouseEnabled = false
    this.set('cbSelect', { selected })
  }
}
