/** The group on the login and loading screens: three heroes, cranes and petals. The lower middle of the design is its origin. */
import { type Part, parts, shadow } from '../hero/hero'
import { motions } from '../hero/motion'
import { roster } from '../hero/roster'
import { tint } from '../palette'
import { cloud, petal } from '../scene'
import { at } from '../svg'
import { enlarged } from '../press/animation'
import { type Layer, piece, scene, stream, sway } from './moves'
import { flock } from './pieces'

/** A hero who breathes, with the feet at the point. */
function standing(name: string, x: number, y: number, size: number, ms: number): Layer {
  // The three heroes share one scene and have parts of the same names, while tracks find parts by
  // name. The prefix keeps them apart, as in "赤羽.root".
  const own = (part: string) => `${name}.${part}`
  // The inner `name` is that of the part, but `own` still puts the hero's before it. Joints and
  // drawings grow by the same size, or the limbs would come apart.
  const body = ({ name, parent, joint: [jx, jy], art }: Part) =>
    piece(own(name), jx * size, jy * size, art && at(0, 0, art, size), own(parent!))
  // The root lies 104 units of the hero's size above the feet, about 127 at size 1.22. The poses
  // are enlarged likewise, and their parts renamed to match the pieces above.
  return {
    parts: [
      piece(own('shadow'), x, y, shadow(74 * size)),
      piece(own('root'), x, y - 104 * size),
      ...parts(roster.find(hero => hero.name === name)!).map(body),
    ],
    tracks: [
      {
        ms,
        keys: enlarged(motions.idle, size).keys.map(([share, pose]) => [
          share,
          Object.fromEntries(Object.entries(pose).map(([part, move]) => [own(part), move])),
        ]),
      },
    ],
  }
}

const drifting = (name: string, x: number, y: number, size: number, ms: number, by: string): Layer => ({
  parts: [piece(name, x, y, cloud(0, 0, size))],
  tracks: [sway(name, ms, by)],
})
const petals = [petal(), petal(tint('#f5a3a6', 0.45))]

/**
 * The three lengths of breath differ, so the heroes do not move as one. The near petals have a
 * seed of their own, or they would repeat the pattern of the far ones.
 */
export const login = () =>
  scene([
    flock('flock', -930),
    stream('far', petals, 9, { ms: 15000, area: [-250, -1290, 700, 500], by: [-260, 620], turn: 500, size: [0.5, 0.8] }),
    standing('赤羽', -225, -356, 0.92, 1900),
    standing('狐十七', 231, -352, 0.92, 2100),
    standing('青岚', -1, -296, 1.22, 2300),
    drifting('left', -285, -254, 1.2, 11000, 'x26'),
    drifting('right', 293, -248, 1.1, 9000, 'x-22'),
    stream('near', petals, 8, { ms: 11000, area: [-160, -1290, 640, 700], by: [-330, 760], turn: -700, size: [0.9, 1.5], seed: 5 }),
  ])
