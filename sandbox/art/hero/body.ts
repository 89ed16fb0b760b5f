/** Builds, bodies, arms and legs. A torso's origin is the hip, an arm's the shoulder, a leg's the hip joint. */
import { at, clip, each, edge, ellipse, flip, group, linear, path, stroke } from '../svg'
import { alpha, gold, jade, mix, shade, tint } from '../palette'
import { cel, sheen } from '../paint'

/** Builds: breadth of trunk and legs, height below the neck, size of head and arms, and the face that goes with them. */
export const builds = {
  slim: { trunk: 1, leg: 1, tall: 1, head: 1, arm: 1, face: 'oval' },
  man: { trunk: 1.2, leg: 1.12, tall: 1.11, head: 0.93, arm: 1.14, face: 'square' },
  broad: { trunk: 1.5, leg: 1.4, tall: 1.17, head: 0.9, arm: 1.45, face: 'square' },
  giant: { trunk: 1.85, leg: 1.7, tall: 1.36, head: 0.94, arm: 1.85, face: 'square' },
  child: { trunk: 0.8, leg: 0.84, tall: 0.62, head: 0.92, arm: 0.72, face: 'round' },
  elder: { trunk: 1, leg: 0.95, tall: 0.81, head: 0.94, arm: 0.94, face: 'aged' },
} as const
/**
 * Taken from the keys of builds, so a new entry there widens this type by itself and a removed one
 * turns its uses into compile errors.
 */
export type Build = keyof typeof builds

/**
 * The four colours an outfit is drawn from. As a rule main fills the largest garment, second the
 * panels, bodice or metal, and trim the hems and belts, but the roles shift: wrap puts second on
 * the under-robe and main on the cloth over it. Skin shows at necks, fists and bare limbs.
 */
export type Cloth = { main: string; second: string; trim: string; skin: string }

/**
 * Folds and seams take their ink from the cloth itself, darkened and slightly see-through, so that
 * they suit whatever colour is passed. Inside fore the name line means an outline string instead
 * and hides this helper.
 */
export const line = (d: string, colour: string, width = 2.4) => stroke(d, alpha(shade(colour, 0.6), 0.8), width)
/**
 * The dark stroke goes down first and is 4 wider, so 2 units of it show as a rim on either side of
 * the colour. At the default width that is 19 under 15. Swapping the two strokes would bury the
 * colour.
 */
const hem = (d: string, colour: string, width = 15) => stroke(d, shade(colour, 0.55), width + 4) + stroke(d, colour, width)
/** A row of embroidered pearls along a hem. */
export const pearls = (d: string, colour: string) =>
  stroke(d, shade(colour, 0.3), 6.5, 'stroke-dasharray="0.1 12"') + stroke(d, tint(colour, 0.35), 4, 'stroke-dasharray="0.1 12"')
/**
 * Hangs from (x, y): a cord 16 long, then a fringe from y + 14 to about y + 36. The jade bead
 * comes last because it hides the place where cord and fringe meet.
 */
const tassel = (x: number, y: number, colour: string) =>
  stroke(`M${x},${y} v16`, gold.deep, 3) +
  cel(`M${x - 5},${y + 14} h10 l2,22 q-7,4 -14,0Z`, colour, '', 2) +
  ellipse(x, y + 12, 5, 5, jade.light, edge(jade.dark, 2))

/**
 * Painted from the inside out: pale lining, bare neck, then two crossing bands that cover the raw
 * edges of both. The band from the left shoulder is last, so it lies on top and reaches lower, to
 * y -34 against -46. Each band is a 15 stroke under a 10 one, which leaves a dark rim of 2.5.
 */
function collar(c: Cloth): string {
  return (
    path('M-18,-100 L4,-44 L28,-100Z', '#fff7e8') +
    path('M-10,-102 L4,-66 L20,-102Z', c.skin) +
    stroke('M28,-99 L4,-46', shade(c.trim, 0.6), 15) +
    stroke('M28,-99 L4,-46', c.trim, 10) +
    stroke('M-20,-99 L12,-34', shade(c.trim, 0.6), 15) +
    stroke('M-20,-99 L12,-34', c.trim, 10)
  )
}
/**
 * Here y is the height of the upper edge at the left and half is half the width. The right end is
 * 2 wider and 1 higher, which gives a slight slant. belt(-32, 34, ...) runs from (-34,-32) to
 * (36,-33) and closes at (34,-11) and (-36,-10), deep enough to hide the seam between chest and
 * skirt.
 */
const belt = (y: number, half: number, colour: string) =>
  cel(
    `M${-half},${y} Q2,${y + 7} ${half + 2},${y - 1} L${half},${y + 21} Q2,${y + 29} ${-half - 2},${y + 22}Z`,
    colour,
    stroke(`M${-half},${y + 6} Q2,${y + 13} ${half},${y + 5}`, alpha(tint(colour, 0.6), 0.7), 3),
  )

/**
 * The chest outline shared by the torsos below, from the neck down to y -14. Most skirts begin
 * near y -20, so the two overlap and no gap opens at the waist. The head's shadow is clipped to
 * this same outline, so a change here moves the shadow's limits too.
 */
const upper = 'M-28,-96 C-46,-92 -44,-50 -34,-14 L34,-14 C46,-50 50,-92 36,-96 Q4,-108 -28,-96Z'
/** The head's shadow on the shoulders. */
const headShade = group(ellipse(4, -98, 44, 22, '#2b12304d'), `clip-path="${clip(`<path d="${upper}"/>`)}"`)

/**
 * Drawings by outfit, each a string whose later pieces cover the earlier ones; the usual order is
 * skirt, chest, neck, head shadow, belt, ornaments. The keys are the same nine as in arms, and a
 * new outfit needs an entry in both. Keys are plain strings, so the compiler won't notice a name
 * missing from one of them.
 */
export const torsos: Record<string, (c: Cloth) => string> = {
  // The belt is painted after skirt and chest to cover their seam, and the knot and hanging sash
  // end come after the belt so that they seem tied over it.
  robe: c => {
    // Flares from 33 either side at the waist to about 70 at the foot. The hem below follows the
    // same lower curve a few units higher, so both must be reshaped together.
    const skirt = 'M-33,-20 C-46,8 -60,46 -68,76 Q-34,92 0,90 Q38,92 70,74 C62,44 46,8 33,-20Z'
    return (
      cel(
        skirt,
        c.main,
        path('M-14,-20 L-26,96 L26,96 L16,-20Z', shade(c.second, 0.04)) +
          line('M-14,-20 L-26,96 M16,-20 L26,96', c.main, 3) +
          hem('M-72,72 Q-34,88 0,86 Q38,88 74,70', c.trim) +
          pearls('M-66,58 Q-34,72 0,70 Q38,72 66,56', c.trim) +
          line('M-36,20 Q-44,40 -46,50 M40,20 Q46,36 48,48', c.main),
      ) +
      cel(upper, c.main, line('M-36,-30 Q-18,-26 -8,-34 M36,-32 Q24,-26 18,-30', c.main)) +
      collar(c) +
      headShade +
      belt(-32, 34, c.second) +
      cel('M-2,-22 q12,-8 20,4 q-4,12 -18,8Z', c.trim, '', 2.4) +
      cel('M2,-10 Q10,20 0,46 L12,50 Q22,18 12,-10Z', c.trim, '', 2.4) +
      tassel(-20, -8, c.trim)
    )
  },
  // High-waisted: the skirt is painted after the chest and starts at y -58, so it covers most of
  // the bodice, and the belt moves up to -66 to sit on the new seam.
  dress: c => {
    // Drawn from y -58 instead of about -20 as in the robe; the belt's height depends on that.
    const skirt = 'M-31,-58 C-44,0 -66,44 -78,80 Q-40,98 0,96 Q42,98 80,78 C68,44 46,0 33,-58Z'
    // Four pleats fanning out from the waist, as one path string. The spread grows with the
    // distance from the middle: x = -24 starts there, bends near -38 and ends at -62, while x = 20
    // ends at 51. Adding i keeps the spacing slightly uneven.
    const pleats = each([-24, -10, 5, 20], (x, i) => `M${x},-40 Q${x * 1.6},30 ${x * 2.5 + i - 2},96`)
    // The bow and its two tails are painted after the belt, so they lie over the skirt as well.
    return (
      cel(upper, c.second, '') +
      path('M-20,-101 Q4,-60 28,-101Z', c.skin) +
      stroke('M-20,-100 Q4,-62 28,-100', shade(c.trim, 0.6), 11) +
      stroke('M-20,-100 Q4,-62 28,-100', c.trim, 7) +
      headShade +
      cel(
        skirt,
        c.main,
        path('M-90,40 Q0,84 90,40 V110 H-90Z', alpha(c.second, 0.75)) +
          line(pleats, c.main) +
          pearls('M-74,58 Q-40,76 0,74 Q42,76 76,54', c.trim) +
          hem('M-82,78 Q-40,94 0,92 Q42,94 84,76', c.trim, 8),
      ) +
      belt(-66, 32, c.trim) +
      cel('M2,-52 q-22,-14 -20,6 q4,12 20,2 q18,10 22,-4 q0,-18 -22,-4Z', c.second, '', 2.4) +
      cel('M0,-42 Q-14,0 -8,44 L4,46 Q0,0 8,-42Z', c.second, '', 2.4) +
      cel('M4,-42 Q22,0 16,34 L28,32 Q28,-4 12,-44Z', c.second, '', 2.4)
    )
  },
  // Metal comes from second, while main is the cloth under it, seen at the skirt and at the edges
  // of the chest.
  armour: c => {
    // One hanging plate, drawn about its own top middle so that it swings from there when turned.
    // A row of scales is four arcs of 13 units, 52 in all, going from x -26 to 26; rows lie at 12,
    // 26 and 40.
    const steel = c.second,
      plate = (x: number, turn: number) =>
        at(
          x,
          -8,
          cel(
            'M-19,0 H19 L24,52 Q0,66 -24,52Z',
            steel,
            each([12, 26, 40], y => stroke(`M-26,${y} q6.5,8 13,0 q6.5,8 13,0 q6.5,8 13,0 q6.5,8 13,0`, alpha(shade(steel, 0.6), 0.7), 2)) +
              hem('M-26,54 Q0,68 26,54', gold.base, 7),
          ),
          1,
          turn,
        )
    // The side plates are turned 14 degrees outwards and painted first, so the straight middle one
    // overlaps both. The belt is painted later and covers the tops of the three.
    return (
      cel('M-32,-20 C-44,8 -54,40 -58,66 Q0,84 60,64 C54,40 44,8 32,-20Z', c.main, hem('M-62,62 Q0,80 64,60', c.trim, 8)) +
      plate(-36, 14) +
      plate(38, -14) +
      plate(1, 0) +
      cel(upper, c.main) +
      cel(
        'M-30,-92 Q-38,-52 -30,-22 Q2,-10 34,-24 Q42,-56 36,-92 Q20,-76 4,-76 Q-14,-76 -30,-92Z',
        steel,
        stroke('M-34,-56 Q2,-40 38,-58', alpha(shade(steel, 0.6), 0.8), 3) +
          path('M-30,-92 Q-36,-60 -30,-30 L-14,-24 Q-22,-60 -16,-82Z', alpha(tint(steel, 0.8), 0.55)),
      ) +
      stroke('M-29,-92 Q-14,-76 4,-76 Q20,-76 35,-92', shade(gold.deep, 0.5), 9) +
      stroke('M-29,-92 Q-14,-76 4,-76 Q20,-76 35,-92', gold.base, 5) +
      headShade +
      ellipse(3, -52, 12, 12, sheen(gold), edge(gold.dark, 2.6)) +
      ellipse(3, -52, 5.5, 5.5, c.trim) +
      belt(-30, 34, shade(c.trim, 0.1)) +
      ellipse(2, -17, 12, 11, sheen(gold), edge(gold.dark, 2.6))
    )
  },
  // The skirt ends near y 54, against about 90 for the robe, and leaves the legs in view. The trim
  // repeats its zigzag 2 units higher, so the points of both paths must be moved together. The
  // slanting panel in second covers the left of the chest before the collar goes on.
  tunic: c =>
    cel(
      'M-33,-20 C-42,0 -50,22 -54,42 L-30,52 L-12,40 L2,54 L18,40 L34,52 L56,40 C50,20 42,0 33,-20Z',
      c.main,
      hem('M-56,40 L-30,50 L-12,38 L2,52 L18,38 L34,50 L58,38', c.trim, 7) + line('M-24,0 L-30,40 M24,0 L32,40', c.main),
    ) +
    cel(upper, c.main, path('M-50,-110 H0 L16,-30 L-44,-10Z', alpha(c.second, 0.9)) + line('M34,-34 Q20,-26 12,-32', c.main)) +
    collar(c) +
    headShade +
    belt(-30, 34, c.trim) +
    ellipse(-8, -17, 9, 9, sheen(gold), edge(gold.dark, 2.4)) +
    tassel(22, -8, c.second),
  // The longest skirt of the set, with a stole hanging over both shoulders and held down by the
  // belt.
  gown: c => {
    // Reaches past y 100, about as low as the soles of the legs, which end at 102 from their own
    // joint.
    const skirt = 'M-33,-30 C-48,16 -66,64 -82,98 Q-42,112 0,108 Q44,112 86,96 C70,60 48,14 35,-30Z'
    // The left strip alone. Its mirror image is moved 6 to the right, so the pair lies evenly
    // about x = 3, where the clasp and the tassel also sit; another offset would put them off
    // centre.
    const stole = 'M-36,-97 Q-20,-104 -12,-96 L-4,-40 L-12,70 L-32,66 L-30,-40Z'
    // The head's shadow is painted before the stole, so the stole stays bright. The belt must
    // follow the stole, or the strips would hang loose over it.
    return (
      cel(
        skirt,
        c.main,
        path('M-13,-30 L-22,78 Q0,90 24,78 L15,-30Z', c.second) +
          pearls('M-20,66 Q0,78 22,66', c.trim) +
          hem('M-86,92 Q-42,106 0,102 Q44,106 90,90', c.trim, 17) +
          line('M-34,0 Q-50,60 -58,96 M38,0 Q54,60 62,96', c.main),
      ) +
      cel(upper, c.main) +
      path('M-18,-100 L4,-62 L28,-100Z', c.skin) +
      headShade +
      cel(stole, c.trim, pearls('M-22,-90 L-17,-40 L-22,66', tint(c.trim, 0.3))) +
      at(6, 0, flip(cel(stole, c.trim, pearls('M-22,-90 L-17,-40 L-22,66', tint(c.trim, 0.3))))) +
      belt(-40, 35, c.second) +
      ellipse(3, -27, 11, 11, sheen(gold), edge(gold.dark, 2.6)) +
      ellipse(3, -27, 5, 5, jade.base) +
      tassel(3, -14, c.trim)
    )
  },
  // The chest outline is filled with skin, and the muscles are drawn with the same helper as cloth
  // folds. The strap's lower end, at y -18 to -22, is hidden by the belt, which covers roughly -30
  // to -8, so the strap has to come first.
  bare: c =>
    cel(
      'M-33,-20 C-44,0 -52,26 -56,48 L-34,42 L-18,56 L2,44 L20,56 L36,42 L58,46 C52,24 44,0 33,-20Z',
      c.main,
      line('M-22,-6 L-30,42 M4,0 V44 M26,-6 L34,42', c.main) + hem('M-58,44 L-34,38 L-18,52 L2,40 L20,52 L36,38 L60,42', c.trim, 6),
    ) +
    cel(upper, c.skin, line('M4,-78 V-36 M-24,-62 Q-10,-50 2,-60 M6,-60 Q20,-50 34,-62 M-8,-44 h8 M8,-44 h8', c.skin, 3)) +
    headShade +
    cel('M24,-99 L38,-92 L-18,-18 L-34,-22Z', c.second, '', 2.8) +
    belt(-30, 34, c.trim) +
    cel('M-6,-18 h18 l6,40 l-14,-6 l-14,8Z', c.second, '', 2.6),
  // An under-robe in second with one large cloth in main thrown over a single shoulder. The ring
  // on it is two circles, a dark stroke of 7 under a light one of 3.6. The seven beads take x from
  // the list and y from a second list by index, so both lists must keep the same length: the first
  // bead lies at (-24,-86).
  wrap: c =>
    cel(
      'M-33,-20 C-46,8 -58,46 -66,78 Q-34,92 0,90 Q38,92 68,76 C60,44 46,8 33,-20Z',
      c.second,
      line('M-20,0 L-30,88 M24,0 L34,88', c.second),
    ) +
    cel(upper, c.second) +
    path('M-18,-100 L4,-70 L28,-100Z', c.skin) +
    headShade +
    cel(
      'M22,-102 Q40,-96 44,-80 C50,-30 54,10 60,50 Q20,64 -22,58 C-40,30 -44,0 -38,-26 C-14,-40 8,-66 22,-102Z',
      c.main,
      stroke('M-46,-6 L60,-28 M-44,24 L60,6 M-30,52 L62,36 M-18,-40 L-6,62 M12,-72 L22,66', c.trim, 3.4),
    ) +
    ellipse(26, -78, 9, 9, 'none', edge(gold.dark, 7)) +
    ellipse(26, -78, 9, 9, 'none', edge(gold.base, 3.6)) +
    each([-26, -21, -12, 0, 12, 22, 29], (x, i) =>
      ellipse(x + 2, [-86, -70, -57, -52, -56, -68, -84][i], 7, 7, linear(['#a5603a', '#5a2f22']), edge('#3a1c18', 2.2)),
    ),
  // The outline runs up to (-2,0) between the two tails, and that notch is the split in the coat;
  // its tip lies just under the belt. The trim follows the same points 3 units higher. The
  // shoulder strap is painted over the collar but under the belt.
  coat: c =>
    cel(
      'M-33,-22 C-48,10 -62,50 -68,84 L-46,92 L-10,84 L-2,0 L8,84 L44,92 L70,82 C62,48 46,10 33,-22Z',
      c.main,
      hem('M-72,80 L-46,89 L-10,81 L-2,0 L8,81 L44,89 L74,78', c.trim, 6) + line('M-30,0 Q-42,50 -46,90 M30,0 Q40,50 44,90', c.main),
    ) +
    cel(upper, c.main, path('M4,-104 L50,-104 V-10 H-10Z', c.second)) +
    stroke('M8,-98 L-8,-14', shade(c.trim, 0.6), 9) +
    stroke('M8,-98 L-8,-14', c.trim, 5) +
    headShade +
    cel('M-26,-104 Q4,-92 36,-104 L32,-84 Q4,-72 -22,-84Z', c.second, '', 2.8) +
    stroke('M-38,-76 L40,-36', shade(c.trim, 0.6), 10) +
    stroke('M-38,-76 L40,-36', shade(c.trim, 0.15), 6) +
    belt(-30, 34, c.trim) +
    ellipse(3, -17, 9, 9, sheen(gold), edge(gold.dark, 2.4)),
  // A skirt made of separate petals in layers, rather than of one outline.
  leafy: c => {
    // A petal hung by its root at (x,-26), with a shape that scales with long. For long = 30 the
    // control points fall at 12 and 24 and the vein runs from 4 to 18. The vein stops 12 short of
    // the tip, so a petal must be longer than 16 for it to point downwards.
    const petal = (x: number, turn: number, colour: string, long: number) =>
      at(
        x,
        -26,
        cel(
          `M-13,0 C-26,${long * 0.4} -16,${long * 0.8} 0,${long} C16,${long * 0.8} 26,${long * 0.4} 13,0Z`,
          colour,
          line(`M0,4 V${long - 12}`, colour),
          3,
        ),
        1,
        turn,
      )
    // Two rows go first, the darker one behind, and the chest and belt then hide their roots. The
    // last short row is painted over the belt. Its turn is derived from x, so petals lean
    // outwards: -24 gives 13 degrees, 2 gives none and 28 gives -13.
    return (
      each([-30, -16, 18, 32], (x, i) => petal(x, [34, 14, -14, -34][i], shade(c.main, 0.1), 92)) +
      each([-22, 2, 26], (x, i) => petal(x, [22, 0, -22][i], c.main, 84)) +
      cel(upper, c.second) +
      path('M-24,-101 Q4,-64 32,-101Z', c.skin) +
      headShade +
      stroke('M-25,-99 Q4,-62 33,-99', shade(c.trim, 0.6), 9) +
      stroke('M-25,-99 Q4,-62 33,-99', c.trim, 5) +
      belt(-34, 33, c.trim) +
      each([-24, 2, 28], x => petal(x, (x - 2) * -0.5, tint(c.main, 0.35), 30))
    )
  },
}

/**
 * Drawn about its own middle, so that it can be set straight onto the grip point.
 */
const fist = (skin: string) =>
  cel('M-11,-4 C-12,-14 10,-15 12,-4 C14,8 8,13 0,13 C-9,13 -12,6 -11,-4Z', skin, line('M-4,4 q5,3 10,-1', skin, 2), 2.8)
/** Where the upper arm ends and where, on the forearm, weapons are held. */
export const elbow = { x: 2, y: 30 }
/**
 * In the forearm's own coordinates. foreArm sets the fist on this same point, so a change here
 * moves the fist along with the grip.
 */
export const hand = { x: 3, y: 36 }
/**
 * The rounded lower end reaches about y 43, well past the elbow at y 30. That overlap, with the
 * disc that fore paints at the joint, keeps the arm whole when it bends.
 */
const sleeve = (colour: string) => cel('M-15,-6 C-13,-20 12,-20 17,-6 C19,6 18,20 17,30 C16,48 -12,48 -13,30 C-14,20 -16,6 -15,-6Z', colour)
/** The piece below the elbow: its outline is open at the joint, so that both pieces look like one sleeve however the arm bends. */
const fore = (line: string, colour: string, inside = '') =>
  ellipse(0, 0, 13.4, 13.4, shade(colour, 0.05)) +
  path(line + 'Z', linear([shade(colour, 0.05), shade(colour, 0.22)])) +
  (inside && group(inside, `clip-path="${clip(`<path d="${line}Z"/>`)}"`)) +
  stroke(line, shade(colour, 0.72), 3.4)
/**
 * A forearm outline for fore, left without a closing Z on purpose: fore adds the Z for the fill
 * and the clip, but strokes the open line, so no ink crosses the elbow.
 */
const slim = 'M-15,-1 C-15,10 -12,22 -11,31 Q2,37 14,31 C15,22 15,10 15,-1'

/**
 * The order matters, since foreArm picks the second entry by its index.
 */
type Sleeve = [upper: (c: Cloth) => string, fore: (c: Cloth) => string]
/**
 * The cuff widens to about 58 units, and its trim runs a little beyond the outline at both ends;
 * fore clips it there, so the hem ends flush with the sleeve.
 */
const wide: Sleeve = [
  c => sleeve(c.main),
  c =>
    fore(
      'M-15,-1 C-18,10 -22,22 -24,34 Q-10,46 2,34 Q20,46 34,28 C26,16 18,8 15,-1',
      c.main,
      hem('M-30,32 Q-10,46 2,34 Q20,46 38,26', c.trim, 8),
    ),
]
/**
 * Coloured from second, lightened, and not from main, because the dress that uses it has its
 * bodice in second.
 */
const narrow: Sleeve = [
  c => sleeve(tint(c.second, 0.15)),
  c => fore('M-15,-1 C-17,10 -18,20 -18,30 Q4,42 26,28 C22,16 17,8 15,-1', tint(c.second, 0.15), hem('M-22,28 Q4,42 30,26', c.trim, 6)),
]
/**
 * Shoulder armour, painted over the top of the upper sleeve and therefore moving with the upper
 * arm, not with the torso.
 */
const pauldron = (c: Cloth) =>
  cel(
    'M-20,6 C-24,-18 -4,-26 8,-22 C24,-18 28,0 24,12 Q2,22 -20,6Z',
    c.second,
    stroke('M-24,4 Q2,20 28,10', gold.base, 7) + path('M-16,-6 Q-12,-18 2,-18 L-2,-10 Q-10,-8 -12,0Z', alpha('#ffffff', 0.5)),
  )
/**
 * A cuff from y 5 to about 34, shared by the metal and the cloth-bound forearm, which differ in
 * its colour and its lines. It is fitted to the slim outline.
 */
const guard = 'M-15,6 L17,5 L17,30 Q2,37 -13,31Z'
/**
 * The sleeve under the metal keeps main, so cloth still shows between the shoulder piece and the
 * guard.
 */
const plated: Sleeve = [
  c => sleeve(c.main) + pauldron(c),
  c => fore(slim, c.main) + cel(guard, c.second, stroke('M-16,11 Q2,17 20,10 M-14,26 Q2,32 18,25', gold.base, 4)),
]
/**
 * The same guard in trim, with two crossing lines for the lacing.
 */
const bound: Sleeve = [
  c => sleeve(c.main),
  c => fore(slim, c.main) + cel(guard, c.trim, stroke('M-16,12 L18,20 M-16,24 L18,14', alpha(tint(c.trim, 0.7), 0.8), 2.4)),
]
/**
 * Both pieces are the usual sleeve shapes filled with skin, so the elbow joins as it does in
 * cloth; a band in trim marks the wrist.
 */
const naked: Sleeve = [c => sleeve(c.skin), c => fore(slim, c.skin) + cel('M-14,14 L16,13 L15,29 Q2,36 -12,30Z', c.trim, '', 2.8)]
/** Upper arms and forearms by outfit. */
export const arms: Record<string, Sleeve> = {
  robe: wide,
  gown: wide,
  wrap: wide,
  dress: narrow,
  armour: plated,
  tunic: bound,
  coat: bound,
  bare: naked,
  leafy: naked,
}
/**
 * The fist is painted first so that the cuff covers the wrist. An outfit without an entry in arms
 * throws here, as there is no fallback.
 */
export const foreArm = (outfit: string, c: Cloth) => at(hand.x, hand.y, fist(c.skin)) + arms[outfit][1](c)

/**
 * Measured from the hip joint down to a sole at y 102. The slipper ends at the same depth, so a
 * figure stands on the same ground whichever it wears; a change in one length needs the same
 * change in the other.
 */
const boot = (c: Cloth): string =>
  cel('M-15,0 H15 L14,70 H-13Z', mix(c.second, '#57413f', 0.45)) +
  cel(
    'M-16,58 Q0,66 17,58 L17,80 Q32,84 32,96 Q32,102 26,102 L-14,102 Q-18,102 -17,94Z',
    shade(c.trim, 0.35),
    stroke('M-18,64 Q0,72 20,64', gold.base, 5) + stroke('M-20,100 H36', '#fff3dc', 6),
  )
/** A bare leg with a slipper, for dancers and spirits. */
const slipper = (c: Cloth): string =>
  cel('M-12,0 H13 C14,30 10,60 12,90 H-11 C-12,60 -14,30 -12,0Z', c.skin, stroke('M-14,74 Q0,80 14,74', c.trim, 6)) +
  cel('M-14,90 Q0,84 13,90 Q30,92 30,100 L26,102 H-12 Q-16,100 -14,90Z', c.main, '', 3)
/**
 * Any outfit other than leafy gets boots, and so does a name that is not known here.
 */
export const leg = (outfit: string, c: Cloth) => (outfit === 'leafy' ? slipper : boot)(c)
