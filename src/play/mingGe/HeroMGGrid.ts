/*
 * Fills in what a hero's slot needs to know when it holds destiny souls: what is worn, what is
 * missing to open it, and where a tap leads. Everything is derived from the cell's `dataSource`,
 * with the slot's table row looked up by its position. A position without a row is treated as not
 * opened yet.
 */
import type { Label, Sprite } from '../../engine'
import type { MingGe } from '../../frame/data/Bag'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { HeroSlot } from '../hero/HeroSlot'
import { HeroUtil } from '../hero/HeroUtil'
import { DestinyTipsMan } from './DestinyTipsMan'
import { MingGeChooseMan } from './MingGeChooseMan'

/** A slot for a destiny soul. One that the tables don't know is still to come, as its layout says. */
export class HeroMGGrid extends HeroSlot<MingGe> {
  /** What the layout has written on the lock. */
  private words = ''

  override built(): void {
    super.built()
    // Read while building, so that `lacks` can give back the layout's own wording for a slot
    // without a row.
    this.words = this.part<Label>('labLock')!.text
  }

  protected override get worn(): MingGe | undefined {
    return this.dataSource.heroData.mingGeDic[this.dataSource.pos]
  }

  protected override get hasBetter(): boolean {
    return HeroUtil.canMingGeOnOne(this.dataSource.heroData, this.row!)
  }

  protected override get lacks(): string[] {
    const { row } = this
    if (!row) return [this.words]
    // With `heroStar` 9 a hero of 8 stars lacks one thing, "9星解锁"; at 9 stars the list is empty
    // and the slot is open.
    return this.dataSource.heroData.baseTpl.star < row.heroStar ? [`${row.heroStar}星解锁`] : []
  }

  protected override get refusal(): string {
    return this.row ? `${this.row.heroStar}星开启` : '当前版本未开放'
  }

  protected override lead(worn?: MingGe): void {
    const { pos, heroData } = this.dataSource
    // The 1 tells the tip that the hero wears the soul, which brings the buttons for taking off
    // and replacing. An empty slot goes straight to the choice, for the type that the row allows.
    if (worn) DestinyTipsMan.getIns().show(worn, 1, heroData.idHex!, pos)
    else MingGeChooseMan.getIns().show(this.row!.type, null, heroData.idHex!, pos)
  }

  /** The setting is its frame. */
  protected override addIcon(worn: MingGe, box: Sprite): ItemGrid {
    const icon = super.addIcon(worn, box)
    icon.hideBg()
    return icon
  }

  /**
   * Looked up anew each time, so it follows the cell when that is given another slot.
   */
  private get row(): Row<'MING_GE_POSITION'> | null {
    return TplMan.getTplInfo(TplName.MING_GE_POSITION, this.dataSource.pos)
  }
}
