/** The hero screens: slots, attributes, grade marks, section titles and result bands. */
import { equipment, glyph } from '../items'
import { alpha, gold, ink, jade, lacquer, wood } from '../palette'
import { at, each, edge, ellipse, group, linear, path, rect, stroke } from '../svg'
import { brush, chevron, knob, rule, say, star, strip } from '../ui'
import { view } from '../scene'
import { art, crop, family, numbered, type Pictures, plate, sideTabs } from './picture'

/** Attribute signs by number. */
const attributes: [sign: string, colour: string][] = [
  ['health-increase', '#d9577a'],
  ['healing', '#6cb04c'],
  ['sprint', '#58a68f'],
  ['shield-reflect', '#4f9fd6'],
  ['on-target', '#e0802f'],
  ['bordered-shield', '#a765ca'],
  ['mighty-force', '#6a5696'],
  ['crossed-chains', '#8d5a9a'],
  ['sword-wound', '#d9452f'],
  ['bolt-eye', '#f0962f'],
  ['feather', '#6cb04c'],
  ['hearts', '#d9577a'],
  ['checked-shield', '#4f9fd6'],
  ['crossed-swords', '#d95b42'],
  ['sword-clash', '#c9392f'],
]
/** An empty place for a piece of equipment, with a shadow of what belongs there. */
const slot = (piece: keyof typeof equipment) => ({
  size: [120, 120] as [number, number],
  // The inner gradient runs dark to light, against the rim, so the field looks sunken. The group
  // fades both colours of the piece together.
  draw: () =>
    rect(2, 2, 116, 116, 15, linear(['#c9ad7a', '#9a7848']), edge('#5f4326', 3)) +
    rect(10, 10, 100, 100, 9, linear(['#7b5a38', '#a07c4e']), edge('#5f4326', 2)) +
    group(at(60, 60, equipment[piece]('#e2c897', '#cfae78')), 'opacity=".38"'),
})
/**
 * Callers that pass no colour get the brown; only the open padlock brings its own.
 */
const round = (sign: string, colour = '#a37440') => ({
  size: [64, 66] as [number, number],
  // The centre is one above the middle, so a little more room is left below.
  draw: () => at(32, 31, knob(29, glyph(sign, colour, 36))),
})
/**
 * Like round, but larger and with a caption, so each caller must name its colour.
 */
const roundWord = (sign: string, word: string, colour: string) => ({
  size: [76, 80] as [number, number],
  // The word follows the sign inside the knob and therefore covers it where they meet. It sits at
  // y 65, across the lower rim.
  draw: () =>
    at(
      38,
      35,
      knob(32, at(0, -3, art(sign, colour, 44))) +
        say(0, 30, word, { size: 21, align: 'middle', colour: '#fffbe8', outline: '#3a1d1c', width: 5 }),
    ),
})
/** A section heading between two gold lines. */
const heading = (word: string) => ({
  size: [420, 48] as [number, number],
  // The rule runs unbroken from 10 to 410; the plate, painted over 150 to 270, makes two lines of
  // it.
  draw: () =>
    rule(10, 24, 400, gold.deep) +
    rect(150, 4, 120, 40, 8, linear([jade.base, jade.deep]), edge(gold.base, 2.5)) +
    say(210, 24, word, { size: 29, title: true, align: 'middle', colour: '#fff8dc', outline: jade.dark, width: 4 }),
})
/**
 * Both states share one outline, so a change of state does not shift the mark. The unlit one is
 * translucent and lets the ground through.
 */
const pip = (lit: boolean) =>
  path(
    'M17,2 L31,17 L17,32 L3,17Z',
    lit ? linear(['#fff0a8', '#f2a53a', '#b5601c']) : alpha('#a87c44', 0.3),
    edge(lit ? gold.dark : alpha('#a87c44', 0.6), 2.5),
  ) + (lit ? path('M17,7 L24,14 L17,17 L9,15Z', alpha('#ffffff', 0.6)) : '')

/**
 * The number in an Att_ name is the position in attributes, counted from 0. A new attribute
 * belongs at the end, or the later files change their meaning.
 */
export const herocut: Pictures = {
  ...sideTabs({ 'btn1.png': '升级', 'btn3.png': '升星', 'btn2.png': '天赋', 'btn8.png': '羁绊' }, 80, 150),
  ...sideTabs({ 'merge.png': '融合', 'sacrifice.png': '献祭', 'frags.png': '碎片', 'back.png': '回退' }, 80, 150),
  ...sideTabs({ 'tab0.png': '英雄', 'tab1.png': '图鉴', 'tab2.png': '图腾' }, 80, 150),
  ...numbered('Att_#.png', attributes, ([sign, colour]) => ({ size: [38, 38], draw: () => at(19, 19, glyph(sign, colour, 36)) }), 0),
  'Kuang_1.png': slot('helmet'),
  'Kuang_2.png': slot('weapon'),
  'Kuang_3.png': slot('shoes'),
  'Kuang_4.png': slot('cloth'),
  ...family(
    Object.entries({ jn: '技能', tf: '天赋', zb: '装备', xy: '玺印', xq: '仙器', sh: '兽魂' }),
    ([key]) => `btn_${key}.png`,
    ([, word]) => heading(word),
  ),
  'Icon_1.png': { size: [34, 34], draw: () => pip(true) },
  'Icon_2.png': { size: [34, 34], draw: () => pip(false) },
  // under the stars, on the edge of the dais
  'stars.png': {
    size: [330, 48],
    // The lines are 2 high at y 0 and 46, flush with both edges of the 48.
    draw: () =>
      plate(330, 48, jade.dark, 0.92) +
      each([0, 46], y => rect(0, y, 330, 2, 0, linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0))),
  },
  'lock0.png': round('padlock'),
  'lock1.png': round('padlock-open', '#8a8f80'),
  'sound.png': round('speaker'),
  'share.png': round('share'),
  'chongsheng.png': roundWord('lotus', '重生', '#c9577a'),
  'pifu.png': roundWord('robe', '霓裳', '#8d5a9a'),
  'zhan.png': {
    size: [46, 46],
    // Sign and diamond are drawn round 0,0 and moved together. The reach of 21 leaves 2 for the
    // outline.
    draw: () =>
      at(
        23,
        23,
        path('M0,-21 L21,0 L0,21 L-21,0Z', linear([lacquer.light, lacquer.deep]), edge(gold.base, 2.5)) +
          say(0, 0, '战', { size: 26, title: true, align: 'middle', colour: '#fff3c4', outline: lacquer.dark, width: 3 }),
      ),
  },
  'Arrow_4.png': { size: [48, 70], draw: () => at(24, 35, chevron(34, 58)) },
  'tab.png': {
    size: [420, 50],
    slice: [0, 60, 0, 60],
    // The lines run from 70 to 350, so the fixed ends of 60 hold no part of them.
    draw: () => strip(0, 3, 420, 44, 0.7) + stroke('M70,4 H350 M70,46 H350', alpha(gold.base, 0.6), 1.8),
  },
  'Num0.png': {
    size: [240, 34],
    // Each digit is centred in a cell of 24: 0 at x 12, 9 at x 228. Ten cells fill the width of
    // 240 exactly, so cell and size must change together.
    draw: () =>
      each([...'0123456789'], (d, i) =>
        say(i * 24 + 12, 17, d, { size: 31, align: 'middle', colour: '#fff3c4', outline: '#6a2a1a', width: 5 }),
      ),
  },
  'newSkill.png': { size: [380, 96], draw: () => at(190, 50, brush('领悟新技', 76)) },
  'di_fc.png': {
    size: [560, 92],
    // Both lines form one path, so a single gradient fades them alike at both ends.
    draw: () =>
      plate(560, 92, lacquer.deep, 0.92) +
      stroke('M60,4 H500 M60,88 H500', linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0), 3),
  },
  'Di_dy1.png': {
    size: [750, 300],
    slice: [30, 200, 30, 200],
    // The lines lie at 8 to 11 and 289 to 292, inside the fixed 30 at top and bottom, so they keep
    // their thickness when the picture is stretched in height.
    draw: () =>
      rect(40, 8, 670, 3, 1, linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0)) +
      rect(40, 289, 670, 3, 1, linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0)),
  },
  'Di_star2.png': {
    size: [690, 530],
    // Each y is the middle of a row: 168 gives a band from 151 to 185. The stars stand 125 to
    // either side of the centre at 345.
    draw: () =>
      each(
        [168, 380],
        y =>
          rect(40, y - 17, 610, 34, 6, linear([alpha(gold.base, 0), alpha(gold.base, 0.24), alpha(gold.base, 0)], 0)) +
          star(220, y, 9) +
          star(470, y, 9),
      ),
  },
  'ditu.png': {
    size: [630, 190],
    // The frame follows the landscape because its stroke, from 626 to 630, closes the strip that
    // the smaller crop leaves open.
    draw: () =>
      crop(626, 186, view(630, 190, 'day', { seed: 21, horizon: 0.8, tall: 1.7 }), 12) +
      rect(2, 2, 626, 186, 12, 'none', edge(gold.deep, 4)) +
      ellipse(315, 168, 120, 18, alpha(ink, 0.3)),
  },
  'plate.png': {
    size: [56, 200],
    slice: [60, 0, 20, 0],
    // The cord and the upper edge lie within the fixed 60. The gradient runs across, so stretching
    // the height leaves the shading as it is.
    draw: () =>
      rect(4, 30, 48, 164, 8, linear([lacquer.light, lacquer.base, lacquer.deep], 0), edge(gold.base, 3)) +
      rect(10, 36, 36, 152, 5, 'none', edge(alpha(gold.light, 0.4), 1.6)) +
      stroke('M28,2 V30', wood.dark, 4),
  },
}
