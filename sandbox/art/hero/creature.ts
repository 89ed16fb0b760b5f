/** What beasts are made of: their eyes, paws, fur, feathers, scales, stone and leaves. */
import { alpha, ink, shade, tint } from '../palette'
import { cel } from '../paint'
import { at, edge, ellipse, flip, path, stroke } from '../svg'
import { eye, type Eyes } from './head'
import type { Part } from './hero'

/**
 * The joint is in the parent's coordinates. A parent such as root, with no part of its own in the
 * list, ends the walk in assemble, which then falls back to 0,-104.
 */
export const part = (name: string, parent: string, x: number, y: number, art: string): Part => ({ name, parent, joint: [x, y], art })
/** Two eyes about a middle, drawn as those of the heroes. */
export const gaze = (x: number, y: number, size: number, colour: string, gap = 30, kind: Eyes = 'sharp') =>
  at(x, y + 54 * size, eye(-gap, 1, colour, kind, -1) + eye(gap, 0.9, colour, kind, 1), size)
/**
 * Pass the colour of the surface, not of the line: the darker, half-clear line is derived from it.
 */
export const crease = (d: string, colour: string, width = 3) => stroke(d, alpha(shade(colour, 0.6), 0.75), width)
/** A line with a dark rim: horns, whiskers, glowing signs. */
export const rope = (d: string, colour: string, width: number, rim = shade(colour, 0.72)) =>
  stroke(d, rim, width + 6.5) + stroke(d, colour, width)

/** A long scaly body along a line: dark edge, skin and a banded belly. */
export const coil = (d: string, c: string, belly: string, width: number) => {
  // A dash 3 long on a stroke w wide shows as a crossbar. The butt ends matter: round ends would
  // add w / 2 to both ends of a dash and fill the gaps.
  const bands = (colour: string, w: number, step: number) =>
    stroke(d, alpha(shade(colour, 0.5), 0.6), w, `stroke-dasharray="3 ${step}" style="stroke-linecap:butt"`)
  // The order makes the layers: rimmed skin, bands on it, then a belly that hides the middle of
  // those bands and gets finer ones. For width 40 the skin bands are 36 wide and the belly 14.4.
  return rope(d, c, width) + bands(c, width * 0.9, 15) + stroke(d, belly, width * 0.36) + bands(belly, width * 0.36, 12)
}
/** A boulder with lit facets and, perhaps, moss. */
export const rock = (d: string, facets: string, c: string, moss = '') =>
  cel(d, c, path(facets, alpha('#ffffff', 0.2)) + (moss && path(moss, '#7f9f4f', edge('#4a6a35', 3))), 4)
/** A feather that points up, with a bright tip. */
export const feather = (c: string, tip: string, long: number) =>
  cel(
    `M-12,0 C-26,${-long * 0.4} -22,${-long * 0.75} 4,${-long} C22,${-long * 0.75} 26,${-long * 0.4} 12,0Z`,
    c,
    path(`M-30,${-long * 0.72} Q0,${-long * 0.6} 30,${-long * 0.74} V${-long - 9} H-30Z`, tip) +
      crease(`M0,0 Q-2,${-long * 0.5} 3,${-long * 0.86}`, c),
    3.2,
  )
/**
 * About 10 in radius, so puff scales it by r / 10. Line widths there are divided by r to cancel
 * this: 34 / r times r / 10 stays 3.4 for a tuft of any size. A zero r would break it.
 */
const round = 'M-10,3 C-13,-5 -5,-11 0,-8 C6,-11.5 13,-4 10,3 C7,9 -7,9 -10,3Z'
/** A round tuft: leaves or cloud. */
export const puff = (x: number, y: number, r: number, c: string) =>
  at(x, y, cel(round, c, stroke('M-6,-1 q2,-3.5 5,-2 M1,2 q2.5,-3 5,-1', alpha(tint(c, 0.6), 0.7), 40 / r), 34 / r), r / 10)

// --- four-legged beasts ---
const foot = 'C-30,74 -30,92 -15,93 H22 C36,92 34,76 20,70'
/**
 * The toe colour starts at y 64 and the creases at 82, so d has to end in the common foot, whose
 * sole is at 93.
 */
const leg = (d: string, c: string, toe: string) => cel(d, c, path('M-40,64 H50 V100 H-40Z', toe) + crease('M-4,82 v12 M10,82 v12', c))
const paw = (c: string, toe: string) => leg(`M-20,-26 C-26,10 -15,44 -17,70 ${foot} C18,44 28,10 22,-26Z`, c, toe)
/**
 * The foot is spliced into the middle of the path: the curve before it must arrive near -18,70 and
 * the one after it leaves from 20,70. Sharing it with paw keeps fore and hind soles level.
 */
const haunch = (c: string, toe: string) =>
  leg(`M-34,-34 C-44,0 -30,26 -16,40 C-18,52 -16,62 -18,70 ${foot} C16,54 34,30 34,-4 C34,-40 -20,-56 -34,-34Z`, c, toe)
const ear = (c: string, inner: string) =>
  cel(
    'M-60,-100 C-80,-146 -74,-190 -58,-210 C-34,-192 -12,-166 -4,-134Z',
    c,
    path('M-54,-112 C-68,-146 -64,-176 -56,-190 C-38,-176 -24,-158 -18,-138Z', inner),
  )
/**
 * Later shapes cover earlier ones: nose, mouth line, then teeth over that line. The eyes are left
 * to hound, which adds them on top.
 */
const muzzle = (c: string, light: string) =>
  cel(
    'M-64,-70 C-70,-120 -30,-140 10,-140 C52,-140 86,-118 80,-70 L106,-52 L86,-44 L94,-22 L66,-24 C50,0 30,8 12,8 C-8,8 -34,0 -48,-22 L-78,-18 L-68,-40 L-92,-46Z',
    c,
    path('M12,-62 C30,-62 44,-44 66,-40 L60,20 H-40 L-46,-38 C-22,-44 -6,-62 12,-62Z', light) +
      path('M-70,-120 L-50,-150 L10,-104 L70,-150 L96,-120 V-150 H-70Z', alpha(shade(c, 0.4), 0.25)),
  ) +
  cel('M4,-48 Q16,-54 28,-48 Q26,-34 16,-33 Q6,-34 4,-48Z', ink, ellipse(13, -46, 4, 2, '#ffffff90'), 2) +
  stroke('M16,-34 V-24 M2,-22 Q10,-12 16,-24 Q22,-12 32,-22', ink, 3.4) +
  path('M4,-20 l3,10 l5,-7Z M30,-20 l-3,10 l-5,-7Z', '#fffaf0', edge(ink, 1.6))
/**
 * Its spikes reach beyond the cheeks, so they still show when hound lists it before the head.
 * Being a child of the head, it turns with it.
 */
const ruff =
  'M-70,-110 L-112,-96 L-96,-70 L-130,-48 L-100,-32 L-122,0 L-88,0 L-92,36 L-60,22 L-48,56 L-22,32 L4,60 L24,30 L54,50 L60,18 L92,26 L84,-8 L114,-10 L98,-40 L124,-60 L94,-76 L104,-104 L70,-112Z'
export const bushyTail = (c: string, tip: string) =>
  cel(
    'M0,6 C-46,-10 -74,-70 -54,-128 C-46,-158 -22,-178 2,-184 C-6,-158 18,-134 22,-98 C26,-50 18,-14 0,6Z',
    c,
    path('M-90,-200 H50 V-112 L14,-134 L-8,-104 L-34,-130 L-90,-100Z', tip),
  )
/** A wolf or a fox: fur, light fur, mane and eyes, what it carries behind and on its brow. */
export function hound(c: string, light: string, mane: string, eyes: string, tails: string, ornament: string): Part[] {
  // The root lies 104 above the ground, so near soles end at -104 + 12 + 93 = 1 and far ones, with
  // joints at 8, at -3. The slight rise and darker fur set the far legs back.
  const body = 'M-112,-24 C-116,-74 -66,-90 -10,-80 C40,-92 92,-72 92,-22 C92,22 50,34 -10,28 C-70,36 -106,20 -112,-24Z',
    far = shade(c, 0.16),
    farLight = shade(light, 0.1)
  // Mirroring about x = 0 and moving by 16 makes the pair symmetric about x = 8: the tip at -58
  // gets its twin at 74.
  const ears = ear(c, light) + at(16, 0, flip(ear(c, light)))
  return [
    part('back', 'torso', -92, -34, tails),
    part('legBack', 'root', -58, 8, haunch(far, farLight)),
    part('armBack', 'torso', 62, 8, paw(far, farLight)),
    part('torso', 'root', 0, 0, cel(body, c, path('M-90,20 Q0,0 80,14 V50 H-90Z', light))),
    part('legFront', 'root', -80, 12, haunch(c, light)),
    part('armFront', 'torso', 34, 12, paw(c, light)),
    part('hairBack', 'head', 0, 0, cel(ruff, mane)),
    part('head', 'torso', 64, -62, ears + muzzle(c, light) + gaze(12, -74, 0.92, eyes, 36)),
    part('hairFront', 'head', 0, 0, ornament),
  ]
}
