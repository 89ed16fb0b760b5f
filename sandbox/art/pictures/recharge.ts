/** Paid offers: signs of the tabs, frames and boxes by quality, ingot piles by price. */
import { goods } from '../items'
import { alpha, azure, gold, ink, jade, lacquer, quality, shade, tint } from '../palette'
import { at, each, edge, ellipse, linear, path, radial, rect } from '../svg'
import { cornerTag, say } from '../ui'
import { cel } from '../paint'
import { art, even, family, numbered, type Pictures, tabSign } from './picture'

/** A wrapped box with a bow, in the colour of its worth. */
const box = (c: (typeof quality)[number]) =>
  cel('M-42,-12 H42 V40 H-42Z', c.base, path('M-9,-12 H9 V40 H-9Z', gold.base)) +
  cel('M-50,-30 H50 V-10 H-50Z', tint(c.base, 0.2), path('M-10,-30 H10 V-10 H-10Z', gold.light)) +
  cel('M0,-30 C-10,-58 -44,-56 -38,-38 C-34,-30 -14,-30 0,-30 C14,-30 34,-30 38,-38 C44,-56 10,-58 0,-30Z', gold.base, '', 2.8)
/**
 * Offsets from the middle of the pile and a scale, for one, two, three and five ingots. The upper
 * ones are listed first so that the lower ones are painted over them.
 */
const ingots = [
  [[0, 14, 1]],
  [
    [-22, 18, 0.72],
    [22, 18, 0.72],
  ],
  [
    [0, -8, 0.7],
    [-26, 20, 0.7],
    [26, 20, 0.7],
  ],
  [
    [-18, -10, 0.62],
    [18, -10, 0.62],
    [-36, 20, 0.62],
    [0, 22, 0.62],
    [36, 20, 0.62],
  ],
]
/**
 * The order is the numbering: the first row becomes privilege1.png.
 */
const privileges: [word: string, sign: string][] = [
  ['神殿', 'lotus'],
  ['快战', 'hourglass'],
  ['图腾', 'totem-mask'],
  ['悬赏', 'token'],
  ['派遣', 'friends'],
]

/**
 * The numbers of both quality families mean the same grade: quality#.png starts at 0 with the
 * whole list, and daily_quality#.png drops the first entry but starts at 1, so daily_quality1.png
 * also shows quality[1].
 */
export const recharge: Pictures = {
  ...family(
    [
      ['tab_0', 'gem-pendant', '贵宾', '#8d5a9a'],
      ['tab_1', 'ingot', '充值', lacquer.base],
      ['tab_2', 'present', '每日礼包', '#c9772f'],
      ['tab_3', 'token', '特权', azure.deep],
      ['tab_4', 'queen-crown', '至尊贵宾', jade.deep],
    ],
    ([file]) => `${file}.png`,
    ([, sign, word, colour]) => tabSign(sign, word, colour),
  ),
  'daily_gift.png': {
    size: [120, 128],
    // Needs at least six qualities. The word comes last, over the foot of the box.
    draw: () =>
      ellipse(60, 62, 58, 58, radial([alpha('#fff3b0', 0.9), alpha('#ffd25a', 0)])) +
      at(60, 62, box(quality[5])) +
      say(60, 112, '每日免费', { size: 26, title: true, align: 'middle', colour: '#fff6d6', outline: '#5a1715', width: 6 }),
  },
  'sign.png': { size: [92, 92], draw: () => cornerTag('首充双倍', 90) },
  'double.png': { size: [58, 58], draw: () => cornerTag('双倍', 56) },
  ...numbered(
    'quality#.png',
    quality,
    c => ({
      size: [140, 140],
      slice: even(34),
      // The inner corner ends 24 from the edge (13 and a radius of 11), inside the even margin of
      // 34.
      draw: () =>
        rect(3, 3, 134, 134, 18, linear([tint(c.light, 0.5), c.base, c.deep]), edge(shade(c.deep, 0.5), 3.5)) +
        rect(13, 13, 114, 114, 11, radial([tint(c.base, 0.3), shade(c.deep, 0.25)], 0.5, 0.4, 0.75), edge(gold.base, 2.5)),
    }),
    0,
  ),
  ...numbered('daily_quality#.png', quality.slice(1), c => ({
    size: [124, 124],
    // Shadow, glow, box: the box stands with its foot at 108, on the shadow centred at 110.
    draw: () =>
      ellipse(62, 110, 46, 9, alpha(ink, 0.28)) +
      ellipse(62, 60, 60, 58, radial([alpha(c.light, 0.9), alpha(c.light, 0)])) +
      at(62, 68, box(c)),
  })),
  ...numbered('pay#.png', [...Array(8).keys()], i => ({
    size: [170, 130],
    // The index runs from 0 to 7 while the files run from pay1.png to pay8.png. Up to pay4.png
    // only the ingots grow, from one to five; from there on the pile stays at five and extras are
    // added: a glow from pay5.png on, crystals for pay5.png and pay8.png, a chest for the last
    // two. The chest is painted before the ingots, whose heights are then spread by 1.3 to lie in
    // front of it: the offset 36, 20 lands at 126.4, 92.
    draw: () =>
      ellipse(85, 110, 66, 12, alpha(ink, 0.28)) +
      (i > 3 ? at(85, 60, ellipse(0, 0, 82, 60, radial([alpha('#fff3b0', 0.9), alpha('#ffd25a', 0)]))) : '') +
      (i === 4 || i === 7 ? at(30, 70, goods.crystal(), 0.62) + at(142, 72, goods.crystal(), 0.56) : '') +
      (i > 5 ? at(85, 84, goods.chest(), 1.1) : '') +
      each(ingots[Math.min(i, 3)], ([x, y, s]) => at(85 + x * 1.15, 66 + y * (i > 5 ? 1.3 : 1), goods.ingot(), s)),
  })),
  ...numbered('privilege#.png', privileges, ([word, sign]) => ({
    size: [110, 110],
    // The word overlaps the foot of the sign, so it is drawn second and carries a dark outline.
    draw: () =>
      at(55, 48, art(sign, gold.base, 78)) +
      say(55, 94, word, { size: 26, title: true, align: 'middle', colour: '#fff6d6', outline: '#3a1d1c', width: 6 }),
  })),
}
