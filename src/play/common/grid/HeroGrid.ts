import { Image, Sprite } from '../../../engine'
import { HeroData } from '../../../frame/data/HeroData'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import type { Item } from '../../../frame/util/TplQuery'
import type { Row } from '../../../protocol/tables'
import { StarUtil } from '../StarUtil'
import { ItemGrid } from './ItemGrid'

/** A hero's portrait, with camp, level and stars. */
export class HeroGrid extends ItemGrid<Item & { level?: number }> {
  private imgCamp = this.ctn.addChild(new Image()).pos(4, 4)
  private labLevel = this.addNumber(22)
  private boxStar = this.ctn.addChild(new Sprite()).pos(0, 95)

  constructor() {
    super()
    this.labLevel.apply({ right: 10, top: 6 })
    this.boxStar.width = this.gridWidth
    this.ctn.addChild(this.txtNum)
  }

  /** Who comes in a number, as prizes do, tells about himself. Somebody's own is his cell's affair, and who stands for a kind is nobody. */
  protected override get showTip() {
    const { num, baseTpl } = this.info,
      isPrize = num !== undefined && !(this.info instanceof HeroData) && !!(baseTpl as Row<'HERO'> | undefined)?.protoId
    return isPrize ? super.showTip : undefined
  }

  protected override updateInfo(): void {
    super.updateInfo()
    const { baseTpl, level } = this.info,
      { camp = 0, star = 0 } = (baseTpl as Row<'HERO'> | undefined) ?? {}
    this.imgCamp.skin = camp ? ResMan.getUrl(ResType.IMAGE_BASEUI, `camp_hero${camp}.png`) : ''
    this.labLevel.text = level || ''
    StarUtil.addStars(star, this.boxStar, star < 10 ? 26 : 34, -14)
  }
}
