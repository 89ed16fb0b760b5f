import type { HeroData } from '../../frame/data/HeroData'
import type { HeroBg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroObserveCell } from '../hero/HeroObserveCell'

/** A cell of a recorded line-up, with or without a hero. */
export interface VideoSlot {
  heroData?: HeroData
  heroBg?: HeroBg
}

export class VideoHeroIconCell extends HeroObserveCell {
  protected override fill({ heroData }: VideoSlot): void {
    if (heroData) super.fill({ heroData })
    else GridFactory.removeGrid(this.part('boxCtn')!)
  }
}
