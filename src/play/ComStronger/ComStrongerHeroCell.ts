import { ItemType } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroTJDetailMan } from '../hero/HeroTJDetailMan'

/** A hero of a recommended line-up, by its template. A tap tells who that is. */
export class ComStrongerHeroCell extends BaseCell<number> {
  override built(): void {
    this.on('click', this, () => HeroTJDetailMan.getIns().showHero(this.dataSource))
  }

  protected override fill(tid: number): void {
    GridFactory.addItemGrid({ type: ItemType.HERO, tid }, this.part('Icon')!).mouseEnabled = false
  }
}
