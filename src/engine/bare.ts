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

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

/** Ms of script from nothing to the first frame that shows something. */
async function costOf(show: () => Container): Promise<number> {
  await nextFrame()
  const start = performance.now(),
    shown = show(),
    built = performance.now() - start
  await nextFrame()
  const drawn = stats.frames.at(-1) ?? 0
  shown.parent?.removeChild(shown)
  return built + drawn
}

/** How many times longer it takes to open a screen than to make and draw its bare copy; nothing else is on the stage meanwhile. */
export async function compareWithBare(make: () => Sprite): Promise<number> {
  const sample = stage.addChild(make())
  await nextFrame()
  const others = stage.children.filter(c => c !== sample && c.visible),
    ratios: number[] = []
  for (const other of others) other.visible = false
  for (let i = 0; i < 7; i++) {
    const ours = await costOf(() => stage.addChild(make()).view)
    const bare = await costOf(() => stage.view.addChild(copy(sample.view)))
    ratios.push(ours / bare)
  }
  sample.dispose()
  for (const other of others) other.visible = true
  return ratios.sort((a, b) => a - b)[3]
}
