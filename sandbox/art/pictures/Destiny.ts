/** Destiny souls and their dungeon: soul settings, mission nodes, chapters, stars and chests. */
import { glyph } from '../items'
import { alpha, gold, ink, jade, lacquer, shade, tint } from '../palette'
import { at, edge, ellipse, group, linear, path, radial, rect, stroke, times } from '../svg'
import { say, star } from '../ui'
import { sheen } from '../paint'
import { chest } from './baseUI'
import { entry, numbered, type Picture, type Pictures, plate } from './picture'

/** The six places of the souls carry the signs of sky, earth, water, fire, thunder and lake. */
const signs = ['乾', '坤', '坎', '离', '震', '兑'],
  tones = ['#e0b03c', '#a8744a', '#4f9fd6', '#dd4a33', '#a765ca', '#58a68f']
/**
 * There are eight signs but six tones, so the chapters take tones[i % 6]: the seventh (i = 6)
 * starts again at the first tone.
 */
const chapters = ['spiked-dragon-head', 'tiger-head', 'hummingbird', 'sea-turtle', 'fox-head', 'wolf-head', 'sea-dragon', 'horned-skull']

/** A word on a red strip. */
const tag = (words: string): Picture => ({
  size: [88, 40],
  draw: () =>
    rect(2, 2, 84, 34, 10, linear([lacquer.light, lacquer.deep]), edge(gold.base, 2.5)) +
    say(44, 19, words, { size: 21, align: 'middle', colour: '#fff8e0' }),
})

/**
 * The index i ties a sign to its tone. A seventh sign for the kuang pictures would find no tone,
 * and tint would throw when it tries to slice undefined.
 */
export const Destiny: Pictures = {
  ...numbered('kuang#.png', signs, (sign, i) => ({
    size: [124, 124],
    // One tooth is turned in steps of 60 degrees. The teeth come first because the disc must hide
    // their feet: the corner at (12, -52) is 53.4 from the centre, just inside the radius of 54.
    // All colours of the disc derive from one tone; tint('#e0b03c', 0.6), for instance, gives
    // '#f3d998'.
    draw: () =>
      times(6, k => at(62, 62, path('M-12,-52 L0,-61 L12,-52Z', linear([gold.light, gold.base]), edge(gold.dark, 2)), 1, k * 60)) +
      ellipse(62, 62, 54, 54, linear([tint(tones[i], 0.6), tones[i], shade(tones[i], 0.4)]), edge(shade(tones[i], 0.65), 3)) +
      ellipse(62, 62, 45, 45, radial([shade(tones[i], 0.55), shade(tones[i], 0.8)], 0.5, 0.4, 0.7), edge(shade(tones[i], 0.7), 2)) +
      group(say(62, 62, sign, { size: 46, title: true, align: 'middle', colour: '#ffffff' }), 'opacity=".28"'),
  })),
  // the levels of prayer
  ...numbered(
    'pray#.png',
    ['黄', '玄', '地', '天'],
    (word, i) => ({
      size: [124, 124],
      // The four words use the first four tones. The shadow's centre is 4 lower than the disc's,
      // so it shows as a thin rim at the bottom, down to y 121.
      draw: () =>
        ellipse(62, 66, 56, 55, alpha(ink, 0.35)) +
        ellipse(62, 62, 56, 56, sheen(gold), edge(gold.dark, 3)) +
        ellipse(
          62,
          62,
          46,
          46,
          radial([tint(tones[i], 0.3), shade(tones[i], 0.3), shade(tones[i], 0.6)], 0.5, 0.4, 0.7),
          edge(gold.dark, 2.5),
        ) +
        say(62, 62, word, { size: 60, title: true, align: 'middle', colour: '#fff6d6', outline: shade(tones[i], 0.75), width: 8 }),
    }),
    0,
  ),
  'up.png': tag('概率UP'),
  'swap.png': tag('可兑换'),
  'prize.png': entry('chest', '祈祷奖励', lacquer.base),
  'preview.png': entry('scroll', '奖励预览', '#3f6f94'),
  'shop.png': entry('shop', '兽魂商店', jade.deep),
  'daily.png': entry('bag', '每日特惠', '#c9772f'),
  'base.png': {
    size: [110, 92],
    // The lid's ellipse is widest at y 48 and spans x 5 to 105 like the body, so it covers the
    // body's straight top edge. The swirl is squeezed to 0.45 of its height to lie flat on the
    // lid; the squeeze sits inside at(), so the centre stays in place.
    draw: () =>
      ellipse(55, 66, 50, 20, alpha(ink, 0.35)) +
      path('M5,50 V62 Q55,92 105,62 V50Z', linear(['#8a9ab0', '#4f6078']), edge('#22304a', 3)) +
      ellipse(55, 48, 50, 21, linear(['#e9eef0', '#a9bac6']), edge('#22304a', 3)) +
      ellipse(55, 47, 36, 14, 'none', edge(alpha(jade.base, 0.9), 3.4)) +
      at(55, 46, `<g transform="scale(1 .45)">${glyph('star-swirl', '#6a7fd0', 46)}</g>`),
  },
  ...numbered('chapter#.png', chapters, (sign, i) => ({
    size: [130, 130],
    // The sign is tinted twice as far (0.7) as the lightest part of its ground (0.35), which keeps
    // it readable though both come from the same tone.
    draw: () =>
      ellipse(65, 68, 58, 57, alpha(ink, 0.35)) +
      ellipse(65, 64, 58, 58, sheen(gold), edge(gold.dark, 3)) +
      ellipse(
        65,
        64,
        48,
        48,
        radial([tint(tones[i % 6], 0.35), shade(tones[i % 6], 0.35), shade(tones[i % 6], 0.65)], 0.5, 0.4, 0.7),
        edge(gold.dark, 2.5),
      ) +
      at(65, 64, glyph(sign, tint(tones[i % 6], 0.7), 72)),
  })),
  'star.png': { size: [40, 40], draw: () => star(20, 21, 18) },
  'star1.png': { size: [40, 40], draw: () => group(star(20, 21, 18, '#9a8a74'), 'opacity=".75"') },
  // one pair for each chest: closed with the odd number, open with the even one; the best comes first
  ...numbered('chest_#.png', [...Array(6).keys()], i => ({
    size: [104, 92],
    // i >> 1 picks the chest and i % 2 opens it: i = 0 and 1 give chest 3 closed and open, i = 4
    // and 5 give chest 1.
    draw: () => at(52, 48, chest([3, 2, 1][i >> 1], i % 2 === 1)),
  })),
  'tujian.png': entry('scroll', '图鉴', '#3f6f94'),
  'qidao.png': entry('tripod', '祈祷', '#6a5696'),
  'wenzidi.png': {
    size: [600, 150],
    slice: [20, 120, 20, 120],
    // The lines run from x 90 to 510 and so end inside the side slices of 120; their ends keep
    // their place when the middle is stretched.
    draw: () => plate(600, 150, ink, 0.82) + stroke('M90,2 H510 M90,148 H510', alpha(gold.base, 0.6), 2),
  },
}
