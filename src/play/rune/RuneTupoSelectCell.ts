import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { Partner } from './RuneTupoSelectMan'
import { RuneUtil } from './RuneUtil'

/** A rune with its score, and a mark where it is chosen. */
export class RuneTupoSelectCell extends BaseCell<Partner> {
  protected override fill({ rune, selected }: Partner): void {
    GridFactory.addItemGrid(rune, this.part('boxCtn')!).mouseEnabled = false
    this.set('labCP', { text: `评分:${RuneUtil.getScore(rune)}` })
    this.set('cbSelect', { selected })
  }
}
