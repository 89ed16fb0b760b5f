/** Heads: face, eyes, beards and hair. The origin of every drawing is the neck joint; the crown lies near y = -172. */
import { at, clip, each, edge, ellipse, flip, group, linear, path, type Point, stroke } from '../svg'
import { alpha, gold, ink, shade, tint } from '../palette'
import { cel } from '../paint'

/** Face shapes: the line from temple to temple, size, flatness and height of the eyes, weight of the brows, and lines of age. */
const shapes = {
  oval: { jaw: 'M-62,-84 C-68,-50 -56,-26 -22,-8 C-4,2 16,2 30,-8 C56,-26 68,-50 63,-84', eyes: [1, 1, 0], brow: 0, age: '' },
  round: { jaw: 'M-62,-84 C-80,-48 -66,-12 -28,-4 C-8,0 20,0 36,-4 C68,-12 82,-48 63,-84', eyes: [1.1, 0.98, 7], brow: -1, age: '' },
  square: {
    jaw: 'M-62,-84 C-65,-52 -62,-28 -44,-9 C-32,4 -12,7 4,7 C20,7 40,4 50,-9 C64,-28 66,-52 63,-84',
    eyes: [0.9, 0.8, -3],
    brow: 4,
    age: '',
  },
  aged: {
    jaw: 'M-62,-84 C-66,-56 -52,-44 -48,-28 C-44,-10 -14,2 4,2 C22,2 50,-10 54,-28 C56,-44 66,-56 63,-84',
    eyes: [0.86, 0.8, -2],
    brow: 2,
    age: 'M-44,-36 q8,7 17,5 M54,-36 q-7,7 -15,5 M-56,-60 l-6,-4 M-56,-54 l-7,1 M60,-60 l5,-4 M60,-54 l5,1 M-14,-104 q18,-6 36,0 M-8,-97 q12,-4 26,0 M-6,-30 q-7,8 -3,16 M33,-30 q7,8 3,16',
  },
}
/**
 * Taken from the keys of the table, so a new entry there is at once a valid shape name.
 */
type FaceShape = keyof typeof shapes

/**
 * Apart from closed, which eye draws in a branch of its own, a new kind needs an entry in both lid
 * tables of eye.
 */
export type Eyes = 'round' | 'sharp' | 'calm' | 'closed'
/**
 * Draws one eye centred on x, -54. `side` is -1 for the left and 1 for the right and tells which
 * end is the outer one; `wide` narrows the eye across only. A closed eye ignores `wide`, `colour`
 * and `lash`.
 */
export function eye(x: number, wide: number, colour: string, kind: Eyes, side: number, lash = false): string {
  if (kind === 'closed')
    return stroke(`M${x - 16},-54 Q${x},-41 ${x + 16},-54`, ink, 4.6) + stroke(`M${x + side * 15},-53 l${side * 7},-3`, ink, 3.2)
  // `low` is a point on the lower lid, but `top` is a control height the curve does not reach: a
  // sharp eye with -17 and ends at -7 and 3 peaks near -13.
  const top = { round: -21, sharp: -17, calm: -15 }[kind],
    low = { round: 19, sharp: 15, calm: 17 }[kind]
  // Up is negative: a sharp eye lifts its outer end to -7 and drops the inner one to 3, while a
  // calm one droops outwards by 2.
  const outer = kind === 'sharp' ? -7 : kind === 'calm' ? 1 : -2,
    inner = kind === 'sharp' ? 3 : -1 // height of the lid's two ends
  // Swapping the ends, instead of mirroring the finished eye, keeps the highlights on the same
  // side in both eyes.
  const [l, r] = side < 0 ? [outer, inner] : [inner, outer]
  // This outline serves twice, as the fill of the white and as the clip of the iris, so the two
  // cannot drift apart.
  const white = `M-16,${l} C-13,${top} 13,${top} 16,${r} C16,${low - 8} 9,${low} 0,${low} C-9,${low} -16,${low - 8} -16,${l}Z`
  // The iris runs from y -19 to 21, taller than the opening, and relies on the clip to look tucked
  // under the lids. The lid's shadow comes last so that it also darkens the pupil.
  const iris =
    ellipse(0, 1, 14.5, 20, linear([shade(colour, 0.8), shade(colour, 0.25), colour, tint(colour, 0.65)])) +
    ellipse(0, -1, 6.5, 10, shade(colour, 0.9)) +
    ellipse(0, 14, 8, 5, alpha(tint(colour, 0.9), 0.6)) +
    path('M-20,-26 h40 v14 q-20,-7 -40,2Z', alpha(ink, 0.35))
  const wing = side < 0 ? `M-16,${l + 4} L-25,${l - 4} L-14,${l - 8}Z` : `M16,${r + 4} L25,${r - 4} L14,${r - 8}Z`
  // The highlights lie over the iris, outside its clip, and the dark upper lid is drawn after
  // them, covering whatever reaches its edge.
  return (
    `<g transform="translate(${x} -54) scale(${wide} 1)">` +
    path(white, '#fffaf0') +
    group(iris, `clip-path="${clip(`<path d="${white}"/>`)}"`) +
    ellipse(-5, -7, 5, 6, '#fff') +
    ellipse(5, 8, 2.6, 3, '#ffffffe0') +
    path(`M-19,${l + 4} C-15,${top - 6} 15,${top - 6} 19,${r + 4} C13,${top + 3} -13,${top + 3} -19,${l + 4}Z`, ink) +
    (lash && kind !== 'sharp' ? path(wing, ink) : '') +
    stroke(`M-8,${low + 0.5} Q0,${low + 2.5} 8,${low + 0.5}`, alpha(ink, 0.5), 1.8) +
    '</g>'
  )
}

/**
 * The mood picks the mouth and also tilts the brows in face; a new one needs its own entry in the
 * mouth table there.
 */
export type Mood = 'smile' | 'grin' | 'stern' | 'calm'
/** Eyes, their colour, the mood, and marks joined by a plus. */
export type Look = [kind: Eyes, colour: string, mood: Mood, mark?: string]
/** Small things on a face that make an old man, a general, a court lady or a spirit of it; the colour is that of the hair. */
const marks: Record<string, (hair: string, skin: string) => string> = {
  // The default word of face. It has to exist, since face calls the entry for each word without a
  // check and an unknown word throws.
  none: () => '',
  beard: c =>
    cel(
      'M-34,-26 C-26,-14 -10,-18 13,-17 C34,-18 48,-16 54,-28 C58,6 40,40 14,66 C-12,44 -36,8 -34,-26Z',
      c,
      stroke('M-10,-8 Q0,20 12,52 M30,-8 Q26,20 16,52', alpha(shade(c, 0.5), 0.7), 2.4),
    ) + cel('M13,-24 C2,-32 -14,-28 -28,-12 C-12,-12 4,-10 13,-17 C22,-10 38,-12 54,-14 C42,-28 24,-32 13,-24Z', c, '', 2.6),
  // This beard covers the mouth that face has already drawn, so it brings an open mouth of its own
  // and the mood no longer shows there.
  full: c =>
    cel(
      'M-64,-62 C-54,-50 -50,-34 -28,-32 C-10,-36 0,-34 13,-30 C26,-34 38,-36 48,-32 C58,-36 60,-50 65,-62 C74,-26 62,4 44,16 L34,12 L26,26 L12,18 L-2,28 L-12,14 L-28,20 L-34,8 C-62,0 -74,-30 -64,-62Z',
      c,
      path('M0,-18 Q13,-24 26,-18 Q20,-8 13,-8 Q6,-8 0,-18Z', '#7a2c30', edge(shade(c, 0.7), 2)) +
        stroke('M-44,-22 q2,14 10,22 M54,-22 q-2,14 -10,22 M-8,4 l2,12 M32,4 l-4,10', alpha(shade(c, 0.5), 0.7), 2.4),
    ),
  moustache: c =>
    cel('M13,-27 C4,-34 -8,-31 -17,-19 C-6,-21 5,-20 13,-24 C21,-20 32,-21 42,-20 C34,-32 22,-34 13,-27Z', c, '', 2.2) +
    cel('M4,-10 Q13,-6 22,-10 Q20,8 13,16 Q6,8 4,-10Z', c, '', 2.2),
  // The same hairs are stroked twice, 7 wide in dark and 3.6 in the hair colour, which leaves a
  // rim of 1.7 on either side.
  whiskers: c => {
    const hairs = 'M8,-28 C-8,-32 -22,-22 -24,8 M18,-28 C34,-32 48,-22 50,8'
    return stroke(hairs, shade(c, 0.6), 7) + stroke(hairs, c, 3.6) + cel('M4,-10 Q13,-6 22,-10 Q24,20 13,44 Q2,20 4,-10Z', c, '', 2.4)
  },
  petal: () => path('M9,-104 q-7,-10 0,-18 q7,8 0,18Z M4,-102 q-9,0 -12,-9 q9,0 12,9Z M14,-102 q9,0 12,-9 q-9,0 -12,9Z', '#d8412f'),
  flame: c => path('M9,-98 C-3,-106 4,-114 8,-126 C12,-114 22,-108 9,-98Z', '#e8b04a', edge(shade(c, 0.6), 1.6)),
  // x = 9 is about midway between the inner ends of the brows, at -8 and 27.
  third: () => path('M9,-118 q-9,12 0,24 q9,-12 0,-24Z', '#fff6d8', edge(ink, 2.6)) + ellipse(9, -106, 3.4, 5, '#c0392b'),
  scar: () => stroke('M30,-78 L48,-30 M34,-62 l8,-4 M38,-46 l8,-4', '#b5604f', 3),
  patch: c =>
    stroke('M-64,-92 L66,-70', shade(c, 0.6), 5) + cel('M20,-74 Q42,-84 60,-70 Q62,-40 42,-36 Q22,-42 20,-74Z', shade(c, 0.45), '', 2.8),
  // Marks are drawn after the eyes, so the cloth hides them whatever their kind.
  blind: () =>
    cel(
      'M-66,-74 Q4,-66 66,-74 L66,-40 Q4,-30 -66,-40Z',
      '#f3ead8',
      stroke('M-66,-56 Q0,-46 66,-58 M-66,-66 Q-20,-58 20,-60', '#b3a58f', 2.2),
      3,
    ),
  paint: c => path('M-62,-48 L-30,-34 L-60,-30Z M64,-48 L46,-34 L62,-30Z M4,-124 L9,-94 L14,-124Z', alpha(c, 0.85)),
  mask: () =>
    cel(
      'M-66,-96 Q4,-108 66,-96 Q70,-60 50,-34 L30,-40 Q13,-26 -4,-40 L-30,-32 Q-72,-56 -66,-96Z',
      '#f4ece0',
      path('M-42,-56 Q-24,-72 -6,-52 Q-24,-44 -42,-56Z M24,-52 Q40,-72 56,-56 Q42,-44 24,-52Z', ink) +
        path('M-50,-96 L-22,-74 L-30,-98Z M60,-96 L38,-74 L42,-98Z M8,-104 L14,-72 L20,-104Z', '#b5352c') +
        ellipse(-24, -56, 4, 4, '#ffd873') +
        ellipse(40, -56, 4, 4, '#ffd873'),
    ),
  fangs: () => path('M3,-21 l3,9 l5,-7Z M24,-22 l-2,9 l-5,-7Z', '#fffaf0', edge(ink, 1.2)),
  beak: () => cel('M-4,-40 Q13,-50 30,-40 Q34,-24 14,-4 Q-8,-24 -4,-40Z', '#f0b04a', stroke('M-6,-28 Q13,-20 32,-28', '#8a5414', 2.6), 2.8),
  // Fixed colours, so the arguments that stripes and panda pass have no effect. It covers the
  // mood's mouth and draws its own.
  muzzle: () =>
    path('M13,-46 C40,-50 46,-14 30,-8 Q13,-2 -4,-8 C-20,-14 -14,-50 13,-46Z', '#fff6e6') +
    path('M4,-38 Q13,-43 22,-38 Q20,-28 13,-27 Q6,-28 4,-38Z', ink) +
    stroke('M13,-28 V-21 M2,-20 Q8,-13 13,-21 Q18,-13 25,-20', ink, 2.8),
  snout: (_, skin) =>
    cel(
      'M-26,-40 C-24,-54 50,-54 52,-40 C60,-14 40,6 13,6 C-14,6 -34,-14 -26,-40Z',
      tint(skin, 0.35),
      stroke('M-8,-8 Q13,0 34,-8', ink, 3),
      2.8,
    ) +
    ellipse(0, -28, 5, 7, ink) +
    ellipse(26, -28, 5, 7, ink) +
    stroke('M4,-24 a9,10 0 0 0 18,0', gold.deep, 6) +
    stroke('M4,-24 a9,10 0 0 0 18,0', gold.base, 3),
  stripes: c =>
    path('M-66,-56 l22,8 l-20,4Z M-62,-38 l18,4 l-14,6Z M66,-56 l-14,8 l13,4Z M62,-38 l-11,4 l8,6Z', shade(c, 0.55)) + marks.muzzle(c, c),
  // The dark patches are missing here because they must lie under the eyes, while marks come last;
  // face draws them itself when it finds this word.
  panda: c => marks.muzzle(c, c),
}
/**
 * These words make face put tufts of cheek fur behind the face. A new furred mark must be listed
 * here to get them.
 */
const furry = ['muzzle', 'stripes', 'panda']

/** The face; a bald head's goes up to the crown. */
export function face(skin: string, look: Look, hair: string, shape: FaceShape = 'oval', bald = false): string {
  const [kind, eyes, mood, mark = 'none'] = look,
    { jaw, eyes: set, brow: weight, age } = shapes[shape]
  // Each jaw runs from -62,-84 to 63,-84, and this curve closes it. It peaks near y -122 under
  // hair but near -156 when bald, where no fringe hides the top.
  const outline = jaw + (bald ? ' C82,-180 -80,-180 -62,-84Z' : ' C62,-134 -61,-134 -62,-84Z')
  // `drop` lowers the inner ends of the brows and lifts the outer ones by the same amount. Stern
  // wins over sharp: 7 gives -92 outside and -78 inside; -2 tilts them the other way.
  const brow = shade(hair, 0.45),
    line = shade(skin, 0.75),
    drop = mood === 'stern' ? 7 : kind === 'sharp' ? 4 : mood === 'calm' ? 1 : -2
  // A sharp eye on a square face gives brows of 6 + 4 = 10, a calm one on a round face 4 - 1 = 3.
  // Sharp eyes or heavy brows also weaken the blush.
  const brows = (kind === 'sharp' ? 6 : 4) + weight,
    blush = kind === 'sharp' || weight > 0 ? '#f2705f26' : '#f2705f4a'
  // Only shapes without extra brow weight get lashes, and eye still leaves them out for sharp
  // eyes.
  const words = mark.split('+'),
    young = weight <= 0
  const mouth = {
    smile: stroke('M5,-21 Q13,-14 22,-22', line, 3),
    grin:
      path('M2,-24 Q13,-21 25,-25 Q21,-9 12,-10 Q4,-11 2,-24Z', '#8c2f35') +
      path('M4,-23.4 Q13,-20.4 23,-24.4 L21.5,-19.5 Q12,-17 6,-19.5Z', '#fffaf0') +
      stroke('M2,-24 Q13,-21 25,-25', line, 2.4),
    stern: stroke('M6,-18 Q13,-21 20,-18', line, 3),
    calm: stroke('M8,-19 Q13,-17 19,-20', line, 3),
  }[mood]
  // Drawn from back to front: the outline goes over the clipped shading to cover its edge, and
  // marks go last so they can hide mouth or eyes. Eyes and brows are scaled about 8,-56, then
  // lowered: on a round face the left eye moves from -22 to 8 - 30 * 1.1 = -25.
  return (
    (words.some(w => furry.includes(w))
      ? cel('M-48,-52 L-90,-38 L-68,-32 L-82,-14 L-20,-8 L34,-8 L86,-14 L72,-32 L94,-38 L52,-52Z', skin, '', 3)
      : '') +
    path(outline, linear([bald ? tint(skin, 0.3) : shade(skin, 0.1), skin, tint(skin, 0.2)])) +
    group(
      (bald
        ? ellipse(-22, -128, 22, 12, alpha('#ffffff', 0.5), 'transform="rotate(-24 -22 -128)"')
        : path('M-70,-132 h150 v44 q-18,16 -38,6 q-24,16 -50,4 q-30,16 -66,0Z', alpha(shade(skin, 0.4), 0.5))) +
        ellipse(-40, -28, 15, 8, blush) +
        ellipse(52, -29, 11, 8, blush) +
        path('M-70,-90 C-66,-36 -40,-12 4,2 L-40,12 L-84,-40Z', alpha(shade(skin, 0.35), 0.35)),
      `clip-path="${clip(`<path d="${outline}"/>`)}"`,
    ) +
    stroke(outline, shade(skin, 0.7), 3) +
    stroke(age, alpha(shade(skin, 0.6), 0.75), 2.2) +
    (words.includes('panda')
      ? ellipse(-25, -51, 25, 28, '#3b2f38', 'transform="rotate(20 -25 -51)"') +
        ellipse(41, -51, 22, 28, '#3b2f38', 'transform="rotate(-20 41 -51)"')
      : '') +
    group(
      eye(-22, 1, eyes, kind, -1, young) +
        eye(39, 0.88, eyes, kind, 1, young) +
        stroke(`M-38,${-85 - drop} Q-22,${-92} -8,${-85 + drop}`, brow, brows) +
        stroke(`M27,${-85 + drop} Q40,${-92} 52,${-85 - drop}`, brow, brows),
      `transform="translate(8 ${-56 + set[2]}) scale(${set[0]} ${set[0] * set[1]}) translate(-8 56)"`,
    ) +
    stroke('M14,-34 l3,2', shade(skin, 0.5), 2.6) +
    mouth +
    each(words, w => marks[w](hair, skin))
  )
}

/** A fringe: `tips` are the points of its locks from the right temple to the left one; `gap` lifts the hairline between them. */
export function fringe(colour: string, tips: Point[], gap = -104, temple = -57): string {
  // Temples above -80, as for crop and tuft, sit where the head is narrower, so the hair is drawn
  // in from 82 to 74.
  const side = temple < -80 ? 74 : 82
  // The path starts at the left temple and goes over the crown to the right one; the loop then
  // brings it back along the locks. `from` must therefore start at the right temple.
  let d = `M${-side},${temple} C${-side - 10},-122 -52,-172 3,-172 C58,-172 ${side + 14},-122 ${side + 2},${temple}`,
    from: Point = [side + 2, temple]
  const strands: string[] = []
  // The left temple is added as a last tip, so n tips give n + 1 notches and the path ends where
  // it began.
  for (const to of [...tips, [-side, temple] as Point]) {
    // The notch lies midway between two tips and sinks towards the sides: 21.6 lower at x = 60
    // than at 0. It is kept at least 8 above both tips, so a high tip cannot turn a lock inside
    // out. In tuft, between 34,-104 and 12,-84, the arch gives -108.8 but the notch goes to -112.
    const x = (from[0] + to[0]) / 2,
      y = Math.min(gap + x * x * 0.006, from[1] - 8, to[1] - 8)
    // Two curves, up from the old tip to the notch and down to the new one. Their control points
    // lie 65% of the way across to the notch but only 35% of the way up, which makes the locks
    // bulge instead of being straight spikes.
    d += ` Q${x + (from[0] - x) * 0.35},${from[1] - (from[1] - y) * 0.35} ${x},${y} Q${x - (x - to[0]) * 0.35},${to[1] - (to[1] - y) * 0.35} ${to[0]},${to[1]}`
    // A strand rises from the notch and leans towards the middle, so the strands seem to gather at
    // the crown: from x = 72 it ends at 45.2.
    strands.push(stroke(`M${x},${y + 1} Q${x * 0.85},${y - 16} ${x * 0.6 + 2},${y - 27}`, shade(colour, 0.62), 2.4))
    from = to
  }
  const shine = path(
    'M-68,-104 C-58,-136 -34,-150 4,-150 C42,-150 64,-134 72,-102 Q66,-118 58,-124 L55,-114 L47,-131 Q28,-141 4,-141 Q-12,-141 -22,-137 L-27,-126 L-33,-133 Q-46,-126 -52,-118 L-55,-110 L-59,-116Z',
    alpha(tint(colour, 0.72), 0.5),
  )
  return cel(d + 'Z', colour, strands.join('') + shine)
}
/**
 * parts spreads an entry into the arguments of fringe, so the order must match its parameters, and
 * a temple needs a gap before it. Tips must run from right to left. Bald has no entry because
 * parts tests for it first.
 */
export const fringes: Record<string, [tips: Point[], gap?: number, temple?: number]> = {
  soft: [
    [
      [60, -62],
      [32, -78],
      [4, -66],
      [-28, -80],
      [-58, -56],
    ],
  ],
  parted: [
    [
      [66, -48],
      [48, -78],
      [-44, -80],
      [-64, -44],
    ],
    -122,
  ],
  swept: [
    [
      [68, -52],
      [50, -72],
      [-2, -58],
      [-34, -66],
      [-62, -44],
    ],
    -112,
  ],
  straight: [
    [
      [66, -60],
      [48, -82],
      [30, -80],
      [12, -82],
      [-6, -80],
      [-24, -82],
      [-42, -80],
      [-64, -58],
    ],
    -92,
  ],
  wild: [
    [
      [74, -40],
      [52, -70],
      [20, -54],
      [-4, -80],
      [-30, -52],
      [-60, -38],
    ],
    -108,
  ],
  fur: [
    [
      [72, -56],
      [44, -104],
      [20, -98],
      [4, -84],
      [-14, -98],
      [-38, -104],
      [-68, -56],
    ],
    -118,
  ],
  high: [
    [
      [70, -66],
      [-68, -64],
    ],
    -132,
  ],
  crop: [
    [
      [64, -94],
      [-62, -94],
    ],
    -128,
    -92,
  ],
  veil: [
    [
      [70, -44],
      [40, -84],
      [-4, -32],
      [-40, -30],
      [-66, -36],
    ],
    -116,
  ],
  tuft: [
    [
      [34, -104],
      [12, -84],
      [-10, -102],
    ],
    -112,
    -92,
  ],
  curls: [
    [
      [70, -66],
      [56, -82],
      [40, -92],
      [22, -90],
      [4, -94],
      [-14, -90],
      [-32, -92],
      [-50, -82],
      [-66, -64],
    ],
    -100,
  ],
}

/** Hair that hangs behind the head (drawn below the body): outline, strands, and whether it comes as a pair or beside short hair. */
const behind: Record<string, [shape: string, strands?: string, pair?: boolean]> = {
  long: [
    'M-80,-80 C-100,-20 -96,60 -78,118 Q-60,112 -52,96 Q-44,122 -26,128 Q-8,122 2,104 Q16,126 36,124 Q50,114 54,94 Q66,110 80,108 C98,50 100,-20 82,-80Z',
    'M-66,-20 Q-78,50 -52,96 M-30,0 Q-14,60 2,104 M44,0 Q40,50 54,94',
  ],
  wave: [
    'M-78,-100 C-118,-70 -96,-30 -112,0 C-128,34 -96,50 -108,90 Q-112,118 -86,130 Q-84,108 -66,104 Q-50,140 -14,136 Q-16,118 2,108 Q20,140 58,130 Q52,112 66,100 Q88,116 108,104 C88,84 122,50 108,8 C94,-24 122,-66 80,-100Z',
    'M-84,-40 C-70,0 -104,40 -66,104 M-40,0 C-20,40 -30,70 2,108 M84,-40 C76,0 100,50 66,100',
  ],
  bob: [
    'M-82,-84 C-100,-30 -94,4 -78,20 Q-58,18 -48,8 Q0,20 52,8 Q62,18 80,20 C96,0 100,-30 84,-84Z',
    'M-70,-30 Q-74,0 -48,8 M72,-30 Q76,0 52,8',
  ],
  short: ['M-80,-90 C-92,-60 -88,-30 -74,-10 L-60,-18 L-50,-4 L-30,-14 L40,-14 L56,-4 L66,-18 L78,-10 C92,-30 96,-60 82,-90Z'],
  mane: [
    'M-66,-140 Q-104,-140 -124,-112 Q-104,-112 -98,-96 Q-126,-84 -134,-48 Q-112,-62 -100,-52 Q-126,-24 -120,14 Q-104,-8 -92,-6 Q-108,30 -88,66 Q-74,36 -58,28 L62,28 Q80,38 92,64 Q112,28 96,-8 Q110,-8 124,12 Q130,-26 104,-54 Q118,-62 138,-50 Q130,-86 102,-98 Q110,-112 130,-112 Q108,-142 70,-140Z',
    'M-98,-96 l22,8 M-100,-52 l26,4 M-92,-6 l24,-8 M102,-98 l-22,8 M104,-54 l-26,6 M96,-8 l-24,-8',
  ],
  blaze: [
    'M-80,-70 C-112,-92 -116,-130 -104,-164 Q-96,-146 -82,-142 C-88,-180 -66,-206 -44,-222 Q-46,-200 -30,-190 C-24,-224 0,-240 26,-250 Q18,-222 34,-200 C46,-214 60,-220 76,-218 Q66,-190 82,-158 Q98,-160 112,-174 C122,-130 112,-92 84,-70Z',
    'M-82,-142 q4,24 14,34 M-30,-190 q-2,30 8,44 M34,-200 q4,30 -4,50 M82,-158 q-2,24 -12,36',
  ],
  tail: [
    'M-20,-150 C-70,-190 -128,-150 -124,-80 C-122,-30 -140,10 -112,62 C-108,40 -100,34 -92,22 C-92,44 -84,54 -72,62 C-76,10 -66,-30 -60,-70Z',
    'M-50,-150 C-104,-130 -100,-60 -104,-10 M-60,-120 C-90,-90 -80,-40 -92,22',
  ],
  plume: [
    'M0,-160 C-10,-232 -74,-252 -116,-214 C-150,-180 -134,-120 -158,-74 C-136,-82 -124,-94 -118,-108 C-120,-88 -126,-74 -134,-60 C-98,-70 -88,-110 -84,-140 C-80,-166 -60,-170 -40,-150Z',
    'M-10,-176 C-40,-224 -92,-214 -104,-170 C-112,-140 -116,-120 -118,-108',
  ],
  braid: [
    'M-60,-60 C-96,-50 -104,-20 -92,0 C-112,14 -110,38 -94,48 C-110,62 -106,84 -90,92 L-98,128 Q-80,134 -66,126 L-72,92 C-56,82 -56,62 -70,48 C-52,36 -52,14 -68,0 C-54,-16 -50,-40 -46,-60Z',
    'M-92,0 Q-80,10 -68,0 M-94,48 Q-82,58 -70,48 M-92,92 Q-80,98 -72,92',
  ],
  twin: [
    'M-56,-118 C-104,-132 -132,-80 -122,-20 C-116,24 -132,50 -108,92 C-104,72 -98,64 -92,56 C-88,74 -80,82 -70,86 C-84,30 -70,-20 -62,-60Z',
    'M-84,-110 C-112,-60 -96,0 -92,56',
    true,
  ],
}
/**
 * These kinds leave the nape bare, so hairBehind adds the short shape over the lock.
 */
const beside = ['tail', 'plume', 'braid', 'twin']
/** Kinds of hair may be joined with a plus: "loops+long". */
export const hairBehind = (kinds: string, colour: string): string =>
  each(
    kinds.split('+').filter(kind => kind in behind),
    kind => {
      // A little darker than the fringe, which sets this hair back behind the face.
      const [shape, strands = '', pair] = behind[kind],
        dark = shade(colour, 0.14)
      const lock = cel(shape, dark, stroke(strands, shade(colour, 0.5), 2.6))
      // The mirrored copy is moved by 4 because the head's middle lies slightly right of x = 0.
      return lock + (pair ? at(4, 0, flip(lock)) : '') + (beside.includes(kind) ? cel(behind.short[0], dark) : '')
    },
  )

const band = (x: number, y: number, turn: number) =>
  at(x, y, cel('M-15,-6 Q0,-1 15,-6 L14,6 Q0,11 -14,6Z', gold.base, ellipse(0, 2, 4, 4, '#b5362c'), 2.6), 1, turn)
/**
 * Two half arcs, as a single SVG arc that ends at its own start draws nothing. The height is 0.92
 * of the width.
 */
const ball = (x: number, y: number, r: number, colour: string) =>
  cel(
    `M${x - r},${y} a${r},${r * 0.92} 0 1 1 ${2 * r},0 a${r},${r * 0.92} 0 1 1 ${-2 * r},0Z`,
    colour,
    stroke(`M${x - r * 0.5},${y + r * 0.5} Q${x - r * 0.6},${y - r * 0.6} ${x + r * 0.3},${y - r * 0.6}`, alpha(tint(colour, 0.7), 0.6), 4),
  )
/** An upright loop of hair. */
const loop = (x: number, turn: number, colour: string) => {
  // Stroked, not filled, so the middle stays open. The foot of the loop is at the origin, so a
  // turn leans it about the place where it meets the head.
  const ring = 'M0,4 C-34,-20 -30,-72 0,-74 C30,-72 34,-20 0,4Z'
  return at(
    x,
    -156,
    stroke(ring, shade(colour, 0.72), 22) + stroke(ring, colour, 15) + stroke('M-16,-20 C-22,-44 -14,-60 0,-64', tint(colour, 0.4), 4),
    1,
    turn,
  )
}
/** What is tied on top of the head (drawn below the fringe). */
const tied: Record<string, (colour: string) => string> = {
  // The bands follow the balls so that they lie over the place where the hair is tied.
  buns: c => ball(-56, -158, 27, c) + ball(64, -158, 27, c) + band(-44, -140, 20) + band(52, -140, -20),
  knot: c => ball(4, -190, 25, c) + band(4, -170, 0),
  loops: c => loop(-30, -24, c) + loop(38, 24, c) + band(4, -172, 0),
  cloud: c => ball(-34, -182, 28, c) + ball(44, -182, 28, c) + ball(4, -206, 34, c) + band(4, -172, 0),
  // For this kind, tail and twin the hair itself comes from hairBehind; here only the band is set
  // over the root of the lock.
  plume: () => band(-4, -172, -20),
  tail: () => band(-40, -140, -34),
  twin: () => band(-66, -112, 60) + band(74, -112, -60),
}
/**
 * It gets the same joined words as hairBehind, so words without an entry, such as long, must give
 * an empty string and not fail.
 */
export const hairOnTop = (kinds: string, colour: string): string => each(kinds.split('+'), kind => tied[kind]?.(colour) ?? '')
