import { Image, type Sprite } from '../../engine'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'

/** After so many stars a star counts anew, in the next colour: gold, red, violet. */
const STEPS = [0, 5, 9]

/** Rows of stars. */
export const StarUtil = {
  /** Fills a box with the stars of a hero, in its middle, each `size` large. A negative gap lets them overlap. */
  addStars(count: number, box: Sprite, size: number, gap = 0): void {
    const colour = STEPS.findLastIndex(step => count > step),
      stars = colour < 0 ? 0 : count - STEPS[colour],
      left = (box.width - stars * (size + gap) + gap) / 2
    while (box.children.length > stars) box.children[stars].dispose()
    // a list shows one hero after another in the same box
    while (box.children.length < stars) box.addChild(new Image())
    for (const [i, star] of (box.children as Image[]).entries()) {
      star.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `star${colour}.png`)
      star.size(size, size).pos(left + i * (size + gap), 0)
    }
  },
}
