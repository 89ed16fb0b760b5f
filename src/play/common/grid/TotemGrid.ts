/*
 * Draws a totem from a picture named by its tid, without a table lookup, and opens the totem's own
 * tip on a tap.
 */
import type { TapEvent } from '../../../engine'
import type { Item } from '../../../frame/util/TplQuery'
import { TotemTipsMan } from '../../hero/totem/TotemTipsMan'
import { ItemGrid } from './ItemGrid'

/** The totem of a camp, whose grade counts as its level. */
export class TotemGrid extends ItemGrid<Item & { grade: number }> {
  protected override initSize(): void {
    // Unlike SkillGrid, this sets the size of the icon alone and leaves the grid's as it is.
    this.iconWidth = 97
    this.iconHeight = 120
  }

  protected override updateInfo(): void {
    this.draw(`common/totem${this.info.tid}.png`)
  }

  protected override onClick(event: TapEvent): void {
    event.stop()
    TotemTipsMan.getIns().show(this.info)
  }

  /**
   * The grade comes from the info, so the caller has to supply it.
   */
  protected override get level(): number {
    return this.info.grade
  }
}
