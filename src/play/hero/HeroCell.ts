import type { HeroData } from '../../frame/data/HeroData'
import { FuncId } from '../../protocol/FuncId'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { PositionStore } from '../position/PositionStore'
import { HeroUtil } from './HeroUtil'

/** One of the player's heroes in the roster. Those that fight in the story bear a mark, and a dot while they can be improved. */
export class HeroCell extends BaseCell<HeroData> {
  protected override fill(hero: HeroData): void {
    const fights = PositionStore.checkHeroInPosition(hero.idHex!, FuncId.ADVENTURE_BOSS)
    GridFactory.addItemGrid(hero, this.part('boxCtn')!)
    this.set('imgLock', { visible: hero.isFetterHero })
    this.set('imgInPostion', { visible: fights })
    this.set('imgDot', { visible: fights && HeroUtil.canOprateBetter(hero) })
  }
}
