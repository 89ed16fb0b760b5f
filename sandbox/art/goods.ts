/** Goods: currencies, counters and things to use. All are drawn around the origin, within 46 to each side. */
import { at, each, edge, ellipse, linear, path, radial, rect, stroke } from './svg'
import { alpha, azure, gold, ink, jade, lacquer, paper, shade, tint, wood } from './palette'
import { cel, gem, glint } from './paint'
import { say, star } from './ui'

/** A round token with a word: the points of a feature. */
const medal = (sign: string, colour: string) =>
  each([0, 45, 90, 135, 180, 225, 270, 315], t =>
    at(0, 0, ellipse(0, -35, 11, 11, linear([gold.light, gold.base, gold.deep]), edge(gold.dark, 3)), 1, t),
  ) +
  ellipse(0, 0, 36, 36, linear([gold.light, gold.base, gold.deep]), edge(gold.dark, 3)) +
  ellipse(0, 0, 28, 28, radial([tint(colour, 0.45), colour, shade(colour, 0.4)], 0.5, 0.35, 0.7), edge(shade(colour, 0.7), 2.6)) +
  say(0, 0, sign, { size: 38, align: 'middle', title: true, colour: '#fff3cf', outline: shade(colour, 0.7), width: 5 })

/**
 * The green of the sprout below. The entry called leaf has greens of its own and does not use it.
 */
const leaf = '#7cc247'

/** Drawings that come in several colours take one, and a word where one stands on them. */
export const goods: Record<string, (colour?: string, word?: string) => string> = {
  // currencies and counters
  coin: () =>
    ellipse(0, 2, 41, 41, linear([gold.light, '#e2a043', '#a6611f']), edge(gold.dark, 3.5)) +
    ellipse(0, 2, 32, 32, 'none', edge(alpha(gold.dark, 0.6), 3)) +
    rect(-11, -9, 22, 22, 2, '#5a3114', edge(gold.light, 3)) +
    say(0, -19, '通', { size: 17, align: 'middle', colour: gold.dark }) +
    say(0, 24, '宝', { size: 17, align: 'middle', colour: gold.dark }) +
    stroke('M-30,-12 Q-22,-32 0,-35', '#fffbe0', 4),
  // The light patch is the hollow on top. It bulges to a control point at -38, past the outline's
  // -34, so no strip of the base colour is left above it. The dark line repeats the patch's lower
  // curve and has to move with it.
  ingot: () =>
    cel(
      'M-46,-16 C-40,-28 -24,-10 -18,-8 C-16,-34 16,-34 18,-8 C24,-10 40,-28 46,-16 C48,6 34,34 24,34 H-24 C-34,34 -48,6 -46,-16Z',
      '#f4bf45',
      path('M-18,-8 C-16,-38 16,-38 18,-8 Q0,4 -18,-8Z', tint(gold.light, 0.3)) +
        stroke('M-18,-8 Q0,4 18,-8', gold.dark, 3) +
        stroke('M-38,-6 Q-34,18 -22,26', '#fff7cf', 5),
      3.5,
    ),
  // The folded corner reuses the curve that the outline has at its lower right, so the two must
  // change together. The portrait and the red stamp lie on top of the sheet; the stamp's sign
  // stands at its centre, 6 + 11 = 17 across and 12 + 11 = 23 down.
  bounty: () =>
    cel(
      'M-36,-38 Q0,-46 36,-38 L34,30 Q24,28 20,42 Q-10,36 -36,40Z',
      paper.base,
      path('M34,30 Q24,28 20,42Z', paper.edge) +
        stroke('M-24,-28 H24', alpha(ink, 0.7), 5) +
        rect(-20, -18, 40, 36, 3, alpha(paper.edge, 0.4)),
      3.4,
    ) +
    ellipse(0, -6, 9, 9, '#5a4a48') +
    path('M-17,17 C-15,2 15,2 17,17Z', '#5a4a48') +
    rect(6, 12, 22, 22, 4, lacquer.base, edge(lacquer.dark, 2)) +
    say(17, 23, '赏', { size: 19, align: 'middle', title: true, colour: '#fff3cf' }) +
    gem(0, -39, 6, '#8a97a0'),
  // The dark spine starts left of the cover's edge and ends at x -24, exactly where the gold line
  // runs. The label spans x -10 to 22, which is why the sign is centred on 6 and not on the
  // origin.
  exp: () =>
    cel(
      'M-34,-34 H26 Q36,-34 36,-24 V36 H-26 Q-34,36 -34,28Z',
      jade.base,
      path('M-40,-40 h16 v84 h-16Z', jade.dark) + stroke('M-24,-34 V36', gold.base, 4),
    ) +
    cel('M-10,-22 H22 V22 H-10Z', paper.light, '', 2.6) +
    say(6, 0, '功', { size: 27, align: 'middle', title: true, colour: jade.deep }) +
    stroke('M-29,-24 v10 M-29,4 v10', gold.base, 5),
  // The gradient's centre lies up and to the left at 0.4, 0.32, which makes the disc look like a
  // ball lit from there. The white stroke at the upper left comes last and supports the same
  // light.
  heroExp: () =>
    ellipse(0, 0, 39, 39, radial(['#e9fbff', '#7fc4ea', '#3a62b0', '#2a3a7c'], 0.4, 0.32, 0.75), edge('#1f2a58', 3.4)) +
    stroke('M-30,14 C-14,32 20,30 31,8', alpha('#ffffff', 0.5), 5) +
    star(0, 0, 24) +
    stroke('M-26,-16 Q-18,-30 -4,-32', '#ffffff', 5),
  // The knot is stroked twice along one path, first 7 wide in dark gold, then 3.4 wide in light
  // gold, which leaves a dark rim of 1.8 on both sides. Both path strings must stay identical or
  // the rim slips.
  friendship: () =>
    cel(
      'M0,38 C-54,8 -50,-40 -20,-42 C-8,-42 0,-32 0,-26 C0,-32 8,-42 20,-42 C50,-40 54,8 0,38Z',
      '#ee6f86',
      stroke('M-32,-10 Q-34,-28 -20,-32', '#ffffffd0', 6) + path('M40,-30 C44,0 20,24 0,34 V44 H60 V-40Z', alpha('#a02a50', 0.25)),
      3.4,
    ) +
    stroke('M-13,0 L0,-13 L13,0 L0,13Z M-13,0 Q-24,-8 -13,-14 M13,0 Q24,-8 13,-14 M-13,0 Q-24,10 -11,13 M13,0 Q24,10 11,13', gold.dark, 7) +
    stroke(
      'M-13,0 L0,-13 L13,0 L0,13Z M-13,0 Q-24,-8 -13,-14 M13,0 Q24,-8 13,-14 M-13,0 Q-24,10 -11,13 M13,0 Q24,10 11,13',
      gold.light,
      3.4,
    ),
  // The heap comes first and reaches down to y 6, while the bowl begins at y 2, so the bowl hides
  // the heap's flat bottom. The third number of each sparkle is its size.
  ash: () =>
    cel(
      'M-36,6 C-28,-12 -18,-16 -12,-30 Q-4,-40 4,-28 C12,-16 28,-14 36,6Z',
      '#b79ae0',
      each(
        [
          [-16, -4],
          [-4, -20],
          [8, -6],
          [20, -2],
          [0, -4],
          [-24, 2],
        ],
        ([x, y]) => ellipse(x, y, 2.8, 2.8, '#fff'),
      ),
      3,
    ) +
    cel(
      'M-44,2 H44 C42,30 24,38 14,40 V45 H-14 V40 C-24,38 -42,30 -44,2Z',
      jade.base,
      stroke('M-46,10 H46', gold.base, 5) + stroke('M-32,18 Q-28,28 -18,33', jade.light, 4),
    ) +
    each(
      [
        [-28, -32, 0.7],
        [26, -34, 0.9],
        [36, -14, 0.5],
      ],
      ([x, y, k]) => glint(x, y, k, '#fff6d0', '#8a6ab8'),
    ),
  // The tall crystal is drawn first, so the two smaller ones stand before it. Each white facet
  // starts at the tip of its own crystal and runs out past the left edge; moving a tip means
  // moving both.
  crystal: () =>
    cel('M-6,-46 L16,-24 L18,34 L-8,44 L-22,28 L-20,-26Z', '#8f7be6', path('M-6,-46 L-4,40 L-30,40 V-40Z', alpha('#ffffff', 0.35))) +
    cel('M18,-10 L34,-22 L44,-4 L38,34 L16,40Z', '#b79cf2', path('M34,-22 L30,40 L10,40 V-10Z', alpha('#ffffff', 0.35))) +
    cel('M-24,2 L-36,-8 L-46,8 L-38,36 L-14,40Z', '#a58bee', path('M-36,-8 L-32,40 L-50,40 V0Z', alpha('#ffffff', 0.35))),
  // The pale slope shares the heap's peak at -4,-12. The largest sparkle, 1.5, hovers right above
  // that peak, and the others are scattered at 0.7 to 1.
  stardust: () =>
    cel(
      'M-46,30 Q-28,-2 -4,-12 Q24,-6 46,30 Q0,50 -46,30Z',
      '#5f7fe0',
      path('M-46,30 Q-28,-2 -4,-12 Q-20,20 -10,44 Z', alpha('#ffffff', 0.3)),
    ) +
    each(
      [
        [-4, -28, 1.5],
        [-26, 14, 0.8],
        [10, 10, 1],
        [30, 26, 0.7],
        [-6, 32, 0.7],
        [28, -20, 0.8],
      ],
      ([x, y, k]) => glint(x, y, k, '#fff6d0', '#35507f'),
    ),
  // Each row is the foot of a leaflet on the stem and its turn. Unturned, a leaflet points right,
  // so -122 sends it up and slightly left, 12 almost level to the right, and -46 closes the tip.
  // Rows 0 to 2 share their greens in alternation with rows 3 to 5, so the two leaflets of a pair
  // always differ.
  leaf: () =>
    stroke('M-32,42 C-20,14 2,-12 20,-22', shade('#5f8f3f', 0.4), 6) +
    each(
      [
        [-26, 30, -122],
        [-15, 13, -122],
        [0, -4, -122],
        [-22, 26, 12],
        [-9, 9, 12],
        [7, -8, 12],
        [17, -20, -46],
      ],
      ([x, y, t], i) =>
        at(
          x,
          y,
          cel(
            'M0,0 C6,-13 26,-15 35,0 C26,13 6,12 0,0Z',
            i % 2 ? '#9ccf62' : '#86bd54',
            stroke('M4,0 H26', alpha('#2c5f2b', 0.6), 2.4),
            2.8,
          ),
          1,
          t,
        ),
    ),
  // This and the next six entries differ only in sign and colour; medal derives rim and shading
  // from the one colour. Its eight bosses sit 35 from the centre with a radius of 11 and so reach
  // 46, the limit for goods. A colour or word passed in has no effect here.
  duel: () => medal('武', '#b5432f'),
  tower: () => medal('塔', '#3f78a8'),
  maze: () => medal('宫', '#7a57a8'),
  guild: () => medal('盟', '#3f8a5a'),
  guildExp: () => medal('阶', '#b06a2f'),
  stars: () => medal('星', '#35507f'),
  soul: () => medal('魂', '#2f6f73'),
  // things to use
  chest: (c = lacquer.base) =>
    cel('M-44,-6 H44 V34 Q0,42 -44,34Z', c, stroke('M-28,-8 V40 M28,-8 V40', gold.base, 8)) +
    cel(
      'M-46,-6 C-48,-44 48,-44 46,-6 Q0,4 -46,-6Z',
      tint(c, 0.18),
      stroke('M-30,-2 Q-32,-28 -22,-36 M30,-2 Q32,-28 22,-36', gold.base, 8),
    ) +
    cel('M-11,-12 H11 V10 Q0,18 -11,10Z', gold.base, ellipse(0, 0, 4, 5, ink), 3),
  // Drawn upright and then turned by 38 degrees. The ring's arc ends 0.1 beside its start, because
  // an SVG arc between identical points draws nothing. It starts at y -30 with radius 15, so its
  // centre is at y -15, where the gem sits. Strokes of 17 and 10 leave a dark rim of 3.5.
  key: (c = gold.base) =>
    at(
      0,
      0,
      stroke('M0,-30 a15,15 0 1 0 .1,0Z', shade(c, 0.72), 17) +
        stroke('M0,-30 a15,15 0 1 0 .1,0Z', c, 10) +
        stroke('M-12,-22 a15,15 0 0 1 14,-7', tint(c, 0.7), 4) +
        cel('M-6,0 H6 V46 H-6Z M6,24 H20 V32 H6Z M6,37 H17 V45 H6Z', c, '', 3) +
        cel('M-12,-2 H12 V8 H-12Z', tint(c, 0.2), '', 3) +
        gem(0, -15, 6, lacquer.light),
      1,
      38,
    ),
  // The two rollers come from s = -1 and 1: the upper spans y -38 to -22, the lower 22 to 38.
  // Drawn after the sheet, they hide its ends at -26 and 28. The gold knobs overlap the rollers by
  // 2 at either side.
  scroll: (c = azure.base) =>
    cel('M-32,-26 H32 V28 H-32Z', paper.light, stroke('M-20,-10 H20 M-20,2 H20 M-20,14 H8', alpha(ink, 0.55), 4)) +
    each(
      [-1, 1],
      s =>
        cel(`M-40,${s * 30 - 8} H40 V${s * 30 + 8} H-40Z`, c) +
        cel(`M-46,${s * 30 - 5} h8 v10 h-8Z M38,${s * 30 - 5} h8 v10 h-8Z`, gold.base, '', 2.6),
    ),
  // The perforation at x -26 divides the coloured stub from the paper. The star stands at -36, the
  // middle of a stub from -46 to -26, and the word at 11, about the middle of the rest. Word,
  // lines and stub all derive from the one colour, so a caller need not match them.
  ticket: (c = azure.base, word = '召') =>
    at(
      0,
      0,
      cel(
        'M-46,-24 H46 V-8 Q36,0 46,8 V24 H-46 V8 Q-36,0 -46,-8Z',
        c,
        path('M-26,-30 H60 V30 H-26Z', paper.light) +
          stroke('M-26,-20 V20', alpha(ink, 0.5), 3, 'stroke-dasharray="4 7"') +
          stroke('M-18,-16 H40 M-18,16 H40', alpha(c, 0.7), 3),
        3.4,
      ) +
        say(11, 0, word, { size: 32, align: 'middle', title: true, colour: shade(c, 0.25) }) +
        star(-36, 0, 7),
      1,
      -14,
    ),
  // The gold line is the outline drawn again further in: the tip moves from -46 to -37 and the
  // sides from 34 to 26. A change of shape has to be made in both.
  token: () =>
    cel('M0,-46 L34,-30 V16 Q28,38 0,46 Q-28,38 -34,16 V-30Z', wood.base, '', 3.5) +
    stroke('M0,-37 L26,-25 V14 Q22,30 0,37 Q-22,30 -26,14 V-25Z', gold.base, 4) +
    say(0, 1, '令', { size: 42, align: 'middle', title: true, colour: gold.light, outline: wood.dark }),
  // The leaf is a fixed green and lies beneath; only the ball takes the colour, lightened at the
  // upper left and darkened towards the rim. The ball ends at y 23, so the lower part of the leaf
  // stays in sight.
  elixir: (c = '#e0a23a') =>
    cel(
      'M-44,10 C-30,-4 30,-4 44,10 C40,34 20,42 0,42 C-20,42 -40,34 -44,10Z',
      '#6fa86a',
      stroke('M0,12 V42 M0,12 L-30,34 M0,12 L30,34', alpha('#2c5f2b', 0.6), 3),
    ) +
    ellipse(0, -8, 31, 31, radial([tint(c, 0.85), c, shade(c, 0.4)], 0.38, 0.3, 0.75), edge(shade(c, 0.75), 3.4)) +
    stroke('M-14,2 C-16,-14 4,-20 10,-8 C13,2 0,6 -2,-3', shade(c, 0.45), 4) +
    ellipse(-12, -22, 7, 5, '#ffffffd0'),
  // The colour fills the bottle only from y 10 down; the glass above stays pale. The stopper is
  // drawn last and reaches y -28, over the bottle's mouth at -32.
  pill: (c = azure.base) =>
    cel(
      'M-14,-32 H14 L16,-14 C44,-4 40,44 0,44 C-40,44 -44,-4 -16,-14Z',
      '#e9f1ef',
      path('M-50,10 Q0,24 50,10 V50 H-50Z', c) + stroke('M-26,4 Q-30,26 -14,36', '#fff', 5),
    ) + cel('M-18,-46 H18 Q22,-34 16,-28 H-16 Q-22,-34 -18,-46Z', lacquer.base, '', 3),
  // The colour belongs to the pot, not to the plant. Stem and pot both have an edge at y 18, and
  // the rim, drawn last from y 10 to 22, covers that joint.
  sprout: (c = wood.base) =>
    stroke('M0,18 Q-2,0 0,-14', shade(leaf, 0.6), 9) +
    stroke('M0,18 Q-2,0 0,-14', leaf, 4) +
    cel('M0,-10 C-4,-32 -26,-42 -44,-34 C-42,-12 -22,-2 0,-10Z', leaf, stroke('M0,-10 Q-20,-16 -36,-29', tint(leaf, 0.5), 3)) +
    cel('M0,-12 C2,-38 24,-50 44,-42 C44,-18 24,-4 0,-12Z', leaf, stroke('M0,-12 Q20,-20 36,-36', tint(leaf, 0.5), 3)) +
    cel('M-30,18 H30 L22,44 H-22Z', c, path('M-40,18 H-8 L-12,50 H-40Z', alpha('#ffffff', 0.25))) +
    cel('M-36,10 H36 V22 H-36Z', c),
  // Three facets and their ridges meet at 2,-8. The light is white at 0.22 and 0.4 over the given
  // colour, so the shape reads in any colour, and the lower facet is the colour itself.
  stone: (c = '#5fae9c') =>
    cel(
      'M-30,-26 L4,-42 L38,-20 L42,16 L14,42 L-28,34 L-44,2Z',
      c,
      path('M-30,-26 L2,-8 L-6,50 L-50,40 V-30Z', alpha('#ffffff', 0.22)) +
        path('M4,-42 L2,-8 L42,16 L46,-30Z', alpha('#ffffff', 0.4)) +
        stroke('M-30,-26 L2,-8 L42,16 M2,-8 L-6,40', alpha(shade(c, 0.7), 0.5), 2.6),
    ),
  // The outline goes up and down between -28 and -36 at x -14 and 14, which makes the folds; the
  // shaded middle panel has to keep the same two x values. The dashed route ends at 28,-14,
  // beneath the cross centred on 28,-18.
  map: () =>
    cel(
      'M-42,-28 L-14,-36 L14,-28 L42,-36 V28 L14,36 L-14,28 L-42,36Z',
      paper.base,
      path('M-14,-40 L14,-32 V40 L-14,32Z', alpha(paper.edge, 0.35)) +
        stroke('M-30,18 Q-14,-10 4,6 Q16,16 28,-14', lacquer.base, 4, 'stroke-dasharray="7 7"') +
        stroke('M22,-24 l12,12 M34,-24 l-12,12', lacquer.base, 5) +
        path('M-32,-8 l8,-14 l8,14Z', jade.base),
    ),
  // The colour is ignored. The word decides both the paper and what is on it: with one, pale paper
  // with short bars around the sign; without one, yellow paper with a drawn charm.
  talisman: (_, word) =>
    at(
      0,
      0,
      cel(
        'M-23,-46 H23 V46 H-23Z',
        word ? '#f4ead2' : '#f7d774',
        word
          ? stroke('M-15,-36 H15 M-15,36 H15 M-9,28 H9 M-9,-28 H9', lacquer.base, 4) +
              say(0, 0, word, { size: 38, align: 'middle', title: true, colour: lacquer.base })
          : stroke('M-14,-30 H14 M0,-38 V-4 M-12,-14 Q0,-24 12,-14 Q0,-2 -12,8 Q0,18 12,8 M0,12 V36 M-10,30 L10,22', lacquer.base, 4.5),
      ),
      1,
      9,
    ),
  // Body and ruff meet at y -22, and the red tie, drawn last, covers the seam. The colour changes
  // the body only. The square hole, 8 wide from -4,14, is centred on the coin at 0,18.
  bag: (c = '#c9833f') =>
    cel(
      'M-22,-22 C-50,4 -48,44 0,44 C48,44 50,4 22,-22Z',
      c,
      stroke('M-26,10 Q0,22 26,10', alpha('#ffffff', 0.3), 4) +
        ellipse(0, 18, 13, 13, gold.base, edge(gold.dark, 3)) +
        rect(-4, 14, 8, 8, 1, gold.dark),
    ) +
    cel('M-22,-22 L-32,-44 Q-16,-36 -8,-46 Q0,-36 8,-46 Q16,-36 32,-44 L22,-22Z', '#e0a25a') +
    cel('M-25,-26 Q0,-18 25,-26 V-14 Q0,-6 -25,-14Z', lacquer.base, '', 3),
  // The sash lies over the waist, where the outline narrows to 12 on either side at y 4. The
  // stopper reaches down to y -32, just over the neck's end at -34.
  gourd: () =>
    cel(
      'M-7,-34 H7 C8,-28 18,-24 18,-12 C18,-2 10,0 12,4 C34,8 40,44 0,44 C-40,44 -34,8 -12,4 C-10,0 -18,-2 -18,-12 C-18,-24 -8,-28 -7,-34Z',
      '#d9893a',
      stroke('M-18,20 Q-20,34 -6,38', '#ffe9b8', 5),
    ) +
    cel('M-20,-2 Q0,8 20,-2 L18,8 Q0,16 -18,8Z', lacquer.base, '', 2.6) +
    cel('M-8,-46 H8 V-32 H-8Z', wood.base, '', 2.6) +
    stroke('M16,4 Q34,14 28,32', lacquer.base, 4),
  // The drop uses the full height from -46 to 46. The pale oval sits left of the middle, on the
  // same side as the white stroke, so both suggest one light.
  dew: () =>
    cel(
      'M0,-46 C10,-22 34,-2 34,16 C34,36 18,46 0,46 C-18,46 -34,36 -34,16 C-34,-2 -10,-22 0,-46Z',
      '#7fd0dc',
      ellipse(-8, 22, 30, 22, alpha('#ffffff', 0.35)),
    ) +
    stroke('M-20,18 Q-20,30 -8,36', '#fff', 5) +
    star(12, 4, 8, '#fffbe0'),
  // The stick comes first and starts at y 22, while the block ends at 28, so its top is hidden.
  // The pink layer begins at a curved line through y -4 and fills the rest.
  ice: () =>
    cel('M-6,22 H6 V46 H-6Z', '#d9a86a') +
    cel(
      'M-24,-24 C-24,-52 24,-52 24,-24 V22 Q24,28 18,28 H-18 Q-24,28 -24,22Z',
      '#8fd6e8',
      path('M-24,-4 Q0,8 24,-4 V28 H-24Z', '#f2a6b8'),
    ) +
    stroke('M-12,-28 V8', '#fff', 5),
  // Two half-transparent patches lie over the base colour, one down the right side and one across
  // the bottom. They meet at 34,16, and the upper left stays plain for the white highlight.
  scale: () =>
    cel(
      'M0,-44 C30,-34 42,-8 34,16 C26,36 10,44 0,46 C-10,44 -26,36 -34,16 C-42,-8 -30,-34 0,-44Z',
      '#5fb8c4',
      path('M0,-44 C30,-34 42,-8 34,16 Q0,-8 0,-44Z', alpha('#c98ae0', 0.7)) +
        path('M-34,16 Q0,-4 34,16 Q20,46 0,46 Q-20,46 -34,16Z', alpha('#f4c85a', 0.75)),
    ) + stroke('M-20,-12 Q-16,-28 -4,-34', '#fff', 4.5),
  // In the waves each T mirrors the control point before it, so crests and troughs alternate
  // without being written out. The second wave is the first moved down by 14. Both start at x -40,
  // outside the shell, so they cross it entirely.
  egg: () =>
    cel(
      'M0,-46 C26,-46 38,-8 36,12 C34,34 18,46 0,46 C-18,46 -34,34 -36,12 C-38,-8 -26,-46 0,-46Z',
      '#f4bf45',
      stroke('M-40,8 Q-27,-4 -14,8 T12,8 T40,8', lacquer.base, 6) + stroke('M-40,22 Q-27,10 -14,22 T12,22 T40,22', '#fff6d2', 4),
    ) +
    star(0, -18, 9, '#fffbe0') +
    stroke('M-24,-14 Q-20,-30 -10,-36', '#fff', 4.5),
  // The lower half keeps the bottom curve of the whole egg, so the two drawings match when one
  // replaces the other. The glow lies behind and fades to nothing, and the cap is a shell of its
  // own, shifted, shrunk a little and tilted by 18 degrees.
  eggCracked: () =>
    ellipse(0, 4, 44, 30, radial([alpha('#fffbe0', 0.95), alpha('#ffd75a', 0)])) +
    cel(
      'M-36,12 L-26,2 L-14,14 L-2,0 L12,14 L24,2 L36,12 C34,34 18,46 0,46 C-18,46 -34,34 -36,12Z',
      '#f4bf45',
      stroke('M-38,28 Q0,40 38,28', lacquer.base, 6),
    ) +
    at(10, -18, cel('M-30,8 L-18,-2 L-8,8 L4,-4 L16,8 L28,0 C26,-20 14,-34 0,-34 C-16,-34 -28,-16 -30,8Z', '#f4bf45'), 0.92, 18),
  // Tail and rear fin go first, so that the body hides their roots. The red patches and the gill
  // line are painted inside the body, and the near fin comes last, on top. The eye at x -33 puts
  // the head on the left.
  koi: () =>
    cel('M30,-6 C48,-26 46,-38 40,-44 C30,-38 22,-26 20,-12Z M26,8 C42,20 44,34 38,42 C26,36 18,26 16,12Z', '#f0795a', '', 3) +
    cel(
      'M-46,2 C-34,-24 2,-28 32,-2 C10,26 -30,26 -46,2Z',
      '#fffaf0',
      ellipse(-8, -14, 16, 11, '#e0523a') + ellipse(14, 4, 11, 9, '#e0523a') + stroke('M-26,-14 Q-18,2 -26,16', alpha('#8a5a4a', 0.5), 2.6),
    ) +
    ellipse(-33, -2, 3.4, 4, ink) +
    cel('M-10,14 C-6,30 4,34 12,32 C10,24 6,18 0,14Z', '#f6a58a', '', 2.6),
  // The crease starts near the dip at 0,-26, and both leaves, drawn last, spring from there and
  // cover it. The blush is a transparent oval at the lower left, so the base colour shows through.
  peach: () =>
    cel(
      'M0,-26 C26,-46 50,-14 38,14 C28,36 10,42 0,44 C-12,40 -32,36 -40,12 C-48,-16 -26,-44 0,-26Z',
      '#f6a58a',
      ellipse(-18, 20, 26, 24, alpha('#e0486a', 0.4)) +
        stroke('M0,-24 Q12,2 2,42', alpha('#b13c52', 0.7), 3) +
        stroke('M-30,-8 Q-26,-22 -14,-22', '#fff', 5),
    ) +
    cel('M0,-26 C8,-50 34,-52 44,-38 C32,-24 14,-22 0,-26Z M-2,-26 C-10,-46 -32,-48 -42,-36 C-30,-22 -14,-22 -2,-26Z', '#7cb356', '', 3),
  // The short step from 22,4 to 28,10 in the outline is the split in the vane. The gold wash
  // covers the side below the shaft and begins outside the outline, leaving no bare edge at the
  // quill.
  feather: () =>
    cel(
      'M-34,44 C-36,0 -14,-40 40,-46 C44,-16 36,-2 22,4 L28,10 C12,26 -8,26 -24,24Z',
      '#f0795a',
      path('M-40,50 C-20,0 0,-26 44,-50 L50,20Z', alpha(gold.base, 0.55)) + stroke('M-38,46 C-20,8 4,-20 34,-38', '#fff1cf', 3.4),
    ),
  // The knob ends at y -8, where the block begins; the block is drawn second and its outline
  // closes the joint. The gold line at y 4 runs just below the light upper band.
  seal: () =>
    cel('M-24,-8 C-34,-34 -14,-46 0,-36 C12,-46 30,-36 22,-18 L26,-8Z', jade.base, stroke('M-16,-26 Q-10,-34 -2,-28', jade.light, 4)) +
    cel('M-42,-8 H42 V38 Q0,44 -42,38Z', jade.base, path('M-50,-12 H50 V2 H-50Z', jade.light) + stroke('M-46,4 H46', gold.base, 5)) +
    rect(-15, 8, 30, 30, 4, lacquer.base, edge(lacquer.dark, 3)) +
    say(0, 22, '印', { size: 25, align: 'middle', title: true, colour: '#fff3cf' }),
  // The leaves are drawn first and stay green; the colour drives the shell, its lower shade and
  // the outline of the word. The word is optional and stands on the shell, after everything else.
  embryo: (c = jade.base, word = '') =>
    cel('M-46,20 C-30,12 -18,14 0,26 C18,14 30,12 46,20 C38,40 16,44 0,44 C-16,44 -38,40 -46,20Z', '#6fa86a') +
    cel(
      'M0,-46 C26,-46 36,-12 32,8 C28,28 14,34 0,34 C-14,34 -28,28 -32,8 C-36,-12 -26,-46 0,-46Z',
      c,
      ellipse(-14, -22, 8, 13, alpha('#ffffff', 0.7)) + path('M-40,14 Q0,36 40,14 V50 H-40Z', alpha(shade(c, 0.6), 0.3)),
    ) +
    say(0, 2, word, { size: 36, align: 'middle', title: true, colour: '#fff8e0', outline: shade(c, 0.65), width: 6 }),
  // Seven triangles fan out from the centre, each starting at the corner where the one before
  // ended, until the last returns to -60,-60. A moved corner must be changed in both neighbours,
  // or a gap opens. The corners lie well outside the stone, so the colours reach its edge.
  rainbow: () =>
    cel(
      'M-30,-30 L4,-44 L36,-24 L42,14 L16,42 L-26,36 L-44,4Z',
      '#c9d6e0',
      each(
        [
          ['M0,0 L-60,-60 L4,-60Z', '#f7f0dc'],
          ['M0,0 L4,-60 L60,-50Z', '#f5a23c'],
          ['M0,0 L60,-50 L60,20Z', '#5fb7dc'],
          ['M0,0 L60,20 L20,60Z', '#6fb85a'],
          ['M0,0 L20,60 L-34,60Z', '#8f62c0'],
          ['M0,0 L-34,60 L-60,10Z', '#c58be0'],
          ['M0,0 L-60,10 L-60,-60Z', '#e8655a'],
        ],
        ([d, c]) => path(d, c, edge(alpha('#ffffff', 0.55), 2.4)),
      ),
    ) + glint(22, -26, 1.3, '#fffbe6', '#c9822f'),
  // Light and dark veils model the stone, and the eye goes on top. Its lid curve peaks at y -11,
  // halfway between 2 and the control point at -24, so the iris, whose top is at -8, just fits
  // inside.
  eyeStone: () =>
    cel(
      'M-30,-28 L6,-42 L38,-24 L42,14 L18,40 L-24,36 L-44,4Z',
      '#9aa4a8',
      path('M-30,-28 L6,-42 L38,-24 L0,-14Z', alpha('#ffffff', 0.3)) + path('M42,14 L18,40 L-24,36 L8,20Z', alpha(ink, 0.14)),
    ) +
    path('M-27,2 Q0,-24 27,2 Q0,28 -27,2Z', '#d9fff6', edge('#1f7f86', 4)) +
    ellipse(0, 2, 10, 10, '#35b8b0', edge('#1f6f78', 3)) +
    ellipse(-3, -2, 3, 3, '#ffffff'),
  // The five rays alternate: places 0, 2 and 4 are gold, 1 and 3 red, so the crown is symmetrical.
  // The head comes after rays and stand and covers their inner ends.
  idol: () =>
    each([-58, -30, 0, 30, 58], (turn, i) =>
      at(0, -4, cel('M-7,-20 C-12,-34 -6,-44 0,-46 C6,-44 12,-34 7,-20Z', i % 2 ? lacquer.light : gold.base, '', 2.8), 1, turn),
    ) +
    cel('M-10,22 H10 L16,45 H-16Z', wood.base, stroke('M-20,32 H20', gold.base, 4), 3) +
    ellipse(0, 0, 27, 27, radial([jade.light, jade.base, jade.deep], 0.4, 0.3, 0.8), edge(jade.dark, 3.4)) +
    stroke('M-10,-8 v5 M10,-8 v5 M-11,6 Q0,17 11,6', '#fff6d6', 5),
  // Subtracting 1.5, the mean of the indices 0 to 3, makes the tilt symmetrical: -13.5, -4.5, 4.5
  // and 13.5 degrees. A different number of sticks needs another mean. The sticks end near y 4,
  // hidden by the cup, which begins at -10.
  lots: () =>
    each([-22, -8, 8, 22], (x, i) =>
      at(x * 0.8, -6, cel('M-6,-36 H6 V10 H-6Z', '#f0d9a0', path('M-8,-40 H8 V-24 H-8Z', lacquer.base), 2.8), 1, (i - 1.5) * 9),
    ) +
    cel('M-36,-10 H36 L30,42 Q0,48 -30,42Z', wood.base, stroke('M-40,-2 H40 M-36,34 H36', gold.base, 5)) +
    say(0, 16, '签', { size: 30, align: 'middle', title: true, colour: gold.light, outline: wood.dark, width: 5 }),
  // The paper slip is drawn first and shows from behind the mask. Ears and whiskers are painted
  // inside the face; eyes, mouth, nose and brow mark follow on top, mirrored around x 0 so that
  // the face stays even.
  mask: () =>
    at(10, 2, cel('M-19,-42 H19 V42 H-19Z', '#f7d774', stroke('M-10,-34 H10 M-10,32 H10', lacquer.base, 4)), 1, 9) +
    cel(
      'M-38,-34 L-16,-20 Q0,-25 16,-20 L38,-34 C40,-6 30,26 0,34 C-30,26 -40,-6 -38,-34Z',
      '#fff8ec',
      path('M-34,-28 L-18,-16 L-30,-8Z M34,-28 L18,-16 L30,-8Z', lacquer.light) +
        stroke('M-34,10 L-20,12 M-32,18 L-18,17 M34,10 L20,12 M32,18 L18,17', lacquer.base, 3),
    ) +
    stroke('M-22,-2 Q-14,6 -7,0 M22,-2 Q14,6 7,0 M-5,20 Q0,24 5,20', ink, 4) +
    ellipse(0, 13, 4, 3, ink) +
    ellipse(0, -12, 4, 6, lacquer.base),
  // One rectangle is stroked 19 wide in dark and 13 wide in base jade, leaving a rim of 3 on
  // either side. The dark stroke reaches in to 33 - 9.5 = 23.5 and so covers the picture's edge at
  // 30. The corner gems come last, over the joints.
  frame: () =>
    rect(-30, -30, 60, 60, 4, linear(['#cda4e6', '#8a5ab0'])) +
    path('M-24,30 C-24,2 24,2 24,30Z', alpha('#3a1d58', 0.5)) +
    ellipse(0, -7, 13, 13, alpha('#3a1d58', 0.5)) +
    rect(-33, -33, 66, 66, 5, 'none', edge(jade.dark, 19)) +
    rect(-33, -33, 66, 66, 5, 'none', edge(jade.base, 13)) +
    rect(-37, -37, 74, 74, 6, 'none', edge(jade.light, 2.6)) +
    each(
      [
        [-34, -34],
        [34, -34],
        [-34, 34],
        [34, 34],
      ],
      ([x, y]) => gem(x, y, 9, gold.base),
    ),
  // The cord's ends at y -14 lie just under the board's top edge at -16, so it seems to hang from
  // behind. The gold border runs from y -9 to 29, which puts the sign at its middle, 10.
  plaque: () =>
    stroke('M-30,-14 L0,-42 L30,-14', wood.dark, 8) +
    stroke('M-30,-14 L0,-42 L30,-14', gold.base, 4) +
    cel('M-46,-16 H46 V36 H-46Z', lacquer.base, rect(-39, -9, 78, 38, 3, 'none', edge(gold.base, 3.4))) +
    say(0, 10, '名', { size: 34, align: 'middle', title: true, colour: gold.light, outline: lacquer.dark, width: 5 }),
  // signs of features
  tripod: () =>
    at(
      0,
      8,
      cel('M-26,18 L-34,46 H-20 L-12,22Z M26,18 L34,46 H20 L12,22Z', jade.deep) +
        cel('M-36,-26 V-46 H-26 V-26Z M36,-26 V-46 H26 V-26Z', jade.base) +
        cel(
          'M-40,-28 H40 C42,8 30,30 0,30 C-30,30 -42,8 -40,-28Z',
          jade.base,
          stroke('M-44,-14 H44', gold.base, 5) + stroke('M-22,2 h14 v12 h-8 v-5 M22,2 h-14 v12 h8 v-5', alpha(jade.dark, 0.8), 3.4),
        ) +
        path('M0,-34 C-16,-44 -4,-54 0,-66 C6,-54 18,-46 0,-34Z', '#f59b3c', edge(lacquer.base, 2.6)),
      0.86,
    ),
  // The two creases end at y 0, under the flap, whose edge there is at about y 3, so they seem to
  // come out from beneath it. The seal is drawn last and covers the flap's point at 0,10.
  letter: () =>
    cel('M-42,-28 H42 V30 H-42Z', '#f7e3b6', stroke('M-42,30 L-8,0 M42,30 L8,0', alpha('#9a6a34', 0.7), 3)) +
    cel('M-42,-28 H42 L0,10Z', '#fff4d8') +
    ellipse(0, 8, 11, 11, lacquer.base, edge(lacquer.dark, 2.6)),
  // The tail is part of the one outline, so no seam shows between it and the bubble. The three
  // dots are 18 apart around x 0.
  bubble: () =>
    cel(
      'M-42,-8 C-42,-46 42,-46 42,-8 C42,22 8,26 -8,24 L-28,42 L-26,20 C-38,14 -42,4 -42,-8Z',
      '#fff7e6',
      ellipse(-18, -8, 5, 5, ink) + ellipse(0, -8, 5, 5, ink) + ellipse(18, -8, 5, 5, ink),
    ),
  // The handles go first, so the bowl hides where they are fastened. Strokes of 11 and 5 along one
  // path give a dark rim of 3. The foot starts at y 14, over the bowl's bottom at 16.
  cup: () =>
    stroke('M-28,-26 H-43 Q-43,4 -18,8 M28,-26 H43 Q43,4 18,8', gold.dark, 11) +
    stroke('M-28,-26 H-43 Q-43,4 -18,8 M28,-26 H43 Q43,4 18,8', gold.base, 5) +
    cel('M-30,-40 H30 C30,0 20,14 0,16 C-20,14 -30,0 -30,-40Z', gold.base, stroke('M-20,-34 Q-20,-6 -10,4', gold.light, 5)) +
    cel('M-7,14 H7 L10,30 H24 V42 H-24 V30 H-10Z', gold.deep),
  // Each row holds place, size, hair and clothing. Numbers and strings are mixed, so TypeScript
  // sees every entry as either, and the casts are needed; they also mean that swapped entries
  // would pass unnoticed. The smaller figure comes first, and the one on the right stands before
  // it.
  friends: () =>
    each(
      [
        [-18, 0.9, '#c98a5a', jade.base],
        [16, 1, '#5a3d44', lacquer.base],
      ],
      ([x, k, hair, cloth]) =>
        at(
          x as number,
          0,
          cel('M-26,42 C-26,14 26,14 26,42Z', cloth as string) +
            ellipse(0, -8, 20, 20, '#fcdcc0', edge(ink, 3)) +
            cel('M-22,-6 C-26,-40 26,-40 22,-6 Q8,-22 -22,-6Z', hair as string, '', 3) +
            ellipse(-7, -3, 2.4, 3.4, ink) +
            ellipse(8, -3, 2.4, 3.4, ink),
          k as number,
        ),
    ),
}
