import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { Choice } from './HeroChoice'

/** One of those that can be chosen, or the plus sign that leads to more of them. */
export class HeroMaterialCell extends BaseCell<Choice | null> {
  protected override fill({ heroData, propData, selected, lock }: Choice): void {
    this.set('imgGetInfo', { visible: false })
    this.mark(selected, !!lock)
    GridFactory.addItemGrid(heroData ?? propData!, this.part('boxCtn')!).mouseEnabled = false
  }

  protected override clear(): void {
    this.set('imgGetInfo', { visible: true })
    this.mark(false, false)
    GridFactory.removeGrid(this.part('boxCtn')!)
  }

  private mark(chosen: boolean, locked: boolean) {
    this.set('imgMask', { visible: chosen })
    this.set('imgLock', { visible: locked })
  }
}
