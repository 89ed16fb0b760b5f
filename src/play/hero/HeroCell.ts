import type { HeroData } from '../../frame/data/HeroData'
import { FuncId } from '../../protocol/FuncId'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { PositionStore } from '../position/PositionStore'
import { HeroUtil } from './HeroUtil'

/** One of the player's heroes in the roster. Those that fight in the story bear a mark, and a dot while they can be improved. */
export class HeroCell extends BaseCell<HeroData> {
  /** Serves one hero after another, since the roster is long and changes often. */
  private icon?: ItemGrid

  protected override fill(hero: HeroData): void {
    const fights = PositionStore.checkHeroInPosition(hero.idHex!, FuncId.ADVENTURE_BOSS)
    if (this.icon) this.icon.info = hero
    else this.icon = GridFactory.addItemGrid(hero, this.part('boxCtn')!)
    this.set('imgLock', { visible: hero.isFetterHero })
    this.set('imgInPostion', { visible: fights })
    this.set('imgDot', { visible: fights && HeroUtil.canOprateBetter(hero) })
  }
}
