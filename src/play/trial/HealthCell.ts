import type { HeroData } from '../../frame/data/HeroData'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A hero with what is left of his health, of which each kind of item tells in its own way. */
export abstract class HealthCell<T extends { heroData: HeroData }> extends BaseCell<T> {
  /** What covers the fallen. */
  protected readonly cover: string = 'imgDead'

  /** As a share; without a word of it he is unhurt. */
  protected abstract healthOf(item: T): number | undefined

  protected override fill(item: T): void {
    const health = this.healthOf(item) ?? 1
    GridFactory.addItemGrid(item.heroData, this.part('boxCtn')!).canOprate = false
    Object.assign(this.part<ProgBar>('progHP') ?? {}, { value: health })
    this.set(this.cover, { visible: health <= 0 })
  }
}
