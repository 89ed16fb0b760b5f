/** The temple: fortune cards, shop doors, the pedestal and its signs. */
import { campBadge } from '../items'
import { alpha, gold, ink, jade, shade, tint } from '../palette'
import { at, each, edge, ellipse, linear, path, radial, rect, stroke, times } from '../svg'
import { brush, knob } from '../ui'
import { entry, numbered, type Pictures } from './picture'

/**
 * Cards are numbered by position here, so a new row belongs at the end. The last row names two
 * camps, for which the card draws two smaller badges.
 */
const fortunes: [word: string, camps: number[], colour: string][] = [
  ['人签', [1], '#c9772f'],
  ['仙签', [2], '#4f8fb8'],
  ['妖签', [3], '#5f9a4a'],
  ['神魔签', [4, 5], '#8a4f9a'],
]
export const Temple: Pictures = {
  ...numbered('card_#.png', fortunes, ([word, signs, colour]) => ({
    size: [160, 250],
    // Badges spread evenly about x 80: two of them get offsets of -0.5 and 0.5 times 62, so they
    // stand at 49 and 111, while a single one stays at 80. A word of three characters shrinks from
    // 44 to 40.
    draw: () =>
      rect(6, 8, 148, 238, 14, alpha('#1d0f16', 0.35)) +
      rect(3, 3, 154, 240, 14, linear([tint(colour, 0.35), colour, shade(colour, 0.45)]), edge(gold.base, 4)) +
      rect(13, 13, 134, 220, 8, 'none', edge(alpha(gold.light, 0.55), 2)) +
      ellipse(80, 98, 58, 58, radial([alpha('#fff6d2', 0.85), alpha('#fff6d2', 0)])) +
      each(signs, (camp, i) => at(80 + (i - (signs.length - 1) / 2) * 62, 98, campBadge(camp, signs.length > 1 ? 30 : 46))) +
      at(80, 196, brush(word, word.length > 2 ? 40 : 44, undefined, shade(colour, 0.7))),
  })),
  'card_bg.png': {
    size: [184, 274],
    // The canvas is 24 larger than a card both ways, so 12 pixels of glow and frame show on every
    // side when the card is centred on it.
    draw: () =>
      rect(2, 2, 180, 270, 20, radial([alpha('#fff0a8', 0.9), alpha('#ffd25a', 0.5), alpha('#ffd25a', 0)], 0.5, 0.5, 0.62)) +
      rect(10, 10, 164, 254, 17, 'none', edge('#ffe27a', 4)),
  },
  'btn_1.png': entry('token', '知命商店', '#6a5696'),
  'btn_2.png': entry('gourd', '灵龛商店', jade.deep),
  'gailv.png': entry('dice-six-faces-five', '概率', '#c9772f'),
  'dizuo.png': {
    size: [300, 110],
    // Eleven petals hang between the two discs: the upper disc is painted after them and hides
    // their tops. They follow its curve, from y 82 in the middle to 82 - 25 * 0.85 = 60.75 at x 30
    // and 270.
    draw: () =>
      ellipse(150, 72, 142, 30, alpha(ink, 0.3)) +
      ellipse(150, 66, 138, 30, linear(['#b99a6a', '#7a5a3a']), edge(gold.dark, 3)) +
      times(11, i =>
        at(150 + (i - 5) * 24, 82 - Math.abs(i - 5) ** 2 * 0.85, path('M-16,-6 Q0,26 16,-6Z', '#f0a6a6', edge('#a4505c', 2.4))),
      ) +
      ellipse(150, 52, 136, 28, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 3.5)) +
      ellipse(150, 52, 106, 19, 'none', edge(alpha(gold.deep, 0.6), 2.5)),
  },
  'jia.png': {
    size: [96, 98],
    // The plus is stroked twice, cream 12 wide and then green 6 wide, which leaves 3 pixels of
    // cream as an outline.
    draw: () =>
      at(
        48,
        46,
        knob(
          43,
          stroke('M-18,0 H18 M0,-18 V18', '#fff8dc', 12) + stroke('M-18,0 H18 M0,-18 V18', '#5da63e', 6),
          { light: '#d9f0b0', base: '#8fc46a', deep: '#4f8f4a' },
          '#2f5f2a',
        ),
      ),
  },
  'Q_mark.png': { size: [200, 270], draw: () => at(100, 130, brush('？', 230, ['#ffffff', '#bfe6f0', '#4f9fc0'], '#1d3f5a', 0)) },
}
