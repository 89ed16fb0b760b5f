/** Small drawings that many moving pictures are made of. */
import { glint } from '../paint'
import { alpha, gold, shade, tint } from '../palette'
import { craneParts } from '../scene'
import { at, edge, ellipse, path, radial, times } from '../svg'
import { act, cycle, hold, type Layer, piece, spin, sway } from './moves'

/**
 * From the middle outwards the alpha goes from strength to half of it to nothing, 0.9, 0.45 and 0
 * by default, so the glow has no visible rim.
 */
export const glow = (r: number, colour: string, strength = 0.9) =>
  ellipse(0, 0, r, r, radial([alpha(tint(colour, 0.7), strength), alpha(colour, strength * 0.5), alpha(colour, 0)]))
/**
 * A large and a small glint; `stream` deals them out in turn.
 */
export const sparks = (colour = gold.base) => [
  glint(0, 0, 1, '#fffbe6', shade(colour, 0.3)),
  glint(0, 0, 0.7, tint(colour, 0.6), shade(colour, 0.3)),
]

/** A disc of signs that lies on the ground and turns. */
export const disc = (colour: string, r: number): Layer => ({
  parts: [
    piece('ground', 0, 0, glow(r * 1.25, colour)),
    piece('disc', 0, 0),
    piece(
      'ring',
      0,
      0,
      ellipse(0, 0, r, r, 'none', edge(shade(colour, 0.45), r * 0.13)) +
        ellipse(0, 0, r, r, 'none', edge(tint(colour, 0.5), r * 0.07)) +
        times(8, i =>
          at(
            0,
            0,
            path(
              `M0,${-r * 0.9} l${r * 0.12},${r * 0.16} l${-r * 0.12},${r * 0.16} l${-r * 0.12},${-r * 0.16}Z`,
              tint(colour, 0.65),
              edge(shade(colour, 0.45), r * 0.03),
            ),
            1,
            i * 45,
          ),
        ) +
        times(2, i =>
          at(0, 0, path(`M0,${-r * 0.54} L${r * 0.47},${r * 0.27} H${-r * 0.47}Z`, 'none', edge(tint(colour, 0.6), r * 0.035)), 1, i * 60),
        ),
      'disc',
    ),
  ],
  tracks: [hold('ground', 'h.36'), hold('disc', 'h.32'), spin('ring', 18000)],
})

/** A burst of light, once: a ring that widens and splinters that fly. `flat` presses it together for wide places. */
export function bang(colour: string, r: number, flat = 1): Layer {
  // Sixteen steps of 22.5 degrees fill the circle, and an extra 0, 6 or 12 degrees breaks the
  // evenness. Splinter 5 points to 112.5 + 12 = 124.5 degrees and flies 0.87 of r, which is 174
  // when r is 200.
  const ms = 620,
    splinters = Array.from({ length: 16 }, (_, i) => ({
      name: `splinter${i}`,
      turn: i * 22.5 + (i % 3) * 6,
      far: r * (0.75 + (i % 4) * 0.12),
    }))
  // The ring is pressed by `flat` in its drawing, the halo in its keys; doing both to one piece
  // would press it twice. Everything ends at a0, so nothing is left standing. The names 'halo' and
  // 'ring' are fixed, and `disc` has a 'ring' too, so the two cannot share a scene.
  return {
    parts: [
      piece('halo', 0, 0, glow(r * 0.7, colour)),
      piece('ring', 0, 0, ellipse(0, 0, r * 0.8, r * 0.8 * flat, 'none', edge(tint(colour, 0.7), r * 0.05))),
      ...splinters.map(({ name }) => piece(name, 0, 0, path('M-22,0 L0,-4 L26,0 L0,4Z', '#fffbe6', edge(shade(colour, 0.2), 1.5)))),
    ],
    tracks: [
      act('halo', ms, `0 w.2 h${0.2 * flat} | .3 w1 h${flat} | 1 w1.2 h${1.2 * flat} a0`),
      act('ring', ms, '0 w.15 h.15 a0 | .15 w.4 h.4 | 1 w1.25 h1.25 a0'),
      ...splinters.map(({ name, turn, far }) => {
        // Only the height of the way is pressed by `flat`; the splinter keeps its angle.
        const a = (turn * Math.PI) / 180,
          by = (share: number) => `x${Math.cos(a) * far * share} y${Math.sin(a) * far * share * flat} r${turn}`
        return act(name, ms, `0 ${by(0.2)} a0 | .12 ${by(0.35)} w1.4 | 1 ${by(1)} w.3 h.3 a0`)
      }),
    ],
  }
}

/** Three cranes that cross the sky together, 520 to each side of the middle, in `ms`; `from` is the share of their way at which they begin. */
export function flock(name: string, y: number, ms = 34000, from = 0.42): Layer {
  // Each crane's place in the group, x and y, and its size.
  const cranes = [
    [0, 0, 0.9],
    [104, -44, 0.6],
    [-76, 66, 0.5],
  ]
  // Three levels add up: the flock crosses, each crane bobs, and its wings beat. The wing tracks
  // need the parts nearWing and farWing in `craneParts`, with names built in the same order. At
  // h-.5 a wing passes through flat and turns over. With `from` 0.42 the flock begins at x -437 +
  // 874 * 0.34 / 0.84, about -83, so it is in sight at once; it fades at both ends, which hides
  // the leap back.
  return {
    parts: [
      piece(name, 0, y),
      ...cranes.flatMap(([x, y, size], i) => [
        piece(`${name}${i}`, x, y, '', name),
        ...Object.entries(craneParts).map(([part, art]) => piece(name + part + i, 0, 0, at(0, 0, art, size), `${name}${i}`)),
      ]),
    ],
    tracks: [
      cycle(name, ms, from, '0 x-520 y40 a0 | .08 x-437 y34 | .92 x437 y-34 | 1 x520 y-40 a0'),
      ...cranes.flatMap((_, i) => [
        sway(`${name}${i}`, 2600 + i * 400, 'y-12'),
        sway(`${name}nearWing${i}`, 1300 + i * 110, 'h-.5 r10'),
        sway(`${name}farWing${i}`, 1300 + i * 110, 'h-.5 r-10'),
      ]),
    ],
  }
}
