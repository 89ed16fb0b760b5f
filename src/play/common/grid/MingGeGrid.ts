/*
 * Draws an item the way ItemGrid does, then lays a picture with the level written on it over the
 * bottom centre. Both nodes are made once and kept, so each later item has to set visibility,
 * picture and text anew.
 */
import { Image } from '../../../engine'
import type { MingGe } from '../../../frame/data/Bag'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { MingGeUtil } from '../../mingGe/MingGeUtil'
import { StrokeTextUtil } from '../StrokeTextUtil'
import { ItemGrid } from './ItemGrid'

/** A destiny soul, with its level on a badge that grows with it. What souls only eat has none. */
export class MingGeGrid extends ItemGrid<MingGe> {
  private badge?: Image
  private txtLevel?: ReturnType<typeof StrokeTextUtil.getStrokeText>

  protected override updateInfo(): void {
    super.updateInfo()
    if (!this.info.baseTpl) return
    this.badge ??= this.ctn.addChild(new Image()).apply({ width: 40, height: 40, centerX: 0, bottom: 0 })
    this.txtLevel ??= this.badge.addChild(StrokeTextUtil.getStrokeText('#ffffff', 25, 2)).apply({ centerX: 0, centerY: 0 })
    // Below 6 gives star0, 6 to 9 star1 and from 10 on star2: level 9 still shows star1.
    const level = MingGeUtil.getLevel(this.info),
      rank = level < 6 ? 0 : level < 10 ? 1 : 2
    // The level text is a child of the badge and hides with it.
    this.badge.visible = this.info.baseTpl.type !== 0
    this.badge.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `star${rank}.png`)
    this.txtLevel.text = level
  }
}
