/** Small monsters: each is a few parts under the names of a hero's, about as tall as a child. */
import { alpha, gold, ink, lacquer, shade, tint } from '../palette'
import { cel, gem } from '../paint'
import { at, each, edge, ellipse, flip, path, stroke } from '../svg'
import { crease, gaze, part } from './creature'
import { weapons } from './gear'
import type { Part } from './hero'

/**
 * The gap is half the distance between the cheeks: blush(4, 20, 50) puts them at x -46 and 54. The
 * last two hex digits, 55, leave the red a third opaque, so the body shows through.
 */
const blush = (x: number, y: number, gap: number) => ellipse(x - gap, y, 11, 7, '#f2705f55') + ellipse(x + gap, y, 10, 7, '#f2705f55')
const shine = (d: string, strength = 0.35) => path(d, alpha('#ffffff', strength))

/**
 * The drop is both body and torso, so face and sprout hang on the torso and sway with it. There
 * are no limbs, and the arm and leg turns in the shared poses have no part to move here.
 */
export function slime(): Part[] {
  const drop =
    'M-78,2 C-122,-6 -100,-70 -62,-102 C-42,-120 -24,-130 -14,-146 Q0,-160 14,-146 C24,-130 44,-120 66,-102 C104,-70 126,-6 82,2 Q62,10 44,3 Q22,12 0,4 Q-24,12 -44,3 Q-62,10 -78,2Z'
  // The pale pool at the foot reaches down to y 48, far below the drop; cel clips it to the
  // outline and draws that outline last.
  const jelly = cel(
    drop,
    '#6fc3a8',
    shine('M-72,-64 C-68,-92 -46,-110 -30,-116 C-40,-96 -50,-80 -52,-58Z', 0.65) +
      ellipse(0, 12, 92, 36, alpha('#e9ffe0', 0.5)) +
      each(
        [
          [58, -44, 9],
          [40, -20, 6],
          [-58, -28, 6],
        ],
        ([x, y, r]) => ellipse(x, y, r, r, alpha('#ffffff', 0.45)),
      ),
  )
  const smile = path('M-8,20 Q4,26 18,19 Q14,36 4,36 Q-6,34 -8,20Z', '#8c2f35', edge(ink, 2.6))
  // The stalk starts at y 6, which from its joint at -144 is -138 on the torso. That lies under
  // the drop's tip, so no gap opens between them.
  const sprout =
    stroke('M0,6 Q-2,-14 4,-26', '#3f6f35', 7) +
    cel('M4,-24 C-10,-54 -44,-54 -56,-36 C-40,-18 -16,-14 4,-24Z M4,-24 C14,-56 46,-60 60,-44 C46,-22 24,-16 4,-24Z', '#8cc25c', '', 3)
  return [
    part('torso', 'root', 0, 104, jelly),
    part('head', 'torso', 6, -52, gaze(4, -6, 0.92, '#2f6a5a', 30, 'round') + smile + blush(4, 20, 50)),
    part('hairFront', 'torso', 0, -144, sprout),
  ]
}

export function mushroom(): Part[] {
  const flesh = '#f6e8c8',
    limb = (c: string) => cel('M-13,-8 C-10,-18 10,-18 13,-8 L13,24 Q0,38 -13,24Z', c),
    shoe = (c: string) => cel('M-18,-4 H18 L22,20 Q24,28 14,28 H-14 Q-22,28 -20,20Z', c)
  const stalk = cel(
    'M-50,-90 C-56,-40 -66,10 -50,26 Q0,42 54,26 C70,10 60,-40 54,-90Z',
    flesh,
    crease('M-36,10 v10 M40,8 v10 M0,20 v8', flesh),
  )
  // Each row is a centre and two radii, not a box: [84, -34, 18, 20] covers x 66 to 102.
  const spots = each(
    [
      [-58, -52, 24, 19],
      [24, -84, 26, 18],
      [84, -34, 18, 20],
      [4, -20, 13, 10],
      [-100, -8, 11, 12],
    ],
    ([x, y, w, h]) => ellipse(x, y, w, h, '#fff0d8'),
  )
  const cap = 'M-124,6 C-128,-70 -64,-122 2,-122 C70,-122 132,-70 128,6 Q96,26 62,14 Q30,30 0,16 Q-32,30 -64,14 Q-98,26 -124,6Z'
  // Feet hang on the root, so a pose that lowers only the torso leaves them planted. The cap comes
  // after the stalk because it must cover the stalk's flat top edge at y -90.
  return [
    part('legBack', 'root', -24, 76, shoe('#b08a5a')),
    part('legFront', 'root', 28, 76, shoe('#c99f6a')),
    part('armBack', 'torso', -56, 0, limb(shade(flesh, 0.12))),
    part('torso', 'root', 0, 60, stalk),
    part('head', 'torso', 2, -24, gaze(4, 0, 0.8, '#8a4a2a', 30, 'round') + stroke('M-4,24 Q6,32 16,23', ink, 3.4) + blush(5, 20, 40)),
    part('armFront', 'torso', 62, 2, limb(flesh)),
    part(
      'hairFront',
      'torso',
      0,
      -74,
      cel(cap, '#d2503a', spots + shine('M-110,-50 C-90,-100 -50,-112 -20,-114 C-60,-96 -80,-70 -92,-40Z')),
    ),
  ]
}

/**
 * With the root at -104 and the torso 60 below it, the flame's lowest point at y 10 ends at -34,
 * where the mushroom's soles come to 0. That difference is what makes it hover.
 */
export function wisp(): Part[] {
  const hand = (c: string) =>
    cel(
      'M0,22 C-26,20 -28,-6 -12,-22 C-10,-8 -2,-10 4,-34 C22,-16 28,18 0,22Z',
      c,
      path('M0,18 C-10,16 -10,2 0,-8 C10,4 10,16 0,18Z', '#e9fbff'),
    )
  const flame =
    'M0,10 C-66,8 -92,-50 -74,-104 C-66,-88 -56,-82 -46,-84 C-62,-140 -16,-166 2,-216 C10,-176 38,-170 40,-132 C50,-136 56,-148 58,-160 C92,-112 88,-10 0,10Z'
  // Painted before the paler ellipse in the torso, which then forms the brightest spot, right
  // behind the face.
  const core = path(
    'M0,4 C-48,2 -62,-40 -50,-70 C-40,-58 -30,-60 -24,-72 C-24,-100 0,-112 6,-140 C14,-112 34,-100 34,-76 C42,-78 46,-84 48,-92 C66,-50 50,0 0,4Z',
    '#a9e6f2',
  )
  const teeth = path('M-12,16 Q4,24 20,15 L14,28 L8,21 L2,30 L-4,22Z', '#2f3f70', edge(ink, 2.4))
  return [
    part('armBack', 'torso', -82, -40, hand('#4f9fd0')),
    part('torso', 'root', 0, 60, cel(flame, '#4f9fd0', core + ellipse(2, -30, 34, 30, '#f4ffff'))),
    part('armFront', 'torso', 84, -40, hand('#5fb4e0')),
    part('head', 'torso', 4, -40, gaze(2, -8, 0.86, '#7a4ad0', 26) + teeth),
  ]
}

export function paperSoldier(): Part[] {
  // Every piece cut from the sheet shares one colour and a thinner outline of 3, so folds and
  // edges look like paper.
  const sheet = '#f7ecd2',
    cut = (d: string, folds: string) => cel(d, sheet, crease(folds, sheet, 2.4), 3)
  // An arm ends at y 40 and the hand, jointed at 36, begins at 33. The overlap of 7 hides the seam
  // when the hand turns.
  const arm = cut('M-11,-6 H12 L14,40 H-12Z', 'M-12,16 H14'),
    hand = cut('M-11,-3 H12 L18,34 L8,30 L2,38 L-6,30 L-14,34Z', 'M-10,10 H14')
  const coat = cut('M-40,-98 H44 L62,36 L34,24 L18,38 L0,24 L-18,38 L-34,24 L-58,36Z', 'M2,-98 V30 M-50,-8 H56')
  const charm = cel(
    'M-18,-84 H24 V4 H-18Z',
    '#f0c659',
    stroke('M-8,-72 H14 M3,-78 V-44 M-8,-56 Q3,-64 14,-56 Q3,-46 -8,-38 Q3,-30 14,-38 M3,-30 V-4', lacquer.base, 4),
    3,
  )
  const look =
    stroke('M-38,-84 L-10,-74 M22,-74 L50,-84', ink, 8) +
    ellipse(-22, -60, 8, 11, ink) +
    ellipse(36, -60, 8, 11, ink) +
    stroke('M-8,-24 Q8,-34 24,-24', ink, 5)
  // The spear names foreFront as its parent, though that part comes two entries later: the list
  // can't be read as parents first. The torso follows the legs so that the coat's hem covers their
  // tops. A part called weapon also makes models.ts treat the beast as armed when it adapts the
  // poses.
  return [
    part('armBack', 'torso', -36, -84, arm),
    part('foreBack', 'armBack', 0, 36, hand),
    part('legBack', 'root', -18, 0, cut('M-16,-6 H16 L14,98 H-20Z', 'M-18,44 H16')),
    part('legFront', 'root', 20, 0, cut('M-16,-6 H16 L22,98 H-12Z', 'M-16,44 H20')),
    part('torso', 'root', 0, 0, coat + charm),
    part('weapon', 'foreFront', 2, 30, weapons.spear(lacquer.base)),
    part('armFront', 'torso', 40, -82, arm),
    part('foreFront', 'armFront', 0, 36, hand),
    part(
      'head',
      'torso',
      2,
      -96,
      cut('M-62,-6 L-70,-124 L-40,-138 H48 L76,-124 L66,-6 Q4,10 -62,-6Z', 'M48,-138 L50,-112 L76,-124') + blush(6, -36, 46) + look,
    ),
    part('hairFront', 'head', 2, -134, cel('M-56,6 L-44,-34 L-18,-12 L4,-46 L26,-12 L52,-34 L60,6Z', lacquer.light, '', 3)),
  ]
}

export function crab(): Part[] {
  const c = '#e0683a',
    arm = cel('M-12,-6 C-10,-18 12,-18 14,-4 L10,40 H-8Z', shade(c, 0.06))
  const claw = cel(
    'M-22,0 C-46,-30 -40,-84 0,-98 C-10,-76 -8,-62 4,-52 C10,-70 24,-86 44,-88 C56,-50 44,-6 14,6Z',
    c,
    crease('M-24,-40 q10,-6 14,-18 M30,-40 q-8,-2 -12,-8', c) + shine('M-40,-60 C-36,-84 -16,-94 -4,-96 C-20,-80 -26,-66 -28,-48Z', 0.4),
  )
  // One part holds a whole pair, so both legs move together in a pose. Positive turns swing the
  // feet to the left, negative ones to the right, which spreads the two pairs outwards.
  const legs = (...turns: number[]) => each(turns, t => at(0, 0, cel('M-9,-4 H9 L16,34 L6,74 L-2,36Z', shade(c, 0.12), '', 3), 1, t))
  const shell = cel(
    'M-104,-30 C-104,-84 -54,-104 4,-104 C62,-104 112,-84 112,-30 C108,20 60,40 4,40 C-54,40 -100,20 -104,-30Z',
    c,
    path('M-90,-2 C-50,22 60,22 98,-2 C90,60 -80,60 -90,-2Z', '#fbdcb4') +
      shine('M-90,-50 C-80,-84 -40,-96 -10,-98 C-50,-84 -66,-66 -72,-44Z') +
      ellipse(70, -74, 12, 8, tint(c, 0.5)),
  )
  const helmet = cel(
    'M-54,6 C-54,-44 -30,-62 2,-62 C36,-62 60,-44 58,6 Q2,-16 -54,6Z',
    '#4f8fa6',
    stroke('M-54,0 Q2,-22 58,0', gold.base, 7),
  )
  // Added beside the helmet, not passed as its inside: the pole rises to y -92 while the helmet
  // ends at -62, so clipping would cut the flag away.
  const flag = stroke('M2,-60 V-92', gold.dark, 6) + cel('M2,-92 C26,-104 40,-84 58,-92 C52,-72 34,-66 2,-74Z', lacquer.light, '', 3)
  // The arm's turn is part of its picture, and the claw's joint has to match it. Turned by 62
  // degrees, the arm's end at (0, 40) comes to about (-35, 19), hence the joint at (-32, 14); the
  // front arm mirrors this. Change one and the other must follow.
  return [
    part('armBack', 'torso', -86, -30, at(0, 0, arm, 1, 62)),
    part('foreBack', 'armBack', -32, 14, at(0, 0, flip(claw), 0.9, -14)),
    part('legBack', 'root', -46, 34, legs(30, 8)),
    part('legFront', 'root', 52, 34, legs(-34, -12)),
    part('torso', 'root', 0, 20, shell),
    part('armFront', 'torso', 94, -28, at(0, 0, arm, 1, -62)),
    part('foreFront', 'armFront', 34, 14, at(0, 0, claw, 1.14, 14)),
    part('head', 'torso', 4, -30, gaze(4, -20, 1, '#3f7f8a', 32) + stroke('M-12,12 Q-2,4 6,12 Q16,4 24,12', ink, 4)),
    part('hairFront', 'torso', 4, -98, helmet + flag + gem(2, -30, 9, lacquer.light)),
  ]
}
