import type { HeroData } from '../../frame/data/HeroData'
import type { HeroBg } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroObserveMan } from './HeroObserveMan'

/** A hero of a line-up, whose card opens with a tap where there is more to tell of it. */
export class HeroObserveCell extends BaseCell<{ heroData: HeroData; heroBg?: HeroBg }> {
  override built(): void {
    this.on('click', this, () => {
      const { heroData, heroBg } = this.dataSource ?? {}
      if (heroData && heroBg) HeroObserveMan.getIns().show(heroData, heroBg)
    })
  }

  protected override fill({ heroData }: { heroData: HeroData }): void {
    GridFactory.addItemGrid(heroData, this.part('boxCtn')!).mouseEnabled = false
  }
}
