/** Recruitment: its tabs, call buttons, scrolls, bands and the back of a hero card. */
import { goods, glyph } from '../items'
import { alpha, azure, gold, jade, lacquer, paper, shade, tint } from '../palette'
import { at, each, edge, ellipse, linear, path, rect, stroke } from '../svg'
import { brush, knob, rosette, say, star } from '../ui'
import { cel, sheen } from '../paint'
import { family, type Pictures, plate } from './picture'

/**
 * The position gives the file number in two families: btn_0 to btn_2, and bg_state, bg_state1 and
 * bg_state2, where 0 is left out of the name. The note appears only on the bands.
 */
const calls = [
  { word: '普通召唤', colour: jade, note: '有机会得到三星英雄' },
  { word: '友情召唤', colour: { light: '#f6c3cf', base: '#d9708a', deep: '#8d2f4f', dark: '#4f1a30' }, note: '用友情点召唤同伴' },
  { word: '高级召唤', colour: lacquer, note: '有机会得到五星英雄' },
]
/** A large call button: a scroll in the colour of gold, with the number of calls. */
const call = (word: string, colour: typeof lacquer) => ({
  size: [244, 112] as [number, number],
  // The diamonds are painted after the scroll to cover its round ends. With centres at 14 and 230
  // and a half width of 14 they touch both sides of the 244.
  draw: () =>
    rect(14, 22, 216, 82, 30, alpha('#1d0f16', 0.4)) +
    rect(12, 12, 220, 82, 30, sheen(colour), edge(colour.dark, 3.5)) +
    rect(19, 19, 206, 66, 24, 'none', edge(gold.base, 3)) +
    rect(30, 20, 184, 26, 13, alpha('#ffffff', 0.25)) +
    each([14, 230], x => at(x, 53, cel('M0,-22 L14,0 L0,22 L-14,0Z', gold.base, '', 2.8))) +
    at(122, 54, brush(word, 44, undefined, colour.dark)),
})
/**
 * The colour tints the field and the rollers, and also the sign when that is a plain glyph.
 */
const scroll = (colour: string, sign: string) => ({
  size: [210, 230] as [number, number],
  // A sign that names goods is drawn as those goods; otherwise it is taken as a glyph. The rollers
  // come last: at s = 1 the bar covers 71 to 97 and so hides the edge of the paper at 78.
  draw: () =>
    ellipse(105, 212, 76, 12, alpha('#1d0f16', 0.3)) +
    at(
      105,
      108,
      cel('M-68,-78 H68 V78 H-68Z', paper.light, rect(-56, -66, 112, 132, 6, alpha(colour, 0.25), edge(alpha(colour, 0.8), 3))) +
        (goods[sign] ? at(0, 0, goods[sign](), 0.95) : glyph(sign, colour, 86)) +
        each(
          [-1, 1],
          s =>
            cel(`M-84,${s * 84 - 13} H84 V${s * 84 + 13} H-84Z`, colour) +
            cel(`M-96,${s * 84 - 9} h14 v18 h-14Z M82,${s * 84 - 9} h14 v18 h-14Z`, gold.base, '', 2.8),
        ),
    ),
})

/**
 * The underscore matters in these names: btn_0.png is the tab of the first call, btn0.png the
 * magnifying glass.
 */
export const herorecruit: Pictures = {
  ...family(
    calls,
    (_, i) => `btn_${i}.png`,
    ({ word, colour }) => ({
      size: [230, 82],
      states: 2,
      // Only the lit state takes the colour of its call; unlit, the three tabs share the same
      // greys. Shape and text size stay equal, so nothing moves when a tab is switched.
      draw: on =>
        path(
          'M24,4 H206 L226,40 L206,76 H24 L4,40Z',
          on ? sheen(colour) : linear(['#5f6f7c', '#3f4c58', '#2a343f']),
          edge(on ? gold.base : '#8a9aa4', 3.5),
        ) +
        say(115, 40, word, {
          size: 36,
          title: true,
          align: 'middle',
          colour: on ? '#fff3cf' : '#c3cdd2',
          outline: on ? colour.dark : '#1f2830',
          width: 6,
        }),
    }),
  ),
  'btn0.png': { size: [48, 50], draw: () => at(24, 23, knob(21, glyph('magnifying-glass', '#a24a0a', 28))) },
  'recruit.png': call('召唤一次', azure),
  'recruit_1.png': call('召唤十次', lacquer),
  'Discount.png': {
    size: [92, 92],
    // The two words are placed round the centre by their heights: 28 at -9 ends near 5, and 20 at
    // 17 begins near 7.
    draw: () =>
      at(
        46,
        46,
        rosette(43, lacquer.light) +
          say(0, -9, '九折', { size: 28, align: 'middle', colour: '#ffe27a', outline: lacquer.dark, width: 5 }) +
          say(0, 17, '优惠', { size: 20, align: 'middle', colour: '#fff8dc' }),
      ),
  },
  // the ring that fills with points, and what it fills with
  'points.png': {
    size: [112, 112],
    // The dark channel has radius 45 and width 9. The filling in points1.png has the same size,
    // centre and radius but width 8, so it fits inside; change both together.
    draw: () =>
      ellipse(56, 56, 54, 54, linear([azure.deep, azure.dark]), edge(gold.dark, 3)) +
      ellipse(56, 56, 45, 45, 'none', edge(alpha('#1d0f16', 0.6), 9)),
  },
  'points1.png': { size: [112, 112], draw: () => ellipse(56, 56, 45, 45, 'none', edge(gold.light, 8)) },
  'bg_Card.png': {
    size: [120, 120],
    // The gold border is simply what the jade field leaves uncovered, so the field must come
    // second.
    draw: () =>
      rect(3, 3, 114, 114, 15, sheen(gold), edge(gold.dark, 3)) +
      rect(11, 11, 98, 98, 9, linear([jade.base, jade.deep, jade.dark]), edge(gold.dark, 2)) +
      at(60, 60, glyph('lotus', tint(jade.base, 0.5), 64)) +
      each(
        [
          [24, 24],
          [96, 24],
          [24, 96],
          [96, 96],
        ],
        ([x, y]) => star(x, y, 7),
      ),
  },
  'bg_skill.png': {
    size: [750, 120],
    slice: [0, 200, 0, 200],
    // The lines begin and end inside the fixed ends of 200, so their gap of 120 to each side
    // survives stretching.
    draw: () => plate(750, 120, '#241a26', 0.84) + stroke('M120,3 H630 M120,117 H630', alpha(gold.base, 0.7), 2.4),
  },
  ...family(
    calls,
    (_, i) => `bg_state${i || ''}.png`,
    ({ word, colour, note }) => ({
      size: [430, 120],
      // The word fills about 15 to 77 and the note 87 to 109, so a larger word would run into the
      // note.
      draw: () =>
        plate(430, 120, shade(colour.deep, 0.3), 0.82) +
        at(215, 46, brush(word, 62, undefined, colour.dark)) +
        say(215, 98, note, { size: 22, align: 'middle', colour: '#fff6da', outline: colour.dark, width: 4 }),
    }),
  ),
  'scroll.png': scroll(jade.base, 'scroll'),
  'scroll1.png': scroll('#d9708a', 'friends'),
  'scroll2.png': scroll(lacquer.base, 'star-swirl'),
}
