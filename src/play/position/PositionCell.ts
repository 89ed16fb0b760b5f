import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { HeroEntry } from './PositionStore'

/** A hero to choose from, covered while it stands in the line-up. */
export class PositionCell extends BaseCell<HeroEntry> {
  protected override fill({ heroData, select }: HeroEntry): void {
    GridFactory.addItemGrid(heroData, this.part('boxCtn')!).canOprate = false
    this.set('imgMask', { visible: !!select })
  }
}
