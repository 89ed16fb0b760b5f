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

/** Size of a name on the plate, by its length: one character stands below the other, up to eight of them. */
const sizeOf = ({ length }: string) => (length < 4 ? 36 : ([34, 28, 24, 22][length - 4] ?? 20))

/** Shows a hero in the landscape of its screen: its figure, which answers touches, its name and its stars. */
export class HeroStage {
  private readonly role = new UIRole()

  constructor(private readonly ui: Parts) {
    const { boxModel } = ui
    boxModel.addChild(this.role).pos(boxModel.width / 2, boxModel.height)
    this.role.clickMotionProxy = boxModel
  }

  show({ skin, baseTpl }: HeroData, starSize: number): void {
    const { ui, role } = this,
      { name, camp, star, model, uiTempOffY, uiTempScale } = baseTpl
    ui.imgCamp.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `camp_hero${camp}.png`)
    const fontSize = sizeOf(name)
    ui.labName.apply({ text: name, fontSize, stroke: Math.round(fontSize / 6) })
    StarUtil.addStars(star, ui.boxStar, starSize)
    role.changeSkin(skin || model)
    role.setCampEffect(model, star)
    role.setTempOffY(uiTempOffY || 0)
    role.scale(uiTempScale || 1)
  }
}
