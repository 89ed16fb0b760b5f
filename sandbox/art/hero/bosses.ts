/** Large beasts, for bosses and totems. */
import { alpha, gold, ink, lacquer, shade, tint, wood } from '../palette'
import { cel, gem } from '../paint'
import { at, each, edge, ellipse, flip, path, radial, stroke } from '../svg'
import { backs } from './back'
import { bushyTail, coil, crease, feather, gaze, hound, part, puff, rock, rope } from './creature'
import { weapons } from './gear'
import type { Part } from './hero'

/**
 * Body and limbs come from hound; this supplies the colours and two drawings. The first two
 * colours are repeated in the tail so that it matches the coat, so they have to be changed in both
 * places.
 */
export const wolf = () =>
  hound(
    '#7f95ac',
    '#eaf2f4',
    '#5c7190',
    '#e0b02f',
    at(0, 0, bushyTail('#7f95ac', '#eaf2f4'), 0.9, -62),
    path('M-10,-138 L12,-100 L34,-138Z', '#4a5e7c'),
  )

/**
 * Built on the same hound as the wolf, with other colours, a fan of tails in place of one, and
 * markings and a collar in the last drawing.
 */
export function ninetail(): Part[] {
  // Two tail drawings, built once and repeated at different turns. The far one is duller, so that
  // the rear row falls back behind the near one.
  const far = bushyTail('#f6ece2', '#d9543f'),
    near = bushyTail('#fff6ee', '#e86a4f')
  // Painted after the red markings. The gem hangs at the band's lowest stretch, around x = 12.
  const collar =
    cel('M-40,10 Q12,34 66,10 L62,26 Q12,50 -38,26Z', lacquer.base, stroke('M-40,18 Q12,42 66,18', gold.base, 4)) +
    gem(12, 40, 13, gold.base)
  // Seven far tails and two near ones make nine. The far turns come in pairs about -51, such as
  // -116 with 14 and -94 with -8, going from the outside inwards, so the middle tail is painted
  // last and overlaps its neighbours. The near pair is smaller, 1.05 against 1.22.
  return hound(
    '#f6ece2',
    '#ffffff',
    '#fbd9c8',
    '#d03a4a',
    each([-116, 14, -94, -8, -72, -30, -51], t => at(0, 0, far, 1.22, t)) + at(0, 0, near, 1.05, -84) + at(0, 0, near, 1.05, -20),
    path('M16,-132 q-10,14 0,30 q10,-16 0,-30Z M-42,-84 l-20,-8 l16,14Z M70,-84 l18,-8 l-14,14Z', '#d03a3f') + collar,
  )
}

/**
 * A tortoise with a snake for a tail and a mountain on its shell. Its forelegs go under the names
 * of arms, so that arm motions move them.
 */
export function tortoise(): Part[] {
  // The skin colour c is shared by limbs and neck, so those pieces match where they meet.
  const c = '#7f9a5a',
    snake = '#4f8f86',
    white = '#f4efe0'
  // One drawing serves the four legs. Its top reaches 30 above the joint, which leaves some of it
  // to tuck under the shell as the leg turns.
  const limb = cel(
    'M-26,-30 C-34,10 -30,40 -32,56 C-34,66 -26,70 -16,70 H22 C34,70 36,62 32,52 C28,30 34,0 28,-30Z',
    c,
    crease('M-28,6 q14,8 26,0 M-26,24 q14,8 26,0', c) +
      path('M-40,58 h14 l-4,14 h-12Z M-14,58 h12 l-2,14 h-12Z M10,58 h12 l2,14 h-14Z', '#fff0cc'),
  )
  // The snake's body ends at (-50,-150), and its head is painted over that end to hide the cut.
  // Eye and tongue follow, since they lie on and beyond the head.
  const tail =
    coil('M20,10 C-50,20 -70,-40 -30,-70 C10,-100 -10,-150 -50,-150', snake, '#d9ecc0', 24) +
    cel('M-34,-170 C-60,-184 -92,-170 -96,-150 C-90,-134 -60,-128 -36,-134Z', snake) +
    ellipse(-62, -156, 5, 6, '#f0c040', edge(ink, 2.4)) +
    stroke('M-94,-148 l-18,4 l-8,-6 M-112,-144 l-6,8', lacquer.light, 3.4)
  // Neck and head in one outline, so they turn as one piece. The root at x -90 falls at 76 in the
  // torso's space once the part is placed at 166, well within the shell, whose edge is near 144; a
  // shorter neck could show its end.
  const neck = cel(
    'M-90,60 C-64,10 -54,-30 -44,-66 C-32,-110 40,-116 62,-78 C84,-66 88,-34 66,-20 C46,-6 24,-8 14,0 C10,30 0,50 -20,70Z',
    c,
    crease('M-40,10 q20,10 46,2 M-44,-10 q16,8 30,4 M-50,32 q20,10 44,2', c) +
      path('M62,-78 C84,-66 88,-34 66,-20 Q40,-30 30,-46Z', tint(c, 0.35)),
  )
  // The face looks to the right, with one nostril and the beard near the front edge; these
  // positions follow the head outline above and must move with it.
  const face =
    gaze(20, -66, 0.66, '#c9772f', 26, 'calm') +
    stroke('M28,-28 Q50,-24 72,-36', ink, 4) +
    ellipse(70, -56, 3, 4, ink) +
    rope('M40,-14 q-4,16 2,30 M52,-16 q0,16 8,26', white, 5)
  // The mountain's foot is at y -84, below the crown of the shell at -112. The shell is painted
  // after it and hides the foot.
  const peak = rock(
    'M-88,-84 L-66,-170 L-40,-158 L-14,-244 L14,-256 L40,-180 L64,-190 L100,-84Z',
    'M-14,-244 L14,-256 L6,-160 L-20,-100 L-46,-110Z M-66,-170 L-54,-110 L-84,-96Z',
    '#5f8f95',
    'M-76,-90 Q-50,-124 -20,-104 Q10,-128 40,-106 Q70,-122 92,-90Z',
  )
  // Drawn about its foot, with the trunk going 8 below it, so that a tree set on a slope does not
  // seem to float. Three copies at different sizes are planted near the top of the shell.
  const pine =
    stroke('M0,8 V-20', wood.deep, 6) +
    cel('M-30,-14 Q0,-44 30,-14 Q0,-6 -30,-14Z M-22,-30 Q0,-58 22,-30 Q0,-22 -22,-30Z', '#2f7a5a', '', 2.8)
  // A closed plate in the middle with lines running out from its six corners and branching towards
  // the rim. It is a single path, stroked and not filled, so the shell's colour shows through.
  const plates =
    'M-36,-62 L4,-84 L46,-62 L46,-22 L4,0 L-36,-22Z M4,-84 V-116 M46,-62 L92,-88 M46,-22 L98,-4 L146,-30 M98,-4 V40 M4,0 V34 M-36,-22 L-90,-4 L-140,-30 M-90,-4 V40 M-36,-62 L-82,-88'
  // The dome first, then the pale rim across its lower edge, which also covers the loose ends of
  // the plate lines.
  const shell =
    cel(
      'M-136,10 C-140,-70 -70,-112 6,-112 C84,-112 150,-70 144,10 Q4,44 -136,10Z',
      '#8a6a3f',
      stroke(plates, '#4f3a24', 6) + path('M-120,-20 C-110,-70 -60,-98 -20,-102 C-60,-84 -90,-50 -98,-10Z', alpha('#ffffff', 0.28)),
    ) +
    cel(
      'M-146,-4 Q4,44 154,-4 L150,20 Q4,66 -142,20Z',
      '#c9a55f',
      crease('M-90,14 v20 M-40,24 v20 M10,28 v20 M60,24 v20 M106,14 v20', '#c9a55f'),
    )
  // Hind legs hang from the root and forelegs from the torso, so a turn of the torso carries the
  // forelegs, the head and the snake along, but not the hind legs. Mountain, pines and shell are
  // one part in that order, because each has to cover the foot of the one before.
  return [
    part('back', 'torso', -118, -10, tail),
    part('legBack', 'root', -70, 34, limb),
    part('armBack', 'torso', 78, 34, limb),
    part('head', 'torso', 166, -24, neck + face),
    part(
      'torso',
      'root',
      0,
      0,
      peak +
        each(
          [
            [-46, -116, 0.9],
            [62, -122, 1],
            [20, -108, 0.7],
          ],
          ([x, y, k]) => at(x, y, pine, k),
        ) +
        shell,
    ),
    part('legFront', 'root', -92, 36, limb),
    part('armFront', 'torso', 62, 38, limb),
  ]
}

/**
 * Wings stand in for the arms, long plumes for the back piece and a crest for the rear hair, so a
 * hero's motions reach them by those names.
 */
export function phoenix(): Part[] {
  // Shared by the fans, plumes, body and head, so the bird changes colour from here, apart from
  // some paler patches written out below.
  const red = '#e2532f',
    orange = '#f08a3a',
    tip = '#f7c24a'
  // Takes pairs of turn and length. The feathers share one root at the origin, and a later pair
  // lies over an earlier one, so the order of the list decides the overlap.
  const fan = (c: string, end: string, feathers: number[][]) => each(feathers, ([turn, long]) => at(0, 0, feather(c, end, long), 1, turn))
  // Six long red feathers, the longest 214 at a turn of 64, then four orange ones of 104 to 122 on
  // top. The short row covers the roots of the long one, so the two fans must stay in this order.
  const wing =
    fan(red, tip, [
      [118, 150],
      [100, 180],
      [82, 204],
      [64, 214],
      [46, 208],
      [28, 180],
    ]) +
    fan(orange, '#ffe49a', [
      [106, 108],
      [80, 122],
      [54, 120],
      [30, 104],
    ])
  // Sweeps to the left from its root near the origin. The eye spot is two ellipses near (-180,76),
  // where the crease also ends; the three move together if the plume is lengthened.
  const plume = (c: string) =>
    cel(
      'M6,-6 C-20,40 -70,84 -170,92 C-206,94 -214,66 -190,56 C-120,60 -60,10 -16,-14Z',
      c,
      crease('M-6,-6 C-50,50 -110,76 -180,76', c) + ellipse(-180, 76, 20, 14, tip) + ellipse(-182, 76, 10, 8, '#2f7fa8'),
    )
  // Leg and toes are strokes and not a filled outline. The three toes start from the same point,
  // (0,40), so the foot holds together at any width.
  const foot = rope('M0,0 V40 M0,40 l-14,14 M0,40 l2,18 M0,40 l16,12', gold.base, 5, gold.dark)
  // Drawn around the torso's own origin, which the list below sets 50 above the root.
  const body = cel(
    'M-46,-80 C-74,-20 -50,50 6,60 C62,50 84,-20 54,-80Z',
    red,
    path('M-20,-90 C-40,-20 -24,36 8,50 C40,36 54,-20 34,-90Z', '#f8b04a') +
      crease('M-14,-40 q10,10 20,0 q10,10 20,0 M-16,-14 q10,10 22,0 q10,10 22,0 M-8,12 q8,8 16,0 q8,8 16,0', '#f8b04a'),
  )
  // The lower edge passes y 0, where the neck would be, so head and body overlap and no neck is
  // drawn.
  const head = cel(
    'M-58,-50 C-64,-104 -28,-124 8,-124 C46,-124 76,-104 70,-50 C64,-10 36,6 8,6 C-22,6 -52,-10 -58,-50Z',
    red,
    path('M-40,10 C-50,-30 -20,-46 8,-50 C40,-46 64,-30 56,10Z', '#fbe0a0'),
  )
  // Painted after the eyes in the head part, so that it stays whole between them.
  const beak = cel('M-8,-40 Q12,-52 34,-40 Q36,-22 14,0 Q-10,-20 -8,-40Z', gold.base, crease('M-8,-30 Q12,-20 34,-30', gold.deep), 3)
  // The four plumes alternate red and orange and shrink by 0.08 a step, to 1, 0.92, 0.84 and 0.76,
  // while t is negated to give turns of 12, -10, -32 and -54. The back wing is the front one
  // mirrored. The crest's fan is moved up to y -100, close to the top of the head, which it turns
  // with.
  return [
    part(
      'back',
      'torso',
      -6,
      40,
      each([-12, 10, 32, 54], (t, i) => at(0, 0, plume(i % 2 ? orange : red), 1 - i * 0.08, -t)),
    ),
    part('armBack', 'torso', -30, -44, flip(wing)),
    part('armFront', 'torso', 40, -44, wing),
    part('legBack', 'root', -14, -6, foot),
    part('legFront', 'root', 24, -6, foot),
    part('torso', 'root', 0, -50, body),
    part(
      'hairBack',
      'head',
      0,
      0,
      at(
        0,
        -100,
        fan(red, tip, [
          [-72, 104],
          [-48, 104],
          [-24, 104],
          [0, 104],
          [24, 104],
        ]),
      ),
    ),
    part('head', 'torso', 6, -68, head + gaze(8, -62, 0.9, '#2f8aa8', 32) + beak),
    part('hairFront', 'head', 0, 0, gem(8, -108, 10, '#7fd0d8')),
  ]
}

/**
 * Loose blocks of stone, with fists as separate parts on the arms so that the elbows can bend.
 */
export function golem(): Part[] {
  // The one stone colour is lightened or darkened from block to block, which tells them apart. The
  // glow is shared by the sign on the chest and the eyes.
  const c = '#8f9a94',
    glow = '#a9f0d8'
  // The second outline is a face of the block within the first and shares its upper corners, so
  // both must be edited together. The last one is a ragged patch along the top, which other blocks
  // leave out.
  const arm = rock(
    'M-30,-14 L-10,-40 L26,-34 L40,-6 L30,40 L-16,44 L-34,20Z',
    'M-10,-40 L26,-34 L4,-6 L-30,-14Z',
    c,
    'M-34,-10 L-10,-44 L30,-38 L40,-10 Q24,-24 12,-12 Q0,-24 -12,-8 Q-22,-16 -34,-10Z',
  )
  // A single block; three short creases at its lower edge divide it into fingers. It is a little
  // darker than the arm, so the joint stays visible.
  const fist =
    rock('M-38,-8 L-18,-26 L24,-24 L44,4 L46,50 L20,72 L-22,70 L-44,42Z', 'M-18,-26 L24,-24 L10,10 L-38,-8Z', shade(c, 0.06)) +
    crease('M-18,70 L-14,46 M2,72 L4,48 M22,70 L22,48', c, 4)
  // The whole leg is this one block, 70 units tall with no knee, and it is set 46 below the root.
  const foot = rock('M-34,-10 L30,-12 L40,44 L30,58 H-36 L-42,40Z', 'M-34,-10 L30,-12 L10,20 L-38,24Z', shade(c, 0.1))
  // The shoulders are its widest point, from x -96 to 108, and the arms are hung near them at -94
  // and 100. Widening the chest means moving those joints too.
  const chest = rock(
    'M-96,-110 L-50,-154 L60,-156 L108,-108 L96,-40 L62,14 L-52,16 L-90,-34Z',
    'M-50,-154 L60,-156 L24,-100 L-60,-92 L-96,-110Z M-60,-92 L-90,-34 L-96,-110Z',
    c,
    'M-96,-106 L-50,-156 L60,-158 L108,-106 Q84,-122 66,-104 Q44,-126 20,-108 Q-8,-128 -30,-106 Q-60,-122 -96,-106Z',
  )
  // A diamond around (6,-50) with a short arm from each corner. It is added last in the torso, so
  // the cracks of the stone do not run across it.
  const sign = rope('M6,-74 L26,-50 L6,-26 L-14,-50Z M6,-92 V-74 M6,-26 V-6 M26,-50 H42 M-14,-50 H-30', glow, 5, '#2f6a6a')
  // The flat top lies at about y -93; the sapling's place depends on it.
  const head = rock('M-56,-8 L-62,-58 L-34,-92 L38,-94 L66,-60 L60,-8 L30,14 L-28,14Z', 'M-34,-92 L38,-94 L16,-64 L-62,-58Z', tint(c, 0.08))
  // Dark hollows first, then the lights in them. The lights sit at x -22 and 36, within the two
  // hollows, so moving one means moving the other.
  const eyes =
    path('M-50,-62 L-4,-50 L-4,-30 L-46,-34Z M18,-50 L60,-62 L56,-34 L18,-30Z', '#26313a') +
    each([-22, 36], x => ellipse(x, -42, 10, 9, radial(['#ffffff', glow, '#3fae9a'])))
  // Drawn about its own foot. The mossy mound comes last and covers the end of the trunk.
  const sapling =
    stroke('M4,6 C0,-20 8,-34 4,-52 M4,-20 L24,-36', wood.deep, 8) +
    puff(-4, -62, 26, '#5f9a5a') +
    puff(32, -48, 20, '#7fb35a') +
    cel('M-40,4 Q-20,-22 4,-4 Q26,-24 46,4 Q4,14 -40,4Z', '#7f9f4f', '', 3)
  // The sapling counts as front hair, 88 above the head's origin, and so sits on the top of the
  // head and nods with it. The front fist is the same drawing 1.12 times as large, which brings it
  // nearer to the viewer.
  return [
    part('armBack', 'torso', -94, -84, arm),
    part('foreBack', 'armBack', 0, 46, fist),
    part('legBack', 'root', -42, 46, foot),
    part('legFront', 'root', 48, 46, foot),
    part('torso', 'root', 0, 30, chest + crease('M24,-100 L40,-40 L62,14 M40,-40 L-20,-30 L-52,16 M-20,-30 L-60,-92', c, 4) + sign),
    part('armFront', 'torso', 100, -82, arm),
    part('foreFront', 'armFront', 0, 46, at(0, 0, fist, 1.12)),
    part('head', 'torso', 6, -130, head + eyes + stroke('M-20,-8 L-6,-12 L8,-6 L24,-12 L34,-8', ink, 5)),
    part('hairFront', 'head', 0, -88, sapling),
  ]
}

/**
 * A trunk for a body, roots for legs and a crown of leaves for hair.
 */
export function treant(): Part[] {
  // Bark and leaf, the two colours from which most shades below are derived.
  const c = '#8a6244',
    leaf = '#6fa05a'
  // One drawing for both legs, spreading to three times its upper width at the ground. It begins
  // 30 above its joint and so overlaps the trunk.
  const root = cel(
    'M-26,-30 C-24,10 -40,40 -58,52 Q-62,60 -50,60 H-8 L0,46 L10,60 H40 Q52,58 44,50 C28,36 26,10 28,-30Z',
    c,
    crease('M-6,-20 Q-8,20 -22,46 M12,-20 Q12,20 22,46', c),
  )
  // The upper arm, ending at y 46. The forearm is joined at 44 and starts 6 above that, so the
  // bark stays closed at the elbow.
  const branch = cel('M-14,-8 C-10,-22 12,-20 16,-6 C18,14 14,30 12,46 H-10 C-14,30 -18,10 -14,-8Z', c, crease('M0,-8 V40', c))
  // Forearm and fingers in one outline, with leaves on the tips. The back arm uses it mirrored, so
  // that the fingers spread the other way.
  const twig =
    cel(
      'M-11,-6 H12 C14,14 20,26 40,40 C28,42 20,40 14,36 C16,50 20,60 26,70 C12,66 4,54 2,42 C-4,52 -12,60 -24,64 C-18,50 -14,30 -11,-6Z',
      c,
    ) + cel('M34,40 C38,24 58,22 64,32 C56,46 42,48 34,40Z M-22,60 C-36,54 -48,64 -46,74 C-32,76 -22,70 -22,60Z', leaf, '', 2.8)
  // Also the ground on which the face is drawn: it spans y -130 to about 30, and the eyes have to
  // fall inside that.
  const trunk = cel(
    'M-62,-130 C-50,-90 -70,-40 -66,10 Q-40,32 4,30 Q50,32 74,8 C78,-40 56,-90 70,-130Z',
    c,
    crease('M-44,-120 Q-40,-60 -50,10 M52,-120 Q48,-60 58,8 M-10,10 q14,10 30,0', c, 4) +
      path('M-62,-120 C-50,-90 -68,-40 -64,10 L-40,16 C-46,-40 -34,-90 -40,-130Z', alpha('#ffffff', 0.16)),
  )
  // The brows are thick strokes of darkened bark, and the nose is lighter than the trunk, so both
  // stand out on wood of the same colour.
  const brows = stroke('M-46,-66 Q-24,-82 -4,-66 M14,-66 Q34,-82 54,-66', shade(c, 0.6), 9),
    nose = cel('M-2,-40 C-8,-20 -6,-10 8,-8 C22,-10 24,-22 12,-40Z', tint(c, 0.15), '', 3)
  // Painted before the moss, whose upper edge hangs around it like a beard.
  const mouth = path('M-24,4 Q6,14 36,3 Q26,28 6,28 Q-16,26 -24,4Z', '#3f2420', edge(ink, 3))
  // Its upper edge dips in the middle to about y 24, leaving the mouth free above it.
  const moss = cel(
    'M-30,6 C-40,40 -18,52 -12,78 C2,62 8,62 14,84 C24,60 46,46 42,6 C34,26 22,30 6,30 C-10,30 -24,24 -30,6Z',
    '#a9c07a',
    crease('M-8,34 q-2,16 -4,30 M18,34 q0,16 -2,34', '#a9c07a'),
  )
  // Points in the head's coordinates, scattered over the three front puffs of leaves. They do not
  // follow the puffs if those are moved.
  const flowers = each(
    [
      [-70, -120],
      [-30, -146],
      [26, -150],
      [70, -124],
      [-6, -112],
      [90, -92],
      [-88, -92],
    ],
    ([x, y]) => ellipse(x, y, 8, 8, '#fbe6a8', edge('#c9963a', 2.6)),
  )
  // A darker leaf for the rear crown, so that the front puffs stay distinct from it.
  const far = shade(leaf, 0.2)
  // The head has no skull of its own: eyes at y -44 on a head set at -50 land at -94 on the trunk.
  // A turn of the head slides the face over the bark. ownPose keeps that small with this beast's
  // swing of 0.6: a turn of 20 where the hero's stance has 5 becomes (20 - 5) * 0.6 = 9.
  return [
    part('armBack', 'torso', -60, -70, branch),
    part('foreBack', 'armBack', 0, 44, flip(twig)),
    part('legBack', 'root', -26, 44, root),
    part('legFront', 'root', 34, 44, root),
    part('torso', 'root', 0, 30, trunk),
    part('armFront', 'torso', 68, -66, branch),
    part('foreFront', 'armFront', 0, 44, twig),
    part('hairBack', 'head', 0, 0, puff(-84, -104, 54, far) + puff(94, -104, 54, far) + puff(4, -168, 66, far)),
    part('head', 'torso', 4, -50, gaze(4, -44, 0.86, '#e0a03a', 34, 'calm') + brows + nose + mouth + moss),
    part('hairFront', 'head', 0, 0, puff(-58, -104, 46, leaf) + puff(68, -106, 46, leaf) + puff(6, -126, 54, tint(leaf, 0.12)) + flowers),
  ]
}

/**
 * A coiled body resting on clouds. There are no leg parts, so leg turns in a pose have nothing
 * here to move.
 */
export function dragon(): Part[] {
  // The belly colour runs through tail, body and jaw, and the mane colour through hair, brows and
  // tail tuft; that ties the separate parts together.
  const c = '#3f9aa0',
    belly = '#f6e3ae',
    mane = '#e8743f'
  // The skin is a parameter so that the rear limb can be darker. Three claws are set at x -14, 6
  // and 26 with their roots at y 44 to 46, and the knuckle, from about 30 to 54, is painted last
  // to hide those roots.
  const talon = (skin: string) =>
    cel(
      'M-16,-18 C-8,-28 16,-24 20,-8 C28,14 26,30 24,44 L-4,46 C-12,24 -20,2 -16,-18Z',
      skin,
      crease('M-12,0 q8,6 16,0 M0,14 q8,6 16,0', skin),
    ) +
    each([-14, 6, 26], x =>
      cel(`M${x - 6},44 C${x - 14},58 ${x - 10},74 ${x - 2},82 C${x + 2},70 ${x + 8},60 ${x + 8},46Z`, '#fff0cc', '', 2.8),
    ) +
    cel('M-10,34 Q10,26 32,36 Q34,54 10,54 Q-12,52 -10,34Z', skin, '', 3)
  // The tuft is placed at (-128,-22), right by the coil's last point of (-128,-20), so it covers
  // the cut end. If the curve changes, the tuft must follow.
  const tail =
    coil('M-20,50 C-110,76 -176,30 -150,-30 C-130,-76 -70,-70 -76,-30 C-80,0 -120,0 -128,-20', c, belly, 46) +
    at(-128, -22, cel('M0,0 C-20,-20 -16,-50 4,-70 C8,-52 22,-50 34,-58 C34,-30 20,-8 0,0Z', mane), 0.9, -50)
  // The white middle puff is painted last, over the two tinted ones at the sides. The cloud
  // belongs to the torso and hides the lower end of the body.
  const cloud = puff(-70, 84, 34, '#e6f4f0') + puff(96, 84, 36, '#e6f4f0') + puff(14, 92, 46, '#ffffff')
  // Ragged points mostly to the left, behind the head, since the face looks right.
  const hair = cel(
    'M-40,-140 L-92,-150 L-84,-116 L-128,-104 L-104,-74 L-140,-46 L-104,-34 L-124,6 L-84,2 L-86,42 L-46,22 L-20,52 L10,20 L60,20 L70,-120Z',
    mane,
    crease('M-84,-116 l26,10 M-104,-74 l30,4 M-104,-34 l32,-8 M-84,2 l28,-18 M-46,22 l18,-26', mane, 4),
  )
  // Two main stems and two side branches in one path, so they share one thickness and one outline
  // colour. The stems start below the top of the skull, which is painted later and hides their
  // roots.
  const antlers = rope(
    'M-30,-132 C-40,-170 -70,-180 -74,-220 M-50,-170 C-70,-172 -84,-180 -92,-196 M44,-136 C46,-174 74,-186 76,-226 M60,-176 C80,-178 92,-188 98,-204',
    '#f0cf86',
    11,
    shade(gold.deep, 0.6),
  )
  // Just one ear, on the side turned away from the muzzle; its base lies under the skull.
  const ear = cel('M-50,-100 L-104,-124 L-90,-92 L-114,-70 L-58,-62Z', shade(c, 0.1), crease('M-56,-92 L-94,-112 M-56,-78 L-100,-74', c))
  // The muzzle is the bulge on the right, reaching x 122. The belly colour fills the jaw below a
  // curve that the line of the mouth nearly repeats, so the two curves belong together.
  const skull = cel(
    'M-62,-84 C-68,-130 -24,-146 14,-146 C58,-146 90,-126 86,-84 C116,-78 130,-54 122,-30 C112,0 70,10 34,8 C-4,8 -36,0 -50,-26 C-60,-44 -62,-64 -62,-84Z',
    c,
    path('M-50,-20 C0,-6 70,-6 124,-30 V30 H-60Z', belly) +
      path('M86,-84 C116,-78 130,-54 122,-30 C100,-22 70,-22 50,-34 C50,-60 66,-80 86,-84Z', tint(c, 0.25)),
  )
  // The teeth are open at the top and start close to the line of the lip, so they seem to grow
  // from it.
  const mouth =
    stroke('M-34,-20 C0,-8 70,-6 118,-28', ink, 4.4) +
    path('M26,-12 l6,18 l9,-17Z M84,-16 l6,16 l9,-20Z M54,-11 l4,11 l6,-11Z', '#fffaf0', edge(ink, 2.2))
  // Nostrils and whiskers near the tip of the muzzle. The whiskers reach x 200, far beyond the
  // head, which makes them the first thing to check when the picture's width matters.
  const snout =
    ellipse(84, -62, 5, 7, ink) +
    ellipse(108, -58, 4, 6, ink) +
    rope('M96,-46 C150,-60 160,-10 200,-30 M70,-44 C60,0 100,30 84,64', '#f0cf86', 5)
  // Kept apart from the head and drawn as front hair, so that they lie with the brow jewel above
  // the face.
  const brows = cel(
    'M-52,-104 C-40,-124 -10,-122 0,-104 C-16,-110 -34,-108 -52,-104Z M26,-104 C38,-124 68,-122 78,-106 C62,-110 44,-110 26,-104Z',
    mane,
    '',
    3,
  )
  // The body's coil ends at (6,-96) and the head is joined at (10,-92), so the skull covers the
  // end of the neck. The rear talon is darker and slightly smaller than the front one.
  return [
    part('back', 'torso', 0, 0, tail),
    part('armBack', 'torso', -34, -66, at(0, 0, talon(shade(c, 0.1)), 0.95)),
    part('torso', 'root', 0, 0, coil('M60,78 C-40,96 -70,50 -20,10 C20,-20 10,-60 6,-96', c, belly, 74) + cloud),
    part('armFront', 'torso', 40, -60, talon(c)),
    part('hairBack', 'head', 0, 0, hair),
    part('head', 'torso', 10, -92, antlers + ear + skull + gaze(12, -84, 0.96, '#e0962f', 36) + mouth + snout),
    part('hairFront', 'head', 0, 0, brows + cel('M14,-148 L2,-126 L14,-104 L26,-126Z', gold.base, '', 3)),
  ]
}

/**
 * Built the most like a hero: arms with forearms, legs, hair and a weapon in the hand.
 */
export function demon(): Part[] {
  // Steel, bone and gold recur from piece to piece, and ember is kept for the second face and the
  // gem in the crown, so that they answer each other.
  const c = '#5a3f6a',
    steel = '#3a3046',
    ember = '#f0703a',
    bone = '#f4e6c8',
    hair = '#d2452f'
  // Limb, shoulder plate and spikes belong to one part, so the armour rises with the arm. The
  // spikes are last and stand on the plate's upper edge.
  const arm =
    cel('M-26,-10 C-24,-34 20,-36 28,-8 C32,14 26,34 24,48 H-18 C-26,30 -30,10 -26,-10Z', c, crease('M-10,10 q12,8 24,0', c)) +
    cel('M-40,4 C-46,-34 -10,-56 16,-48 C46,-40 52,-8 44,12 Q4,26 -40,4Z', steel, stroke('M-42,0 Q4,22 48,8', gold.base, 6)) +
    cel('M-14,-44 L-20,-80 L6,-50Z M14,-46 L34,-76 L34,-36Z', bone, '', 3)
  // The three fingers start at y 40, at the lower edge of the gauntlet, and are painted after it.
  const claw =
    cel('M-22,-8 C-20,-20 20,-20 24,-6 L26,34 H-20Z', c) +
    cel('M-26,6 H30 L28,38 Q2,46 -24,38Z', steel, stroke('M-26,14 H32 M-24,32 H30', gold.base, 4)) +
    each([-16, 2, 20], x => cel(`M${x - 8},40 C${x - 12},56 ${x - 6},68 ${x + 2},74 C${x + 6},62 ${x + 10},54 ${x + 9},40Z`, bone, '', 2.8))
  // One drawing for both legs. The top, 20 above the joint, stays under the skirt, which reaches
  // down to about y 80.
  const boot = cel('M-24,-20 H26 L24,50 Q46,56 44,78 Q44,84 36,84 H-22 Q-30,84 -28,74Z', steel, stroke('M-28,46 Q0,56 28,46', gold.base, 6))
  // A torn edge of points alternating between about y 60 and 80. The gold line repeats them 5
  // units higher, so both lists of points must be changed together.
  const skirt = cel(
    'M-50,-10 C-70,20 -84,46 -92,70 L-66,60 L-48,80 L-26,58 L-4,80 L20,58 L44,80 L64,60 L92,68 C84,44 70,18 54,-10Z',
    '#7a2f3f',
    stroke('M-96,66 L-66,55 L-48,75 L-26,53 L-4,75 L20,53 L44,75 L64,55 L96,64', gold.base, 5),
  )
  // Painted over the top of the skirt, which starts at y -10 while the plate comes down to about
  // 17.
  const plate = cel(
    'M-60,-104 C-82,-70 -66,-10 -50,8 Q4,26 56,8 C72,-10 88,-70 66,-104 Q4,-122 -60,-104Z',
    steel,
    path('M-60,-104 C-82,-70 -66,-10 -50,8 L-30,12 C-50,-30 -50,-80 -36,-108Z', alpha('#ffffff', 0.18)),
  )
  // Drawn in the torso's coordinates, so it moves with the body and not with the head. The teeth
  // come after the dark mouth, from above and from below.
  const maw = // a second face on the breastplate
    path('M-38,-66 L-8,-52 L-12,-42 L-34,-48Z M16,-52 L46,-66 L42,-48 L20,-42Z', ember, edge(ink, 3)) +
    path('M-36,-26 Q4,-36 44,-26 Q40,4 4,6 Q-32,4 -36,-26Z', '#2a1420', edge(gold.base, 4)) +
    path('M-30,-28 l7,14 l8,-16Z M-8,-31 l8,14 l8,-14Z M16,-30 l8,14 l8,-12Z M-20,3 l7,-12 l7,13Z M6,6 l7,-13 l8,11Z', bone)
  // Symmetrical spikes on both sides of the face, unlike the dragon's mane, because this head
  // looks straight ahead.
  const mane = cel(
    'M-60,-110 L-100,-120 L-90,-84 L-122,-64 L-92,-44 L-108,-6 L-70,-10 L-50,20 H60 L76,-10 L116,-6 L100,-44 L130,-64 L98,-84 L108,-120 L70,-110Z',
    hair,
    crease('M-90,-84 l24,8 M-92,-44 l26,0 M98,-84 l-24,8 M100,-44 l-26,0', hair, 4),
  )
  // The chin ends in points rather than in a curve, and darker patches at both cheeks narrow the
  // face.
  const skull = cel(
    'M-66,-76 C-70,-130 -30,-146 4,-146 C40,-146 80,-130 74,-76 C74,-40 60,-16 40,-4 L24,12 L4,4 L-16,12 L-32,-4 C-52,-16 -66,-40 -66,-76Z',
    '#8a6aa8',
    path('M-70,-70 L-40,-34 L-44,20 H-80Z M78,-70 L50,-34 L54,20 H90Z', alpha('#3a1f4a', 0.4)),
  )
  // The slanting brows are painted last, over the upper edge of the eyes; that makes the stare
  // angry.
  const look =
    gaze(4, -70, 1, '#ffd04a', 34) +
    path('M4,-126 q-10,16 0,30 q10,-14 0,-30Z', '#ffd04a', edge(ink, 3)) +
    stroke('M-52,-94 L-14,-82 M22,-82 L60,-94', shade(hair, 0.4), 9)
  // Two fangs from above and two smaller teeth from below, on a dark shape they must not outgrow.
  const mouth =
    path('M-26,-32 Q4,-24 36,-33 Q32,-4 4,-4 Q-22,-4 -26,-32Z', '#3a1420', edge(ink, 3)) +
    path('M-20,-31 l5,16 l7,-14Z M20,-30 l5,15 l7,-17Z M-8,-5 l4,-9 l5,9Z M8,-5 l4,-9 l5,9Z', '#fffaf0')
  // The left horn only. Mirrored and moved 8 to the right it gives the other, so the pair lies
  // evenly about x = 4, the middle of skull and crown: the root at -62 becomes 70.
  const horn = cel(
    'M-62,-104 C-110,-120 -134,-170 -108,-226 C-104,-186 -76,-166 -34,-146Z',
    '#f0dfba',
    crease('M-96,-140 l20,-16 M-108,-168 l22,-8 M-108,-194 l16,0', '#f0dfba'),
  )
  // The highest point, at y -186, is in the middle at x = 4, and the gem is set below it.
  const crown = cel(
    'M-64,-108 Q4,-160 72,-108 L60,-132 L52,-168 L28,-146 L4,-186 L-20,-146 L-44,-168 L-52,-132Z',
    gold.base,
    stroke('M-58,-116 Q4,-160 66,-116', gold.light, 4),
  )
  // The weapon hangs from foreFront, though it is listed before that part, so the list is not in
  // order of parent and child. Its presence also makes beast pose this figure as armed: ownPose
  // then adds the hero's stance back, and with a swing of 1 the turn comes out as given, for
  // example 5 + (20 - 5) * 1 = 20. The crown follows the horns to cover their roots.
  return [
    part('back', 'torso', 0, -50, at(0, 0, backs.bat('#5e3a72'), 1.35)),
    part('armBack', 'torso', -70, -76, arm),
    part('foreBack', 'armBack', 2, 44, claw),
    part('legBack', 'root', -30, 20, boot),
    part('legFront', 'root', 34, 20, boot),
    part('torso', 'root', 0, 0, skirt + plate + maw),
    part('weapon', 'foreFront', 4, 50, at(0, 0, weapons.glaive('#7a2f3f'), 1.35)),
    part('armFront', 'torso', 78, -74, arm),
    part('foreFront', 'armFront', 2, 44, claw),
    part('hairBack', 'head', 0, 0, mane),
    part('head', 'torso', 4, -96, skull + look + mouth),
    part('hairFront', 'head', 0, 0, horn + at(8, 0, flip(horn)) + crown + gem(4, -150, 10, ember)),
  ]
}
