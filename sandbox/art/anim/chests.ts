/** Chests that stand on their origin: the one of the idle reward, and those that open once. */
import { shadow } from '../hero/hero'
import { gold } from '../palette'
import { chest } from '../pictures/baseUI'
import { rays } from '../scene'
import { at, edge, ellipse } from '../svg'
import type { Figure } from '../press/animation'
import { act, hold, piece, scene, spin, stream, sway } from './moves'
import { glow, sparks } from './pieces'

/** The same chest closed and open, before its light. */
const pieces = (grade: number, size: number) => [
  piece('light', 0, -58 * size),
  piece('rays', 0, 0, at(0, 0, rays(116), size), 'light'),
  piece('halo', 0, -50 * size, glow(104 * size, '#ffd27a')),
  piece('shadow', 0, 0, shadow(52 * size)),
  piece('chest', 0, 0),
  piece('closed', 0, -42 * size, at(0, 0, chest(grade), size), 'chest'),
  piece('open', 0, -42 * size, at(0, 0, chest(grade, true), size), 'chest'),
]

/** The chest of the idle reward by how full it is: closed, restless, open, overflowing. */
export function idleChest(): Figure {
  // The seven sparks hang from the empty piece 'sparks', so that a motion sets the alpha of the
  // whole group with one hold instead of one for each spark.
  const rising = stream('spark', sparks(), 7, { ms: 2400, area: [-70, -90, 140, 40], by: [0, -110], size: [0.6, 1.3], parent: 'sparks' })
  const shine = [spin('rays', 16000), ...rising.tracks!]
  // Both move 'chest', the parent of the closed and the open drawing, so a motion takes one or the
  // other. The hop is over at .34, about 750 of its 2200 ms, and the chest rests until the next
  // round.
  const hop = act('chest', 2200, '0 | .06 h.9 w1.05 | .14 y-16 r-4 h1.04 | .22 r3 | .28 r-2 | .34 | 1'),
    breathe = sway('chest', 2400, 'h.97 w1.01')
  // The four motions share the same parts, and both drawings of the chest are among them: each
  // motion has to hold one of the two at a0, or they would show together. A piece without a track
  // keeps its rest, as the halo does in baoxiang2.
  return {
    parts: [...pieces(2, 1.6), piece('sparks', 0, 0), ...rising.parts],
    motions: {
      baoxiang0: [hold('light', 'a0'), hold('halo', 'a0'), hold('open', 'a0'), hold('sparks', 'a0'), breathe],
      baoxiang1: [hold('light', 'a0'), hold('halo', 'a.5'), hold('open', 'a0'), hold('sparks', 'a.6'), hop, ...shine],
      baoxiang2: [hold('light', 'a.3'), hold('closed', 'a0'), breathe, ...shine],
      baoxiang3: [hold('light', 'w1.2 h1.2'), hold('closed', 'a0'), hop, ...shine],
    },
  }
}

const coin = ellipse(0, 0, 13, 13, gold.base, edge(gold.dark, 3)) + ellipse(0, 0, 7, 7, 'none', edge(gold.dark, 2))
/** A chest that drops, shakes and opens, with coins that fly out; open it stays. */
export function openingChest(grade: number, size: number, coins: number): Figure {
  // `way` spreads the coins evenly from -0.5 to 0.5, so there must be at least two. Four coins get
  // -0.5, -0.17, 0.17 and 0.5. `high` runs 0, 1, 2 and again, so that neighbours rise to different
  // heights.
  const ms = 1500,
    flying = Array.from({ length: coins }, (_, i) => ({ name: `coin${i}`, way: i / (coins - 1) - 0.5, high: i % 3 }))
  // The tracks share one length, so that equal shares fall together: at .44 the closed chest is
  // gone, the open one is there and the coins start. With size 1.2 the first coin is 90 to the
  // left and 108 up at .6, and comes down 156 to the left at .84.
  return scene([
    {
      parts: [...pieces(grade, size), ...flying.map(({ name }) => piece(name, 0, -56 * size, coin))],
      tracks: [
        act('chest', ms, '0 y-160 a0 | .12 h.86 w1.08 | .18 | .24 r-5 | .3 r5 | .36 r-4 | .42 h.92 | .48 h1.06 | .56 | 1'),
        act('shadow', ms, '0 a0 | .12 | 1'),
        act('closed', ms, '0 | .43 | .44 a0 | 1 a0'),
        act('open', ms, '0 a0 | .43 a0 | .44 | 1'),
        act('light', ms, '0 a0 w.2 h.2 | .43 a0 w.2 h.2 | .58 w1.3 h1.3 r20 | .85 w1.2 h1.2 r50 | 1 a0 w1.1 h1.1 r60'),
        act('halo', ms, '0 a0 w.2 h.2 | .43 a0 w.2 h.2 | .58 w1.3 h1.3 | .85 w1.2 h1.2 | 1 a0'),
        ...flying.map(({ name, way, high }) =>
          act(
            name,
            ms,
            `0 a0 | .44 a0 | .45 | ${0.6 + high * 0.03} x${way * 150 * size} y${-(90 + high * 26) * size} r${way * 200} | ` +
              `.84 x${way * 260 * size} y${50 * size} r${way * 500} | .92 x${way * 264 * size} y${50 * size} r${way * 500} a0 | 1 a0`,
          ),
        ),
      ],
    },
  ])
}
