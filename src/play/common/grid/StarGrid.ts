import { Image, Sprite } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import type { Item } from '../../../frame/util/TplQuery'
import { StarUtil } from '../StarUtil'
import { ItemGrid } from './ItemGrid'

/** The base of icons with stars along their lower edge and a picture in the upper corner. Most icons show neither, and do without the nodes. */
export abstract class StarGrid<T extends Item = Item> extends ItemGrid<T> {
  private boxStar?: Sprite
  private imgCorner?: Image

  /** To be called with every item, since the icon may have shown another one before. */
  protected showMarks(star: number, corner = ''): void {
    if (star)
      this.boxStar ??= this.ctn.addChildAt(new Sprite().pos(0, 95), this.ctn.getChildIndex(this.txtNum)).apply({ width: this.gridWidth })
    if (corner) this.imgCorner ??= this.ctn.addChild(new Image()).pos(4, 4)
    if (this.boxStar) StarUtil.addStars(star, this.boxStar, star < 10 ? 26 : 34, -14)
    if (this.imgCorner) this.imgCorner.skin = corner && ResMan.getUrl(ResType.IMAGE_BASEUI, corner)
  }
}
