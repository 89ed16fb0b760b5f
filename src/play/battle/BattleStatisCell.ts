import { clock } from '../../engine'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { BattleStatis } from './BattleStatisMan'

const FILL_MS = 500

/** A hero with what it did in a fight; the best of its side are marked. */
export class BattleStatisCell extends BaseCell<BattleStatis> {
  protected override fill({ heroData, done, most, type }: BattleStatis): void {
    const bar = this.part<ProgBar>('progBar')!
    GridFactory.addItemGrid(heroData, this.part('boxCtn')!)
    this.set('labNum', { text: `${Math.floor(done[type])}` })
    this.set('imgMvp', { visible: done[type] === most[type] })
    bar.value = 0
    clock.tween<ProgBar>(bar, { value: done[type] / most[type] }, FILL_MS)
  }
}
