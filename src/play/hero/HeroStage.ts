import type { Image, Label, Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { StarUtil } from '../common/StarUtil'
import { UIRole } from '../common/UIRole'

interface Parts {
  boxModel: Sprite
  imgCamp: Image
  labName: Label
  boxStar: Sprite
}

/** Shows a hero in the landscape of its screen: its figure, which answers touches, its name and its stars. */
export class HeroStage {
  private readonly role = new UIRole()

  constructor(private readonly ui: Parts) {
    const { boxModel } = ui
    boxModel.addChild(this.role).pos(boxModel.width / 2, boxModel.height)
    this.role.clickMotionProxy = boxModel
  }

  show(hero: HeroData, starSize: number): void {
    const { name, camp, star } = hero.baseTpl
    this.ui.imgCamp.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `camp_hero${camp}.png`)
    this.ui.labName.text = name
    StarUtil.addStars(star, this.ui.boxStar, starSize)
    this.showModel(hero)
  }

  showModel({ skin, baseTpl: { model, star, uiTempOffY, uiTempScale } }: HeroData): void {
    this.role.changeSkin(skin || model)
    this.role.setCampEffect(model, star)
    this.role.setTempOffY(uiTempOffY)
    this.role.scale(uiTempScale || 1)
  }
}
