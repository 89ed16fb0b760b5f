/** What hangs on the back or floats behind it: capes, wings, tails, halos, loads. The origin is between the shoulders. */
import { at, each, edge, ellipse, flip, path, radial, stroke } from '../svg'
import { alpha, gold, lacquer, mix, shade, tint, wood } from '../palette'
import { cel } from '../paint'
import { line, pearls } from './body'

/**
 * The keys are plain strings, and a name that is not listed gives undefined at run time. Ask for
 * none when the back is to stay bare.
 */
export const backs: Record<string, (colour: string) => string> = {
  // The three folds end on corners of the hem, at -84,160, -40,166 and 20,164, so they must follow
  // when the hem changes. The clothes icon draws this very cape as well, at a smaller scale.
  cape: c =>
    cel(
      'M-30,-6 C-70,30 -104,96 -118,150 Q-96,146 -84,160 Q-60,150 -40,166 Q-10,156 20,164 Q50,152 74,158 C66,96 50,30 34,-6Z',
      c,
      pearls('M-114,138 Q-60,142 -20,150 Q40,140 80,146', gold.base) +
        line('M-40,20 Q-76,90 -84,160 M-20,20 Q-40,100 -40,166 M16,20 Q24,100 20,164', c),
    ),
  // Builds the left wing from four feathers and mirrors it for the right one.
  wings: c => {
    // Each row is a feather's tip and its breadth. The first, -150,-96 with 30, bends its upper
    // edge towards -75,-126 and its lower one towards -90,-63. Reversing the list paints the
    // lowest feather first, so each higher one overlaps the one beneath.
    const wing = [
      [-150, -96, 30],
      [-168, -50, 28],
      [-160, -4, 26],
      [-132, 34, 22],
    ]
      .map(([x, y, w]) =>
        cel(
          `M-14,4 Q${x * 0.5},${y - w} ${x},${y} Q${x * 0.6},${y + w * 1.1} -10,20Z`,
          mix(c, '#ffffff', 0.2),
          line(`M-20,10 Q${x * 0.5},${y * 0.8} ${x * 0.9},${y}`, c),
        ),
      )
      .reverse()
      .join('')
    // The middle piece comes last and covers the roots of both wings.
    return wing + flip(wing) + cel('M-26,-10 Q0,-26 26,-10 Q30,20 0,30 Q-30,20 -26,-10Z', c)
  },
  // One tail is drawn three times around the same root. Both numbers of a row go into the angle
  // alone: -60 and 30 give -30 - 10 + 3.3, about -37 degrees, and the last row gives about -12.
  tails: c =>
    each(
      [
        [-60, 30],
        [-30, 6],
        [0, -16],
      ],
      ([turn, y]) =>
        at(
          -8,
          70,
          cel(
            'M-8,0 C-70,0 -118,-30 -112,-92 C-108,-122 -84,-134 -72,-128 C-90,-100 -66,-50 4,-26Z',
            c,
            path('M-130,-150 H-60 Q-78,-112 -84,-84 Q-94,-96 -98,-84 Q-106,-94 -116,-88Z', '#fff4e0') +
              line('M-80,-70 Q-60,-30 -10,-14', c),
          ),
          1,
          turn / 2 - 10 + y / 9,
        ),
    ),
  ribbon: c => {
    // a scarf that floats in an arch behind the head, its ends trailing
    const end = cel(
      'M-74,10 C-128,24 -124,70 -158,104 C-132,108 -112,98 -104,80 C-96,54 -76,44 -50,36Z',
      c,
      line('M-66,24 C-112,40 -110,76 -138,100', c),
    )
    // The right end is the mirrored left one, moved and turned by 8 degrees so that the pair does
    // not look stamped. The arch follows and covers the upper parts of both ends.
    return (
      end +
      `<g transform="translate(6 10) rotate(8)">${flip(end)}</g>` +
      cel(
        'M-50,40 C-156,0 -140,-214 -8,-232 C126,-246 162,-20 62,40 L50,24 C122,-26 96,-206 -4,-204 C-100,-200 -118,-24 -40,22Z',
        tint(c, 0.2),
        line('M-50,28 C-134,-10 -118,-206 -6,-218 C108,-226 136,-24 58,30', c),
      )
    )
  },
  // Glow, ring and ornaments share the centre 4,-92. The ring's radius of 114 is 0.8 of the disc's
  // 142, close to the stop at 0.78 where the glow is strongest. The 5 added to each angle makes
  // the six ornaments symmetrical, from -75 to 75.
  halo: c =>
    ellipse(
      4,
      -92,
      142,
      142,
      radial([
        [alpha(tint(c, 0.7), 0.0), 0.5],
        [alpha(tint(c, 0.6), 0.6), 0.78],
        [alpha(c, 0), 1],
      ]),
    ) +
    stroke('M4,-206 a114,114 0 1 0 .1,0Z', shade(c, 0.4), 9) +
    stroke('M4,-206 a114,114 0 1 0 .1,0Z', tint(c, 0.35), 5) +
    each([-80, -50, -20, 10, 40, 70], t => at(4, -92, cel('M0,-112 l9,-20 l-9,-18 l-9,18Z', tint(c, 0.2), '', 2.6), 1, t + 5)),
  // The poles turn around their common foot, and the gap between -36 and 36 keeps the middle free
  // for the head. The pennants are turned, not mirrored, so each is fixed to the same side of its
  // pole.
  flags: c =>
    each([-66, -36, 36, 66], t =>
      at(
        0,
        20,
        stroke('M0,0 V-226', wood.dark, 7) +
          stroke('M0,0 V-226', gold.base, 3) +
          cel('M2,-222 L70,-184 L2,-116Z', c, stroke('M8,-211 L53,-184 L8,-131', gold.base, 4) + ellipse(20, -176, 9, 9, gold.base), 3),
        1,
        t,
      ),
    ),
  // Seven swords stand 26 degrees apart with their points outwards. The hilts end 70 from the
  // pivot, which leaves the centre open. The colour paints guard and grip and only tinges one half
  // of the blade.
  swords: c =>
    each([-78, -52, -26, 0, 26, 52, 78], t =>
      at(
        2,
        -50,
        cel('M-8,-96 L-7,-176 L0,-194 L7,-176 L8,-96Z', '#dbe8ee', path('M0,-200 V-90 H10 V-200Z', alpha(shade(c, 0.2), 0.6)), 2.8) +
          cel('M-16,-98 Q0,-88 16,-98 L12,-88 Q0,-80 -12,-88Z M-4,-88 h8 v18 h-8Z', c, '', 2.4),
        1,
        t,
      ),
    ),
  // A six-sided plate sits in the middle, and a line runs outwards from each of its corners, which
  // suggests the plates around it. Moving a corner means moving the start of its line too.
  shell: c =>
    cel(
      'M0,-74 C-74,-74 -104,-20 -100,40 C-96,92 -50,116 0,116 C50,116 96,92 100,40 C104,-20 74,-74 0,-74Z',
      shade(c, 0.2),
      stroke('M0,-96 a104,108 0 1 0 .1,0Z', tint(c, 0.25), 16) +
        stroke(
          'M-34,-20 L34,-20 L52,24 L30,66 H-30 L-52,24Z M-34,-20 L-58,-60 M34,-20 L58,-60 M52,24 H110 M-52,24 H-110 M30,66 L52,106 M-30,66 L-52,106',
          shade(c, 0.55),
          6,
        ),
    ),
  // Nine feathers are laid from left to right at steps of 21 degrees, each lapping over the one
  // before. The three ovals of the eye are painted from the largest to the smallest.
  plumage: c =>
    each([-84, -63, -42, -21, 0, 21, 42, 63, 84], t =>
      at(
        0,
        30,
        cel(
          'M-5,0 C-16,-110 -34,-150 -26,-186 C-18,-212 18,-212 26,-186 C34,-150 16,-110 5,0Z',
          c,
          stroke('M0,0 V-150', shade(c, 0.45), 3) +
            ellipse(0, -178, 17, 20, gold.base) +
            ellipse(0, -176, 11, 13, '#2f7fa8') +
            ellipse(0, -173, 5, 6, '#20324e'),
          3,
        ),
        1,
        t,
      ),
    ),
  // The ring starts at y -196 with radius 112, so its centre is 2,-84, the pivot of the drums.
  // They sit 112 from it and therefore exactly on the ring. Angles from -120 to 120 leave the
  // bottom open.
  drums: c =>
    stroke('M2,-196 a112,112 0 1 0 .1,0Z', gold.dark, 12) +
    stroke('M2,-196 a112,112 0 1 0 .1,0Z', gold.base, 6) +
    each([-120, -80, -40, 0, 40, 80, 120], t =>
      at(
        2,
        -84,
        ellipse(0, -112, 27, 27, c, edge(shade(c, 0.7), 3.4)) +
          ellipse(0, -112, 18, 18, '#fff0d2', edge(gold.deep, 3)) +
          stroke('M-7,-112 a7,7 0 1 1 7,7 M7,-112 a7,7 0 1 1 -7,-7', lacquer.base, 3.4),
        1,
        t,
      ),
    ),
  // Draws the left pair of wings; the lower one comes second and overlaps the upper. Veins,
  // eyespots and borders are all shades of the one colour.
  moth: c => {
    const wing =
      cel(
        'M0,0 C-30,-70 -96,-136 -150,-120 C-176,-100 -150,-20 -110,0 C-70,18 -30,14 0,8Z',
        c,
        stroke('M-6,2 L-130,-100 M-6,2 L-140,-50 M-6,4 L-110,-6', shade(c, 0.4), 3) +
          ellipse(-112, -72, 20, 22, tint(c, 0.6)) +
          ellipse(-112, -72, 10, 12, shade(c, 0.5)) +
          stroke('M-152,-124 C-184,-100 -150,-14 -108,4', tint(c, 0.55), 9),
      ) + cel('M0,4 C-60,6 -110,30 -112,72 C-100,104 -50,88 0,20Z', tint(c, 0.2), ellipse(-78, 56, 14, 15, shade(c, 0.35)))
    return wing + flip(wing)
  },
  // The ribs spread from -112,-118 to the points of the lower edge at -116,16, -84,4 and -50,0.
  // They repeat corners of the outline and have to move with them.
  bat: c => {
    const wing = cel(
      'M0,0 C-20,-60 -70,-110 -132,-124 L-126,-142 L-112,-118 C-150,-80 -166,-20 -160,40 Q-140,6 -116,16 Q-112,-14 -84,4 Q-76,-22 -50,0 Q-30,-8 0,24Z',
      c,
      stroke('M-112,-118 Q-130,-50 -116,16 M-112,-118 Q-92,-60 -84,4 M-112,-118 Q-60,-70 -50,0', shade(c, 0.55), 4),
    )
    return wing + flip(wing)
  },
  // The const assertion keeps each row a triple of two numbers and a colour, so no casts are
  // needed. The stems begin at y -40, inside the basket, which is drawn after them and hides their
  // feet.
  basket: c =>
    // beside the shoulder, so that the head does not hide it
    at(
      -58,
      6,
      each(
        [
          [-40, -96, '#e58a7a'],
          [-12, -118, '#f2d071'],
          [18, -104, '#fff3dc'],
          [-26, -72, '#9fca7f'],
        ] as const,
        ([x, y, colour]) =>
          stroke(`M${x * 0.5},-40 Q${x},${y * 0.7} ${x},${y}`, '#4a7a3a', 6) +
          ellipse(x, y, 15, 13, colour, edge('#3b5a2f', 2.8)) +
          ellipse(x, y, 5, 5, gold.base),
      ) +
        cel(
          'M-56,-46 Q0,-34 56,-46 L44,62 Q0,74 -44,62Z',
          c,
          stroke('M-60,-18 H60 M-60,10 H60 M-60,38 H60 M-30,-46 V72 M0,-42 V74 M30,-46 V72', shade(c, 0.45), 4),
        ) +
        stroke('M-57,-44 Q0,-32 57,-44', shade(c, 0.7), 12) +
        stroke('M-57,-44 Q0,-32 57,-44', tint(c, 0.2), 6),
      1,
      -8,
    ),
  // Four copies of one log are stacked, later ones in front, and the ropes go over all of them.
  // The bundle is tilted as a whole, so the ropes keep their place on the logs.
  logs: c =>
    at(
      -40,
      4,
      each(
        [
          [-8, 0],
          [20, -6],
          [-22, 26],
          [8, 24],
        ],
        ([x, y]) =>
          at(
            x,
            y,
            cel('M-15,-92 H15 V84 H-15Z', c, stroke('M-6,-80 V70 M6,-60 V80', shade(c, 0.4), 3)) +
              ellipse(0, -92, 15, 9, tint(c, 0.55), edge(shade(c, 0.7), 3.2)) +
              ellipse(0, -92, 6, 3.5, shade(c, 0.1)),
          ),
      ) +
        stroke('M-44,-30 Q0,-16 42,-36 M-44,50 Q0,64 42,44', wood.dark, 11) +
        stroke('M-44,-30 Q0,-16 42,-36 M-44,50 Q0,64 42,44', '#d9b98a', 6),
      1,
      -24,
    ),
  // Even places get the tall flame, up to -200, and odd ones the short, up to -176. With nine
  // flames the two ends and the middle are tall, and the crown is symmetrical.
  flames: c =>
    each([-104, -78, -52, -26, 0, 26, 52, 78, 104], (t, i) =>
      at(
        2,
        -70,
        cel(
          `M-26,-96 C-34,-130 -8,-140 -6,${i % 2 ? -176 : -200} C10,-160 34,-140 24,-96 Q0,-84 -26,-96Z`,
          c,
          path(`M-12,-94 C-14,-120 0,-124 0,-146 C8,-124 16,-116 12,-94Z`, '#ffe08a'),
        ),
        1,
        t,
      ),
    ),
  // The upright petal stands last in the list so that it lies on top. Petals grow paler with their
  // angle: 100 / 240 gives a tint of about 0.42, 25 gives 0.1, and the middle one keeps the plain
  // colour.
  lotus: c =>
    each([-100, -75, -50, -25, 25, 50, 75, 100, 0], t =>
      at(
        0,
        -10,
        cel(
          'M-22,-60 C-44,-120 -20,-170 0,-192 C20,-170 44,-120 22,-60Z',
          tint(c, Math.abs(t) / 240),
          stroke('M0,-176 V-80', alpha(shade(c, 0.3), 0.5), 3),
        ),
        1,
        t,
      ),
    ),
  // The dark tip is a patch with a jagged edge, drawn larger than the tail on its outer side so
  // that it covers the end completely.
  brushTail: c =>
    cel(
      'M0,60 C-60,90 -120,70 -128,10 C-132,-20 -112,-44 -92,-46 C-104,-20 -84,10 -56,14 C-30,16 -10,24 6,44Z',
      c,
      path('M-140,-60 H-76 L-84,-28 L-98,-34 L-104,-20 L-140,-10Z', shade(c, 0.45)),
    ),
  // An empty drawing, so a caller can join the result to others without testing for a bare back.
  none: () => '',
}
