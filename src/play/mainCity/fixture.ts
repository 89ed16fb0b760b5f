/** What the tests of this folder share. */
import { pictures } from '../../../sandbox/art/pictures'
import { StageConfig } from '../../boot/StageConfig'
import { loader, type Sprite, stage } from '../../engine'

StageConfig.init()
// the pictures give the buttons their sizes; none of them has to come
Object.assign(loader.atlas.pictures, pictures)
loader.load = () => {}

export const middle = (sprite: Sprite) => sprite.localToStage(sprite.width / 2, sprite.height / 2)

/** Taps the middle of a node, or a point beside it. */
export function tap(sprite: Sprite, offX = 0, offY = 0) {
  const { x, y } = middle(sprite)
  stage.input.press(x + offX, y + offY)
  stage.input.release(x + offX, y + offY)
}
