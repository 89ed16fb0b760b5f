/*
 * Puts a hero's item grid into the cell's box and removes it on clear; the grid ignores the mouse,
 * so it takes no taps itself.
 */
import type { HeroData } from '../../frame/data/HeroData'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A place for somebody who goes on an errand. */
export class RewardTaskDisHeroCell extends BaseCell<HeroData | null> {
  protected override fill(hero: HeroData): void {
    GridFactory.addItemGrid(hero, this.part('boxCtn')!).mouseEnabled = false
  }

  protected override clear(): void {
    GridFactory.removeGrid(this.part('boxCtn')!)
  }
}
