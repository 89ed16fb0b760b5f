/** Battle: skill banners, formation marks, the story strip and the loading screens. */
import { alpha, azure, gold, ink, jade, lacquer, paper, tint } from '../palette'
import { blossom, pine, range, waves } from '../scene'
import { at, blur, edge, ellipse, linear, path, rect, times } from '../svg'
import { say } from '../ui'
import { sheen } from '../paint'
import { crop, even, numbered, type Pictures } from './picture'

/** The open cells of each formation: slots 1 to 3 are the front column, on the right. */
export const formations = [
  '123456789',
  '2 4 5 6 8',
  '1 3 5 7 9',
  '1 2 3 5 8',
  '2 4 6 7 9',
  '1 3 4 6 8',
  '1 2 3 4 6',
  '2 4 5 6 7',
  '1 5 6 8 9',
].map(cells => cells.replace(/ /g, ''))
/**
 * Takes one entry of `formations` and draws all nine slots, the open ones golden and the others
 * faint. A slot is open when its digit occurs in the string, so the order of the digits does not
 * matter.
 */
export const formation = (cells: string) =>
  times(9, i => {
    // Slots count downwards and the columns run from right to left: slot 1 has i = 0 and lands at
    // x 2, y 0, drawn at (57, 13); slot 5 has i = 4 and lands at (35, 35), the middle of the
    // picture of 70.
    const x = 2 - Math.floor(i / 3),
      y = i % 3,
      open = cells.includes(String(i + 1))
    return at(
      13 + x * 22,
      13 + y * 22,
      path(
        'M0,-9.5 L9.5,0 L0,9.5 L-9.5,0Z',
        open ? linear(['#fff3a8', '#f2a53a', '#b5601c']) : alpha('#3a2a22', 0.55),
        edge(open ? gold.dark : alpha('#c9a76a', 0.5), 1.8),
      ),
    )
  })
/** The band that flies in when a hero calls a great skill: the head stands in the frame at its outer end, and the other end fades over the field. */
const call = (m: { base: string; deep: string; dark: string }, left: boolean) => ({
  size: [430, 93] as [number, number],
  draw: () => {
    // The angle 0 lets the colours run from left to right, from the head to the open end.
    const fading = (colours: [string, number][]) => linear(colours, 0)
    // The last stop is the same gold without opacity, so the line loses strength but keeps its hue
    // on the way out.
    const line = fading([
      [gold.base, 0],
      [gold.base, 0.6],
      [alpha(gold.base, 0), 1],
    ])
    // Everything is drawn for the left side. For the right, x becomes 430 - x, which moves the
    // frame of the head from 3..91 to 339..427 and turns the fading end to the left.
    return (
      `<g transform="${left ? '' : 'translate(430 0) scale(-1 1)'}">` +
      rect(
        0,
        2,
        430,
        89,
        0,
        fading([
          [alpha(m.dark, 0.97), 0],
          [alpha(m.deep, 0.93), 0.55],
          [alpha(m.base, 0), 1],
        ]),
      ) +
      rect(0, 1, 430, 3, 0, line) +
      rect(0, 89, 430, 3, 0, line) +
      rect(3, 3, 88, 87, 9, linear([tint(m.base, 0.4), m.deep]), edge(gold.base, 4)) +
      '</g>'
    )
  },
})
export const zhandou: Pictures = {
  'bg_skill1.png': call(azure, true),
  'bg_skill0.png': call(lacquer, false),
  'VS1.png': {
    size: [116, 116],
    // The shadow sits 4 lower than the disc and reaches 56 + 4 + 54 = 114, just inside the height
    // of 116. Face and ring differ by 10 in radius, which is the width of gold that stays visible.
    draw: () =>
      at(
        58,
        56,
        ellipse(0, 4, 54, 54, alpha(ink, 0.4)) +
          ellipse(0, 0, 53, 53, sheen(gold), edge(gold.dark, 3)) +
          ellipse(0, 0, 43, 43, linear([lacquer.light, lacquer.deep]), edge(lacquer.dark, 2.5)) +
          say(0, 0, '战', { size: 52, title: true, align: 'middle', colour: '#fff3c4', outline: lacquer.dark, width: 8 }),
      ),
  },
  'MVP.png': {
    size: [88, 42],
    draw: () => say(44, 21, 'MVP', { size: 33, align: 'middle', colour: '#ffd75a', outline: '#5a1715', width: 7 }),
  },
  ...numbered('ZhenX_#.png', formations, cells => ({ size: [70, 70], draw: () => formation(cells) })),
  'plateA.png': { size: [310, 76], draw: () => path('M0,2 H276 L306,38 L276,74 H0Z', linear([jade.deep, jade.dark]), edge(gold.base, 3)) },
  'plateB.png': {
    size: [310, 76],
    // The mirror image of plateA, x becoming 310 - x: 276 turns into 34 and 306 into 4. A change
    // to one outline belongs in the other too.
    draw: () => path('M310,2 H34 L4,38 L34,74 H310Z', linear([lacquer.base, lacquer.deep]), edge(gold.base, 3)),
  },
  'bg.png': {
    size: [750, 160],
    slice: [30, 30, 30, 30],
    // The gold lines all lie within 30 of the upper or lower edge, inside the margins given by
    // `slice`.
    draw: () =>
      rect(-6, 3, 762, 154, 0, linear([alpha('#33242a', 0.9), alpha('#1f161c', 0.94)])) +
      rect(0, 4, 750, 3, 0, gold.base) +
      rect(0, 153, 750, 3, 0, gold.base) +
      rect(0, 10, 750, 1.5, 0, alpha(gold.light, 0.4)),
  },
  'loading_bg.png': {
    size: [512, 407],
    // The hills have their foot at 440, below the picture's end at 407, so no lower edge of theirs
    // shows. They are drawn over the waves.
    draw: () =>
      rect(0, 0, 512, 407, 0, linear(['#16303f', '#24505f', '#3f7f84'])) +
      waves(0, 0, 512, 407, alpha('#a9e0d8', 0.13), 30) +
      range(512, 440, 150, 5, ['#2f6a78', '#3f7f84', '#4f8f8c'], 6),
  },
  'loading.jpg': {
    size: [640, 820],
    // Both frames follow the same line: the light one, 2.5 wide, lies on the deep one, 8 wide, and
    // leaves a dark rim on either side. They stand outside `crop`, drawn over the finished scene.
    draw: () =>
      crop(
        640,
        820,
        rect(0, 0, 640, 820, 0, linear(['#f6e7c6', '#d9c290'])) +
          range(640, 640, 300, 4, ['#a9c3b8', '#c9d3b0', '#e9deb8'], 14) +
          pine(70, 700, 1.3) +
          blossom(570, 700, 1.2) +
          ellipse(320, 720, 190, 34, linear(['#fff3d6', '#d9b97a']), edge(gold.deep, 4)),
        18,
      ) +
      rect(5, 5, 630, 810, 14, 'none', edge(gold.deep, 8)) +
      rect(5, 5, 630, 810, 14, 'none', edge(gold.light, 2.5)),
  },
  'loading2.png': {
    size: [64, 240],
    // The rod comes last, since it has to cover the upper edge of the paper, which begins at 14
    // while the rod reaches down to 20.
    draw: () =>
      rect(6, 20, 54, 214, 9, alpha('#1d0f16', 0.4), `filter="${blur(3)}"`) +
      rect(4, 14, 56, 216, 9, sheen(paper, 0), edge(gold.deep, 3.5)) +
      rect(11, 21, 42, 202, 5, 'none', edge(alpha(gold.deep, 0.5), 2)) +
      rect(0, 4, 64, 16, 8, linear([lacquer.light, lacquer.deep]), edge(gold.base, 2)),
  },
  'loading3.png': {
    size: [640, 130],
    slice: even(36),
    // The rounded corners of the paper and of the inner line, which ends its curve at 11 + 10 =
    // 21, fit inside the slice margin of 36.
    draw: () =>
      rect(4, 6, 632, 122, 16, alpha('#1d0f16', 0.4)) +
      rect(3, 2, 634, 122, 16, sheen(paper), edge(gold.deep, 3.5)) +
      rect(11, 10, 618, 106, 10, 'none', edge(alpha(gold.deep, 0.4), 2)),
  },
}
