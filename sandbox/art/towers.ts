/** The lands of the six towers: each camp has its own buildings. The middle of a floor stays free for those who guard it. */
import { cel, gem, sheen } from './paint'
import { alpha, gold, ink, jade, lacquer, mix, shade, tint, wood } from './palette'
import {
  bamboo,
  banner,
  cloud,
  crane,
  greatTree,
  hall,
  island,
  lantern,
  mist,
  type Mood,
  moods,
  pine,
  range,
  rays,
  rock,
  roof,
  sky,
  starlight,
  storey,
  sun,
  terrace,
  view,
  waterfall,
} from './scene'
import { at, each, edge, ellipse, flip, linear, path, radial, rect, stroke, times } from './svg'

/**
 * Several scenes also write these sizes out, such as 375 for half the width and 770 for twenty
 * past the right edge, so a new size has to be carried into them by hand. FOOT serves the gallery
 * alone; the lands built on view pass a fraction of the height instead. In cityWall 0.74 of 362 is
 * about 268, which is where the wall and its gate end.
 */
const W = 750,
  H = 362,
  /** Where the ground begins. */
  FOOT = 262
/**
 * Adds the mirror image of a drawing, moved over by W so that x lands on 750 − x: the pillar that
 * sunTemple puts at 214 comes again at 536. The drawing must be in coordinates of the whole
 * picture, and letters in it are mirrored too.
 */
const both = (draw: string) => at(0, 0, draw) + at(W, 0, flip(draw))
/**
 * The foot of the fire is at (x, y) and it grows upwards, so callers pass the top of whatever
 * carries it. The glow is painted first to stay behind the tongues. The colour tints glow and
 * outer tongue, while the inner one keeps its pale yellow.
 */
const flame = (x: number, y: number, size: number, colour = '#ff9a2e') =>
  at(
    x,
    y,
    ellipse(0, -16, 46, 46, radial([alpha(tint(colour, 0.5), 0.85), alpha(colour, 0)])) +
      path('M-15,0 C-28,-24 -8,-30 -4,-56 C10,-38 28,-24 15,0Z', colour, edge(shade(colour, 0.45), 3)) +
      path('M-6,0 C-11,-13 0,-18 2,-30 C9,-18 13,-10 6,0Z', '#fff6c0'),
    size,
  )

/** High up in the tower of all: a gallery with red columns, open to a sea of clouds. */
const gallery = () =>
  sky(W, 300, moods.day.sky) +
  sun(560, 96, 26) +
  range(W, 236, 150, 5, moods.day.far, 21) +
  mist(W, 236, 130, 0.95) +
  cloud(150, 214, 0.6) +
  cloud(330, 236, 0.8) +
  cloud(600, 226, 0.7) +
  crane(250, 96, 0.5) +
  crane(310, 116, 0.34) +
  at(470, 226, hall(52, 3, 'teal', 20), 0.9) +
  rect(0, 224, W, 8, 0, sheen(lacquer), edge(lacquer.dark, 2.4)) +
  stroke(
    times(31, i => `M${i * 25},232 v32`),
    lacquer.deep,
    6,
  ) +
  rect(0, FOOT, W, H - FOOT, 0, linear(['#d9a86a', '#a87440', '#6f4526'])) +
  stroke(
    times(13, i => `M${375 + (i - 6) * 62},${FOOT} L${375 + (i - 6) * 118},${H}`),
    alpha(wood.dark, 0.35),
    3,
  ) +
  each(
    [24, 168, 582, 726],
    x =>
      rect(x - 17, 0, 34, 276, 3, linear([lacquer.deep, lacquer.light, lacquer.deep], 0), edge(lacquer.dark, 3)) +
      rect(x - 23, 262, 46, 20, 5, '#e3d8bb', edge(ink, 2.6)),
  ) +
  each([96, 654], x => lantern(x, 56, 1.5)) +
  path(`M0,0 H${W} V26 Q375,52 0,26Z`, linear([wood.dark, wood.deep]), edge(gold.base, 3))

/** The humans' tower: the wall of a city in autumn, a gatehouse at each side. */
const cityWall = () =>
  view(W, H, 'autumn', { seed: 12, horizon: 0.74, tall: 1.1 }) +
  rect(-10, 150, W + 20, 118, 0, linear(['#d9c3a0', '#b0946c', '#8a6c4a']), edge(ink, 3)) +
  stroke(
    times(6, i => `M0,${168 + i * 18} H${W}`) + times(54, i => `M${(i % 18) * 44 + (i % 2) * 22},${168 + (i % 6) * 18} v18`),
    alpha(wood.dark, 0.22),
    2.4,
  ) +
  times(16, i => rect(i * 50 - 4, 128, 30, 26, 2, linear(['#e6d3b0', '#b99d74']), edge(ink, 2.6))) +
  path('M318,268 V206 Q375,158 432,206 V268Z', linear(['#5a3a26', '#2f1d14']), edge('#8a6c4a', 7)) +
  both(at(92, 152, storey(132, 50, 3) + at(0, -46, roof(132, 50, 'gold', 0.4))) + banner(196, 262, '人', lacquer.base, 0.9)) +
  at(375, 150, banner(-20, 0, '关', lacquer.base, 0.62))

/** The immortals' tower: pavilions on islands in the sky, with falling water. */
const skyIslands = () =>
  view(W, H, 'heaven', { seed: 7, horizon: 1, tall: 0.9 }) +
  crane(256, 62, 0.6) +
  crane(500, 84, 0.4) +
  at(118, 178, waterfall(66, 4, 18, 130) + island(210, 82, 4) + pine(-84, -6, 0.5) + at(8, -12, hall(104, 2, 'teal', 34))) +
  at(640, 150, waterfall(-58, 4, 16, 130) + island(190, 78, 9) + at(0, -12, hall(84, 3, 'teal', 26)) + pine(78, -6, 0.44)) +
  at(372, 190, island(76, 34, 2) + at(0, -8, hall(36, 1, 'gold', 20)), 0.9) +
  cloud(70, 330, 1.2) +
  cloud(690, 330, 1.2) +
  cloud(240, 300, 0.7) +
  cloud(520, 300, 0.7) +
  path('M-20,300 Q375,252 770,300 V380 H-20Z', linear(['#ffffff', '#e3f0e6', '#a9cdd0']), edge('#b9d6d2', 3)) +
  stroke('M120,318 q40,-14 80,0 M560,320 q40,-14 80,0 M330,338 q46,-12 92,0', alpha('#8fb9c0', 0.6), 4)

/** The beasts' tower: houses in the trunks of great trees. */
const treeHouses = () => {
  // Drawn large with the foot of the trunk on the origin and shrunk by the caller. The seed also
  // picks the leaf colour: 4 is even and takes the first, 7 is odd and takes the second. It has to
  // be a whole number from zero up, or the lookup finds no colour.
  const tree = (seed: number) =>
    greatTree(
      [
        [-150, -290, 84],
        [-60, -350, 96],
        [50, -360, 100],
        [140, -300, 84],
        [0, -420, 90],
      ],
      ['#6fae5a', '#4f9a5a'][seed % 2],
      seed,
    ) +
    ellipse(0, -92, 25, 31, radial(['#fff6c0', '#f7b552', '#a8602c']), edge(wood.dark, 7)) +
    stroke('M0,-122 V-62 M-24,-92 H24', wood.dark, 4) +
    each([-118, 112], x => lantern(x, -262, 1.5))
  // The cap is painted after the stem and hides its upper end: the stem reaches up to −26, the rim
  // of the cap starts at −22, so no gap shows between them.
  const mushroom = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      cel('M-8,0 L-6,-26 H6 L8,0Z', '#f3e4c4', '', 2.6) +
        cel(
          'M-28,-22 C-26,-54 26,-54 28,-22 Q0,-14 -28,-22Z',
          '#d9577a',
          ellipse(-10, -34, 5, 4, '#fff') + ellipse(9, -30, 4, 3, '#fff'),
          2.8,
        ),
      s,
    )
  // The two sides are placed one by one instead of with both, so that each tree keeps its own
  // seed. Nothing is set between the bamboos at 292 and 470. The mushrooms come last because they
  // stand lower in the picture, and so nearer, than the trees.
  return (
    view(W, H, 'jade', { seed: 5, horizon: 0.72, tall: 1.3 }) +
    bamboo(292, 262, 0.8) +
    bamboo(470, 262, 0.74) +
    at(104, 284, tree(4), 0.6) +
    at(652, 284, tree(7), 0.6) +
    mushroom(214, 290, 0.9) +
    mushroom(248, 300, 0.6) +
    mushroom(538, 294, 0.8)
  )
}

/** The gods' tower: an avenue of pillars of fire before the rising disc of the sun. */
const sunTemple = () =>
  view(W, H, 'dusk', { seed: 9, horizon: 0.72, light: 0.5, tall: 0.9 }) +
  at(375, 168, rays(230, '#ffe2a0', 16)) +
  ellipse(375, 168, 88, 88, radial(['#fffbe0', '#ffd75a', '#e8923a']), edge(gold.dark, 5)) +
  ellipse(375, 168, 70, 70, 'none', edge(alpha(gold.dark, 0.5), 3)) +
  path('M196,268 L258,214 H492 L554,268Z', linear(['#f3dcae', '#b98a5a']), edge(ink, 3)) +
  stroke('M212,254 H538 M228,240 H522 M244,226 H506', alpha(wood.dark, 0.45), 3) +
  both(
    each(
      [
        [44, 276, 1.1],
        [140, 266, 0.86],
        [214, 258, 0.66],
      ],
      ([x, y, s]) =>
        at(
          x,
          y,
          rect(-19, -168, 38, 168, 3, linear(['#b98a4a', '#fff0bd', '#a8702f'], 0), edge(gold.dark, 3)) +
            rect(-28, -182, 56, 18, 4, sheen(gold), edge(gold.dark, 2.6)) +
            rect(-28, -14, 56, 20, 4, sheen(gold), edge(gold.dark, 2.6)) +
            flame(0, -182, 0.9),
          s,
        ),
    ),
  )

/** The demons' tower: an arch of two horns over a lake of fire, among jagged rocks. */
const hornGate = () => {
  // The outline is lopsided, with peaks of 70, 128 and 82, and stands on (x, y). At scale 1.2 on y
  // 282 the highest tip comes to about 128.
  const spike = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      cel(
        'M-34,0 L-22,-70 L-10,-44 L4,-128 L18,-50 L28,-82 L40,0Z',
        '#4a2a4a',
        stroke('M4,-128 L0,-20 M-22,-70 L-18,-10', alpha('#ff8a5c', 0.7), 4),
      ),
      s,
    )
  // Later parts cover earlier ones, so the orange glow has to come before the horns to shine from
  // behind them. The left horn ends at x 330 and its mirror image at 420; the gem at 375 fills the
  // gap between the tips.
  return (
    view(W, H, 'demon', { seed: 3, horizon: 0.72, light: 0.5, tall: 1.1 }) +
    starlight(W, 120, 30, 8) +
    ellipse(375, 250, 170, 120, radial([alpha('#ff8a3c', 0.75), alpha('#ff5a2c', 0)])) +
    both(
      cel(
        'M232,268 C196,196 214,96 330,52 C270,120 268,200 292,268Z',
        '#cbb8a8',
        stroke('M226,228 q34,10 62,2 M222,186 q34,10 52,0 M236,140 q26,10 44,2 M264,100 q18,8 30,2', alpha('#5a3050', 0.6), 5),
      ) +
        spike(52, 282, 1.2) +
        spike(136, 278, 0.8) +
        flame(194, 276, 0.8, '#b05ae0'),
    ) +
    at(375, 44, gem(0, 0, 17, lacquer.light)) +
    path('M210,286 Q375,258 540,286 Q375,304 210,286Z', linear(['#ffd27a', '#ff7a3c']), edge('#5f1a18', 3)) +
    both(rock(300, 290, 0.4, '#5a3a50'))
  )
}

/**
 * The drawings are functions, so the table itself draws nothing, and each call builds its picture
 * anew.
 */
interface Tower {
  file: string
  /**
   * Has to agree with the mood that the land is painted in, which is written separately inside the
   * land function. The floor function takes the colour of its ground mist from this one.
   */
  mood: Mood
  land: () => string
  /** What stands for it on the way to it. */
  landmark: () => string
}
/**
 * Lands fill the whole picture from its upper left corner, but landmarks stand around an origin at
 * their foot, with negative y going up. The two drawings of a tower share no code, so a change to
 * a motif such as the horns or the lit window has to be made in both.
 */
export const towers: Tower[] = [
  { file: 'ta', mood: 'day', land: gallery, landmark: () => hall(96, 4, 'teal', 26) },
  {
    file: 'ren',
    mood: 'autumn',
    land: cityWall,
    // The roof sits 4 lower than the height given to the storey, 32 against 36, so that they
    // overlap; cityWall does the same with 46 and 50. Change the two numbers together.
    landmark: () =>
      terrace(190, 20) +
      rect(-74, -78, 148, 60, 2, linear(['#e6d3b0', '#a88a62']), edge(ink, 3)) +
      path('M-22,-18 V-48 Q0,-66 22,-48 V-18Z', '#3a2418', edge('#8a6c4a', 4)) +
      at(0, -78, storey(112, 36, 3) + at(0, -32, roof(112, 42, 'gold', 0.4))),
  },
  {
    file: 'xian',
    mood: 'heaven',
    land: skyIslands,
    // Everything is raised by 44 so that the island hangs in the air. The waterfall is painted
    // before the island, which covers the place where the water begins.
    landmark: () => at(0, -44, waterfall(52, 4, 13, 70) + island(170, 58, 4) + at(0, -10, hall(78, 2, 'teal', 28)) + pine(-62, -6, 0.34)),
  },
  {
    file: 'yao',
    mood: 'jade',
    land: treeHouses,
    // Uses the measures of the full tree, then shrinks the whole to 0.42. The window at −92 thus
    // ends up about 39 above the ground, and its rim of 7 becomes a line of about 3.
    landmark: () =>
      at(
        0,
        0,
        greatTree(
          [
            [-130, -280, 84],
            [-30, -350, 98],
            [90, -330, 96],
            [0, -420, 80],
          ],
          '#5f9f52',
          4,
        ) + ellipse(0, -92, 25, 31, '#f7b552', edge(wood.dark, 7)),
        0.42,
      ),
  },
  {
    file: 'shen',
    mood: 'dusk',
    land: sunTemple,
    // The rays lie behind the disc and share its centre at −104. The pillars run from −118 down to
    // −20, just into the lower terrace of 22, and each flame starts at the same −118.
    landmark: () =>
      at(0, -104, rays(96, '#ffe2a0')) +
      ellipse(0, -104, 42, 42, radial(['#fffbe0', '#ffd75a', '#e8923a']), edge(gold.dark, 4)) +
      terrace(180, 22) +
      at(0, -22, terrace(126, 18)) +
      each(
        [-66, 66],
        x => rect(x - 9, -118, 18, 98, 2, linear(['#b98a4a', '#fff0bd', '#a8702f'], 0), edge(gold.dark, 2.6)) + flame(x, -118, 0.46),
      ),
  },
  {
    file: 'mo',
    mood: 'demon',
    land: hornGate,
    // The horns are mirrored about x = 0 with a plain scale, since both would also move the copy
    // by the width of a land. Their tips end at 14 on either side, which leaves room for the gem
    // of 12.
    landmark: () =>
      ellipse(0, -60, 84, 70, radial([alpha('#ff8a3c', 0.7), alpha('#ff5a2c', 0)])) +
      each(
        [1, -1],
        s =>
          `<g transform="scale(${s} 1)">${cel('M-84,0 C-104,-60 -86,-128 -14,-160 C-50,-110 -54,-52 -40,0Z', '#cbb8a8', stroke('M-92,-40 q26,8 44,2 M-88,-74 q22,8 38,2 M-70,-108 q16,6 28,2', alpha('#5a3050', 0.6), 4))}</g>`,
      ) +
      gem(0, -158, 12, lacquer.light) +
      rock(0, 4, 0.7, '#5a3a50'),
  },
]

/** A cleared floor is bright; the others lie in shade, with mist on the ground. */
export const floor = ({ mood, land }: Tower, cleared: boolean) =>
  land() +
  ellipse(375, 322, 330, 32, alpha('#fff3cf', cleared ? 0.26 : 0.14), edge(alpha(gold.light, 0.4), 2.5)) +
  (cleared ? '' : rect(0, 0, W, H, 0, alpha('#1a1420', 0.26)) + mist(W, 330, 90, 0.28, mix(moods[mood].sky[2], jade.light, 0.2)))
