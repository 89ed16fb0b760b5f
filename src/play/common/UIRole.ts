import { Sprite } from '../../engine'
import { RoleModel, UIEffect } from '../../engine/anim'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'

/** From so many stars on, light in the colour of its camp rises about a hero, and from so many on its sign turns under the feet. */
const LIGHT = 10,
  SIGN = 11

/** How large the figures of heroes and of skins stand, by the types of avatars. */
const sizes: Record<number, number> = { 1: 1, 2: 0.6 }

/** The moving figure of a hero, a skin or a beast, by the id of its model. It stands on its origin. */
export class UIRole extends Sprite {
  private sign = this.addChild(new UIEffect())
  private model = this.addChild(new RoleModel())
  private light = this.addChild(new UIEffect())
  private touched?: Sprite
  private look = ''

  /** Puts a figure into a box, on the middle of its lower edge, in place of the one before. The same one goes on moving. */
  static addUIRole(id: string | number, box: Sprite, star: number): UIRole {
    const look = `${id} ${star}`,
      old = box.children.find(child => child instanceof UIRole)
    if (old?.look === look) return old.pos(box.width / 2, box.height)
    old?.dispose()
    const role = new UIRole().apply({ look, x: box.width / 2, y: box.height })
    role.changeSkin(id)
    role.setCampEffect(id, star)
    return box.addChild(role)
  }

  /** The same for the figure that a player has chosen. Beasts are half as tall again as heroes, and would cover what stands beside them. */
  static addAvatar({ model, star, type }: Row<'AVATAR'>, box: Sprite, scale = 1): UIRole {
    return UIRole.addUIRole(model, box, star).apply({ scaleX: scale * sizes[type], scaleY: scale * sizes[type] })
  }

  static removeUIRole(box: Sprite): void {
    box.children.find(child => child instanceof UIRole)?.dispose()
  }

  changeSkin(id: string | number): void {
    this.model.changeSkin(id)
  }

  setCampEffect(id: string | number, star: number): void {
    const camp = star < LIGHT ? 0 : campOf(id)
    this.light.skin = camp ? `Herorace/herorace_${camp}` : ''
    this.sign.skin = camp && star >= SIGN ? `Herorace/heroracebottom_${camp}` : ''
  }

  /** Moves the figure down without moving its place. */
  setTempOffY(y: number): void {
    this.model.y = y
  }

  /** A box whose taps the figure answers. */
  get clickMotionProxy(): Sprite | undefined {
    return this.touched
  }
  set clickMotionProxy(box: Sprite | undefined) {
    this.touched?.off('click', this, this.answerTouch)
    this.touched = box?.on('click', this, this.answerTouch)
  }

  private answerTouch() {
    this.model.play('atk')
  }
}

/** The camp of the hero that a model or a skin belongs to. */
function campOf(id: string | number): number {
  const skin = TplMan.getTplInfo(TplName.SKIN, Number(id)),
    [hero] = TplMan.getTplInfo(TplName.HERO, null, skin ? { protoId: skin.heroProtoId } : { model: id }) ?? []
  return hero?.camp ?? 0
}
