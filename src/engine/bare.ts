/** For `npm run bench`: what a screen costs against the same nodes made of PixiJS alone. */
import { Container, Graphics, NineSliceSprite, Sprite as Picture, Text } from 'pixi.js'
import type { Sprite } from './Sprite'
import { stage } from './Stage'
import { stats } from './stats'

function copy(node: Container): Container {
  const bare =
    node instanceof NineSliceSprite
      ? new NineSliceSprite({ texture: node.texture, width: node.width, height: node.height })
      : node instanceof Picture
        ? new Picture(node.texture)
        : node instanceof Text
          ? new Text({
              text: node.text,
              style: { fontFamily: node.style.fontFamily, fontSize: node.style.fontSize, fill: node.style.fill },
            })
          : node instanceof Graphics
            ? new Graphics().rect(0, 0, 10, 10).fill(0)
            : new Container()
  bare.position.copyFrom(node.position)
  for (const child of node.children) bare.addChild(copy(child as Container))
  return bare
}

/** Ms of script from nothing to the first frame that shows something. */
function costOf(show: () => Container): number {
  stats.draw()
  const start = performance.now(),
    shown = show()
  stats.draw()
  const ms = performance.now() - start
  shown.parent?.removeChild(shown)
  return ms
}

/** How many times longer it takes to open a screen than to make and draw its bare copy; nothing else is on the stage meanwhile. */
export function compareWithBare(make: () => Sprite): number {
  const sample = stage.addChild(make()),
    screens = [sample],
    copies: Container[] = []
  stats.draw()
  const others = stage.children.filter(c => c !== sample && c.visible)
  let ours = 0,
    bare = 0
  for (const other of others) other.visible = false
  for (let i = 0; i < 7; i++) {
    ours += costOf(() => {
      const screen = stage.addChild(make())
      screens.push(screen)
      return screen.view
    })
    bare += costOf(() => {
      const screen = stage.view.addChild(copy(sample.view))
      copies.push(screen)
      return screen
    })
  }
  // only now: what both have drawn helps the next round
  for (const screen of screens) screen.dispose()
  for (const copy of copies) copy.destroy({ children: true })
  for (const other of others) other.visible = true
  return ours / bare
}
