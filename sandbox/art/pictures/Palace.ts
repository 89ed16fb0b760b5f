/** The heaven maze: floor tiles, events, talismans, and the star charts with the places of their stars. */
import { glyph } from '../items'
import { gate, shop, temple } from '../buildings'
import { beast } from '../hero/beast'
import { alpha, azure, gold, ink, jade, lacquer, paper, quality, shade, tint, wood } from '../palette'
import { blossom, cloud, hall, pine, type Mood, rays, view, waterfall, waves } from '../scene'
import { at, blur, each, edge, ellipse, flip, linear, path, type Point, radial, rect, stroke } from '../svg'
import { brush, chevron, mountedFace, plaqueFace, say, star } from '../ui'
import { cel, gem, sheen } from '../paint'
import { chest } from './baseUI'
import { skies } from '../../../src/ui/palace/skies'
import { art, crop, family, numbered, type Picture, type Pictures, plate, stand } from './picture'

/** A block of floor that floats: a lit top on a carved body. */
const tile = (top: string, body: string, mark: string): Picture => ({
  size: [176, 251],
  // The body comes first and the lit top covers its upper edge; both share the corner at (88,
  // 112). The top is 168 wide and 86 high, about two to one, so the mark is squeezed to half its
  // height to lie flat on it. Where both are needed, alpha() goes outside shade(): shade() reads
  // six digits and would drop the share of opacity.
  draw: () =>
    ellipse(88, 236, 56, 12, alpha(ink, 0.22), `filter="${blur(5)}"`) +
    cel(
      'M6,70 L88,112 L170,70 V128 Q140,168 118,190 L88,226 L58,190 Q36,168 6,128Z',
      body,
      path('M88,112 V230 L0,190 V66Z', alpha(ink, 0.16)) +
        stroke('M20,96 q30,18 60,32 M156,96 q-30,18 -60,32 M34,130 q24,20 48,34 M142,130 q-24,20 -48,34', alpha(shade(body, 0.6), 0.5), 3),
    ) +
    path(
      'M88,26 L172,69 L88,112 L4,69Z',
      linear([tint(top, 0.5), top]),
      `stroke="${shade(top, 0.6)}" stroke-width="3.4" stroke-linejoin="round"`,
    ) +
    path('M88,38 L150,69 L88,100 L26,69Z', 'none', `stroke="${alpha(gold.base, 0.9)}" stroke-width="3" stroke-linejoin="round"`) +
    at(88, 69, `<g transform="scale(1 .5)">${glyph(mark, shade(top, 0.25), 50)}</g>`),
})
/**
 * The body is finished markup, made while the table below is built; the view behind it is made
 * when draw runs. Its coordinates are those of the whole picture, so other values for w and h need
 * other places in the body.
 */
const scene = (mood: Mood, body: string, w = 420, h = 260): Picture => ({
  size: [w, h],
  // The body is inside the crop, so whatever reaches past the rounded edge is cut. The frame, 4
  // wide and 2 from the border, then covers the cut.
  draw: () =>
    crop(w, h, view(w, h, mood, { seed: 6, horizon: 0.74, tall: 1.4 }) + body, 14) +
    rect(2, 2, w - 4, h - 4, 13, 'none', edge(gold.deep, 4)),
})
/**
 * A spring with its origin at the basin, so it can be set on the ground at any scale. The glow
 * precedes the water so as not to veil it, and the stone comes last because it must hide where the
 * fall begins.
 */
const spring = () =>
  ellipse(0, 4, 92, 30, '#9fb3b8', edge(ink, 3)) +
  ellipse(0, -2, 78, 24, linear(['#d6fff4', '#5fc4d0', '#2f7f9a']), edge(azure.dark, 2.5)) +
  ellipse(0, -30, 70, 60, radial([alpha('#e9fff0', 0.9), alpha('#a9f0d8', 0)])) +
  waterfall(0, -74, 16, 78) +
  cel('M-26,-70 Q0,-92 26,-70 L18,-54 H-18Z', '#8fa5ab', '', 2.8)

/**
 * The colour must be six hex digits, not a gradient, as both tint() and shade() parse it.
 */
const poster = (mood: Mood, words: string, who: string, colour: string): Picture => ({
  size: [330, 560],
  // The rays stand between the view and the hero, so they shine behind the figure, and the crop
  // cuts them at the border. The words are added after the frames and lie on top of everything.
  draw: () =>
    crop(
      330,
      560,
      view(330, 560, mood, { seed: 8, horizon: 0.76, tall: 1.3 }) + at(165, 330, rays(180, tint(colour, 0.5))) + stand(who, 155, 520, 0.92),
      16,
    ) +
    rect(4, 4, 322, 552, 15, 'none', edge(shade(colour, 0.5), 9)) +
    rect(4, 4, 322, 552, 15, 'none', edge(gold.base, 4)) +
    at(165, 70, brush(words, 66)),
})

/**
 * Joins the stars of a chart in the order of the list, without closing the figure. The wide faint
 * line is the glow under the dashed one, and the rings come last so they stay whole where lines
 * meet.
 */
const starLines = (places: readonly Point[]) => {
  // The places (10, 20) and (30, 40) become 'M10,20L30,40'. A single place gives a move without a
  // line, so just its ring is seen.
  const line = `M${places.map(p => p.join(',')).join('L')}`
  return (
    stroke(line, alpha('#9fd8ff', 0.35), 9) +
    stroke(line, '#e9f6ff', 2.6, 'stroke-dasharray="10 7"') +
    each(places, ([x, y]) => ellipse(x, y, 15, 15, 'none', edge(alpha('#cfeaff', 0.6), 2)))
  )
}

/** Talismans: a sign on yellow paper. */
const talismans = [
  'crossed-swords',
  'hearts',
  'checked-shield',
  'feather',
  'fire-spell-cast',
  'water-splash',
  'lightning-storm',
  'healing',
  'bolt-eye',
  'vine-leaf',
  'wind-slap',
  'moon',
]

/**
 * The file numbers follow the order of the lists: moving a talisman, or a chart in skies, changes
 * which file shows it. The quality gems leave out white through slice(1), so green comes first.
 * The charts take their places from the game's own source, in units of a picture 750 by 591.
 */
export const Palace: Pictures = {
  'lattice1_1.png': tile('#8fbd6c', '#5f8f95', 'lotus'),
  'lattice2_1.png': tile('#f3e4c4', '#b99a6a', 'sun'),
  'lattice3_1.png': tile('#a98ad0', '#5a4a7a', 'moon'),
  'boss.png': {
    size: [230, 230],
    // The beast is mirrored before it is scaled and set down at y 212, the height of its shadow's
    // centre, so that it stands on the shadow.
    draw: () => ellipse(115, 212, 84, 14, alpha(ink, 0.35)) + at(115, 110, rays(112, '#ff8a6a')) + at(112, 212, flip(beast('demon')), 0.36),
  },
  'cure_min.png': { size: [230, 230], draw: () => at(115, 176, spring()) },
  'hire.png': { size: [230, 230], draw: () => at(115, 212, hall(104, 3, 'teal', 34), 0.88) },
  'baoxiang.png': {
    size: [230, 230],
    // The rays have to come first and the shadow before the chest, or they would cover it.
    draw: () => at(115, 130, rays(110)) + ellipse(115, 196, 78, 13, alpha(ink, 0.3)) + at(115, 138, chest(2), 1.6),
  },
  'gate.png': { size: [230, 230], draw: () => at(115, 212, gate(), 0.8) },
  'market.png': { size: [230, 230], draw: () => at(115, 212, shop(), 0.82) },
  'temple.png': { size: [230, 230], draw: () => at(115, 212, temple(), 0.72) },
  'shop.png': scene('dusk', at(130, 272, shop(), 0.8) + at(510, 272, shop(), 0.8) + at(320, 284, shop(), 1.1), 640, 300),
  'cure.png': scene('jade', at(210, 216, spring(), 1.1) + pine(60, 220, 0.8) + blossom(366, 220, 0.75)),
  'resurrect.png': scene(
    'heaven',
    at(210, 236, hall(170, 2, 'gold', 46), 0.9) + at(210, 90, rays(110)) + cloud(60, 240, 0.6) + cloud(360, 244, 0.6),
  ),
  'choose1.png': poster('day', '寻常', '小满', jade.base),
  'choose2.png': poster('demon', '险境', '炎魁', lacquer.base),

  // bars and buttons of the maze
  'title1.png': { size: [420, 78], draw: () => plaqueFace(20, 0, 380, 70, '') },
  'bottom.png': {
    size: [750, 150],
    // Both curves have the same shape, the gold one 4 lower: the wood's edge peaks at y 10 in the
    // middle and the gold line at 14, so a narrow rim of wood stays above it.
    draw: () =>
      path('M0,34 Q375,-14 750,34 V150 H0Z', linear([wood.light, wood.base, wood.dark]), edge(wood.dark, 3)) +
      stroke('M0,38 Q375,-10 750,38', gold.base, 4) +
      waves(0, 60, 750, 90, alpha(gold.base, 0.1), 34),
  },
  'bg_btn.png': {
    size: [110, 110],
    draw: () =>
      ellipse(55, 58, 51, 50, alpha('#160c12', 0.4)) +
      ellipse(55, 54, 51, 51, sheen(gold), edge(gold.dark, 3)) +
      ellipse(55, 54, 42, 42, radial([paper.light, paper.deep]), edge(gold.deep, 2.5)),
  },
  ...family(
    [
      ['btn1', '符诏', 'talisman'],
      ['btn2', '气血', 'hearts'],
      ['btn3', '星宿', 'star-swirl'],
      ['btn4', '还魂', 'crystal'],
      ['btn5', '战令', 'scroll-unfurled'],
    ],
    ([file]) => `${file}.png`,
    ([, word, sign]) => ({
      size: [100, 104],
      // The picture of 62 ends at about y 75, where the word of 27 begins; enlarging either makes
      // them overlap, and the word then lies on top. The hearts are red, the other signs are asked
      // for in blue.
      draw: () =>
        at(50, 44, art(sign, sign === 'hearts' ? '#e0577a' : '#6a7fd0', 62)) +
        say(50, 88, word, { size: 27, title: true, align: 'middle', colour: '#fff6d6', outline: '#3a1d1c', width: 6 }),
    }),
  ),
  'bg_word.png': { size: [520, 44], slice: [0, 90, 0, 90], draw: () => plate(520, 44, ink, 0.7) },
  'word.png': {
    size: [420, 46],
    // The words are part of the picture, so it has no slice, unlike the empty plate above, which
    // may be stretched sideways.
    draw: () =>
      plate(420, 46, ink, 0.84) +
      say(210, 23, '点击空白处关闭', { size: 25, align: 'middle', colour: '#fff3d0', outline: '#3a2218', width: 4, space: 2 }),
  },
  'pe_1.png': {
    size: [157, 30],
    slice: [0, 20, 0, 34],
    // The left slice of 34 holds the swords, which end near x 28, and the right one of 20 holds
    // the round end of radius 14. With 0 above and below, the height has no fixed borders.
    draw: () => rect(1, 1, 155, 28, 14, alpha('#3a1518', 0.85), edge(gold.deep, 2)) + at(17, 15, glyph('crossed-swords', '#f2b04a', 22)),
  },
  'pe_2.png': { size: [50, 44], draw: () => at(25, 21, chevron(28, 44, { light: '#fff6b0', base: '#f7b23e', deep: '#d9602a' }), 1, 90) },

  // talisman cards
  'card.png': {
    size: [225, 383],
    draw: () => mountedFace(4, 2, 217, 373) + rect(34, 76, 157, 150, 10, alpha('#b98f55', 0.18), edge(alpha('#a87c44', 0.4), 2)),
  },
  'tab1.png': { size: [200, 40], draw: () => rect(10, 2, 180, 36, 8, linear([jade.base, jade.deep]), edge(gold.base, 2.5)) },
  ...numbered('pic#.png', talismans, (sign, i) => ({
    size: [140, 140],
    // The colour goes round three reds, so the twelve talismans use each of them four times. Paper
    // and sign sit in one group and tilt together by 4 degrees.
    draw: () =>
      at(
        70,
        70,
        cel('M-40,-62 H40 V62 H-40Z', '#f7dc86', stroke('M-30,-52 H30 M-30,52 H30', lacquer.base, 4)) +
          glyph(sign, ['#c9392f', '#8d2f42', '#7c1f20'][i % 3], 68),
        1,
        4,
      ),
  })),
  ...numbered('quality#.png', quality.slice(1), c => ({ size: [28, 28], draw: () => at(14, 14, gem(0, 0, 11, c.base)) })),

  // star charts
  ...numbered('star_xian#.png', skies, places => ({ size: [750, 591], draw: () => starLines(places) })),
  'star_y1.png': {
    size: [34, 34],
    // The glow ends in the same kind of blue with no opacity rather than in a solid colour, so no
    // rim shows against the sky.
    draw: () => ellipse(17, 17, 16, 16, radial([alpha('#cfeaff', 0.9), alpha('#7fb8ff', 0)])) + star(17, 17, 9, '#dff0ff'),
  },
  'star_y2.png': {
    size: [60, 60],
    draw: () => ellipse(30, 30, 29, 29, radial([alpha('#fff0b0', 0.95), alpha('#ffc04a', 0)])) + star(30, 30, 18, '#ffd75a'),
  },
  'mask1.png': {
    size: [72, 72],
    // The long points reach 34 from the centre while the inner corners are just 4 away on both
    // axes, which makes the thin cross of a flash.
    draw: () =>
      ellipse(36, 36, 35, 35, radial([alpha('#ffffff', 0.95), alpha('#ffe9a0', 0.7), alpha('#ffc04a', 0)])) +
      path('M36,2 L40,32 L70,36 L40,40 L36,70 L32,40 L2,36 L32,32Z', alpha('#fffbe0', 0.9)),
  },
  'star_f1.png': {
    size: [96, 96],
    // The radii 44 and 36 are the same as in the golden one below, so exchanging the two pictures
    // does not shift the rim.
    draw: () =>
      ellipse(48, 48, 44, 44, linear(['#6f8fb0', '#3f5f8a', '#22385a']), edge('#14243f', 3)) +
      ellipse(48, 48, 36, 36, radial(['#35608a', '#14243f']), edge('#14243f', 2)),
  },
  'star_f2.png': {
    size: [96, 96],
    draw: () =>
      ellipse(48, 48, 44, 44, sheen(gold), edge(gold.dark, 3)) +
      ellipse(48, 48, 36, 36, radial(['#4f7fb0', '#1c3a60']), edge(gold.dark, 2)),
  },
  'star_g1.png': {
    size: [112, 112],
    // The stops carry their own positions, which makes a ring of light: clear up to 0.7 of the
    // radius (38.5), brightest at 0.85 (about 47) and gone at 55. The clear stops keep the yellow,
    // so the fade does not turn grey.
    draw: () =>
      ellipse(
        56,
        56,
        55,
        55,
        radial([
          [alpha('#ffe27a', 0), 0.7],
          [alpha('#ffe27a', 0.9), 0.85],
          [alpha('#ffe27a', 0), 1],
        ]),
      ),
  },
  'star_2.png': { size: [38, 38], draw: () => star(19, 20, 18, '#ffd75a') },
}
