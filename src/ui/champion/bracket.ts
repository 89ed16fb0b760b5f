/** The last thirty-two, as a tree: a page for each group, and one for those who have won theirs. */
import { box, image, script } from '../../engine'
import { ink, words } from '../pieces'

/** From the middle of a plate to where both branches meet, and on from there to the plate of the winner. */
const BRANCH = 62,
  STEM = 66
const THICK = 8

const line = <const V extends string>(name: V, from: readonly [x: number, y: number], to: readonly [x: number, y: number]) => {
  const [x, y] = [Math.min(from[0], to[0]), Math.min(from[1], to[1])],
    [width, height] = [Math.abs(from[0] - to[0]), Math.abs(from[1] - to[1])]
  return image({
    var: name,
    skin: 'img/champion/line1.png',
    x: x - THICK / 2,
    y: y - THICK / 2,
    width: width + THICK,
    height: height + THICK,
  })
}

const plate = <const V extends string>(name: V, x: number, y: number) =>
  image({ skin: 'img/champion/name_bg.png', x: x - 72, y: y - 22, width: 144, height: 43 }, [
    words('', { var: name, x: 14, width: 116, height: 42, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
  ])

/** Shows the fight of a match; a thumb needs more room than the picture. */
const eye = <const V extends string>(name: V, x: number, y: number) =>
  box({ var: name, x: x - 44, y: y - 34, width: 88, height: 68 }, [
    image({ skin: 'img/champion/tab_see.png', centerX: 0, centerY: 0 }),
    script('uiScript/ScaleClick'),
  ])

/** A match of two who stand beside each other; its winner stands below them, or above with `way` -1. */
const match = <const N extends string>(name: N, xa: number, xb: number, y: number, way: 1 | -1) => {
  const x = (xa + xb) / 2,
    meet = y + way * BRANCH
  return [
    line(`box2Line${name}A_0`, [xa, y], [xa, meet]),
    line(`box2Line${name}B_0`, [xb, y], [xb, meet]),
    line(`box2Line${name}A_1`, [xa, meet], [x, meet]),
    line(`box2Line${name}B_1`, [x, meet], [xb, meet]),
    line(`box2Line${name}`, [x, meet], [x, meet + way * STEM]),
    plate(`box2Name${name}A`, xa, y),
    plate(`box2Name${name}B`, xb, y),
    eye(`btnBox2${name}`, x, meet),
  ] as const
}

const MIDDLE = { x: 375, y: 367 }
/** The last match of a page: its two stand above each other, and what comes of it between them. */
const last = <const N extends string>(name: N, ya: number, yb: number, eyeX: number) =>
  [
    line(`box2Line${name}A_0`, [MIDDLE.x, ya], [MIDDLE.x, MIDDLE.y]),
    line(`box2Line${name}B_0`, [MIDDLE.x, MIDDLE.y], [MIDDLE.x, yb]),
    plate(`box2Name${name}A`, MIDDLE.x, ya),
    plate(`box2Name${name}B`, MIDDLE.x, yb),
    eye(`btnBox2${name}`, eyeX, MIDDLE.y),
  ] as const

const page = { width: 750, height: 735 }

// later rounds lie over earlier ones: their plates cover the ends of the lines
export const groupPage = box({ var: 'box2Box0', ...page }, [
  ...match('R7G1', 96, 282, 50, 1),
  ...match('R7G2', 468, 654, 50, 1),
  ...match('R7G3', 96, 282, 685, -1),
  ...match('R7G4', 468, 654, 685, -1),
  ...match('R8G1', 189, 561, 178, 1),
  ...match('R8G2', 189, 561, 557, -1),
  ...last('R9G1', 306, 429, MIDDLE.x),
])

export const finalPage = box({ var: 'box2Box1', ...page }, [
  ...match('R10G1', 189, 561, 70, 1),
  ...match('R10G2', 189, 561, 665, -1),
  ...last('R11G1', 198, 537, 490),
  image({ skin: 'img/champion/champion.png', x: 310, y: 290 }, [box({ var: 'box2PlayerHeadBox', x: 15, y: 29, width: 100, height: 100 })]),
])
