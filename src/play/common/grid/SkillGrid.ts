/*
 * Shows the icon of the SKILL row that the tid names, and nothing else, since `updateInfo()`
 * leaves out the drawing of the base class. Icon and level both come from that row, looked up at
 * each access, so a level in the info itself has no effect.
 */
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Row, TplName } from '../../../protocol/tables'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { SkillTipsMan } from '../../skill/SkillTipsMan'
import { ItemGrid } from './ItemGrid'
import type { TapEvent } from '../../../engine'

/** The round sign of a skill. */
export class SkillGrid extends ItemGrid {
  protected override initSize(): void {
    this.gridWidth = this.iconWidth = 90
    this.gridHeight = this.iconHeight = 92
  }

  protected override updateInfo(): void {
    // A tid without a row draws an empty path, and its level counts as 0.
    this.draw(this.skill ? ResMan.getUrl(ResType.IMAGE_ICON, this.skill.icon) : '')
  }

  protected override get level(): number {
    return this.skill?.level ?? 0
  }

  protected override onClick(event: TapEvent): void {
    // Keeps the tap from the cell around the icon, which would otherwise react as well.
    event.stop()
    SkillTipsMan.show(this.info)
  }

  private get skill(): Row<'SKILL'> | null {
    return TplMan.getTplInfo(TplName.SKILL, this.info.tid)
  }
}
