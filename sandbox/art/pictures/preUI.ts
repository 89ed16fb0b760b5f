/** The login screen: its view, the game's name in brush strokes, the server strip and the signs of the servers' state. */
import { alpha, gold, lacquer, text, titleFont } from '../palette'
import { blossom, cloud, distance, hall, island, mist, pine, range, sky, sun, vignette, waterfall, waves } from '../scene'
import { goods } from '../items'
import { at, blur, each, edge, ellipse, linear, path, radial, rect, stroke } from '../svg'
import { dropShadow, say } from '../ui'
import { family, type Pictures } from './picture'

/** The name of the game in gilded brush strokes with a seal; a placeholder. */
function gameName(words = '云卷仙灵'): string {
  // One row a character: x of the middle, y, and font size. A name may have four characters at
  // most, since a fifth would find no row and throw.
  const place = [
    [150, 196, 168],
    [300, 150, 150],
    [440, 214, 158],
    [592, 166, 172],
  ]
  // Draws the whole name once in one style. The 50 added to y brings it down to the baseline, so
  // the first letter sits at 246.
  const letters = (fill: string, more: string) =>
    each(
      [...words],
      (c, i) =>
        `<text x="${place[i][0]}" y="${place[i][1] + 50}" font-family="${titleFont}" font-size="${place[i][2]}" text-anchor="middle" fill="${fill}" ${more}>${c}</text>`,
    )
  // The layers go from the widest stroke to none. Half of a stroke lies outside the letter, so the
  // dark 20 shows 10 and the light 9 covers 4.5 of it, leaving a dark rim of 5.5. Whole words are
  // stacked rather than finished letters, which keeps one letter's dark edge off its neighbour's
  // gilding.
  return (
    cloud(375, 262, 2.3, '#fffaf0', '#a9cfcb') +
    letters('#1d3346', `stroke="#1d3346" stroke-width="26" stroke-linejoin="round" filter="${blur(7)}" opacity=".5"`) +
    letters('#24303f', 'stroke="#24303f" stroke-width="20" stroke-linejoin="round"') +
    letters('#fff', 'stroke="#fff6d8" stroke-width="9" stroke-linejoin="round"') +
    letters(linear(['#f7c653', '#e2612f', '#a42a22']), '') +
    at(
      688,
      262,
      rect(-22, -36, 44, 72, 6, lacquer.base, edge('#fff1cf', 3)) +
        say(0, -16, '仙', { size: 30, title: true, align: 'middle', colour: '#fff1cf' }) +
        say(0, 17, '缘', { size: 30, title: true, align: 'middle', colour: '#fff1cf' }),
    )
  )
}
/** The view behind the login, `top` above the design's upper edge and as much below it; heroes, cranes and petals move before it. */
function loginView(top = 0): string {
  // Everything below is placed in this design size and then moved down by top: with 145, the sun
  // at y 420 lands at 565.
  const W = 750,
    H = 1334
  // The sky alone is not shifted, as it has to start at the very top and be taller by twice the
  // top. Behind to front, each range is followed by mist that veils its foot before the next one
  // is drawn.
  const far =
    sky(W, H + top * 2, ['#5fa6bd', '#a9d3cf', '#f6e8c0', '#fbefd0', '#e9dcae']) +
    at(
      0,
      top,
      sun(560, 420, 58) +
        range(W, 720, 380, 5, distance.far, 8) +
        mist(W, 690, 220) +
        at(150, 560, island(230, 120, 5) + waterfall(58, 0, 16, 170) + at(-10, -14, hall(104, 3, 'teal', 40)) + pine(-86, -8, 0.5)) +
        cloud(40, 640, 0.8) +
        at(660, 600, island(120, 74, 9) + at(0, -10, hall(64, 1, 'red', 34))) +
        cloud(700, 668, 0.55) +
        range(W, 900, 260, 4, distance.middle, 31) +
        mist(W, 880, 240, 0.95) +
        range(W, 1080, 170, 3, distance.near, 12) +
        mist(W, 980, 200, 0.7) +
        blossom(690, 1000, 1.5) +
        pine(44, 1010, 1.5),
    )
  // The ground and the water reach top beyond H because the group is already shifted by top. The
  // gold line repeats the upper curve of the ground, so change both together.
  const near = at(
    0,
    top,
    path(`M0,955 Q180,918 375,930 Q580,918 750,960 V${H + top} H0Z`, linear(['#8fbd6c', '#4f9a7c', '#2c6a74', '#1d3f55'])) +
      waves(0, 1090, W, 244 + top, '#a9e0d826', 38) +
      stroke('M0,955 Q180,918 375,930 Q580,918 750,960', gold.base, 4) +
      stroke('M60,1000 l8,-14 l6,14 M640,1010 l8,-14 l6,14 M220,975 l6,-12 l6,12 M520,972 l6,-12 l6,12', '#c8e08f', 3) +
      ellipse(374, 760, 330, 330, radial([alpha('#fff6d2', 0.8), alpha('#fff6d2', 0)])),
  )
  // The near ground goes last to cover the feet of the distant hills.
  return far + near
}
/**
 * Drawn about the middle of the disc, with the word across its lower rim.
 */
const noticeButton = () =>
  ellipse(0, 0, 34, 34, linear(['#fbf3df', '#e2c897']), edge(gold.dark, 3)) +
  at(0, -3, goods.scroll(), 0.5) +
  say(0, 34, '公告', { size: 22, align: 'middle', colour: text.light, outline: '#24303f' })
/**
 * Drawn from its upper left corner; the shadow lies 4 lower, which the picture's height has to
 * allow for.
 */
const serverStrip = () =>
  dropShadow(0, 4, 500, 64, 32) + rect(0, 0, 500, 64, 32, linear([alpha('#2a2230', 0.82), alpha('#2a2230', 0.7)]), edge(gold.base, 2.5))

/**
 * The strip's round ends finish 37 from the sides, within the margins of 40.
 */
export const preUI: Pictures = {
  'bg.jpg': { size: [750, 1625], draw: () => loginView(145) + vignette(750, 1625, 0.35) },
  'title.png': { size: [750, 330], draw: () => gameName() },
  'server.png': { size: [510, 76], slice: [34, 40, 40, 40], draw: () => at(5, 3, serverStrip()) },
  'notice.png': { size: [76, 88], draw: () => at(38, 37, noticeButton()) },
  ...family(
    [
      ['green', '#69c84a', '#e9ffd8'],
      ['red', '#e0452f', '#ffe3d0'],
      ['gray', '#9aa0a0', '#eceee8'],
    ],
    ([name]) => `sign_${name}.png`,
    ([, colour, rim]) => ({
      size: [28, 28],
      // With half its rim the disc has a radius of 12.5, so it fits the 14 there is.
      draw: () => ellipse(14, 14, 11, 11, colour, edge(rim, 3)) + ellipse(11, 10, 4, 3, '#ffffff90'),
    }),
  ),
}
