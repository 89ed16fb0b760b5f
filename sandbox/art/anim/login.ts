/** The group on the login and loading screens: three heroes, cranes and petals. The lower middle of the design is its origin. */
import { type Part, parts, shadow } from '../hero/hero'
import { motions } from '../hero/motion'
import { roster } from '../hero/roster'
import { tint } from '../palette'
import { cloud, craneParts, petal } from '../scene'
import { at } from '../svg'
import { enlarged } from '../press/animation'
import { cycle, type Layer, piece, scene, stream, sway } from './moves'

/** A hero who breathes, with the feet at the point. */
function standing(name: string, x: number, y: number, size: number, ms: number): Layer {
  const own = (part: string) => `${name}.${part}`
  const body = ({ name, parent, joint: [jx, jy], art }: Part) =>
    piece(own(name), jx * size, jy * size, art && at(0, 0, art, size), own(parent!))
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

/** Cranes that cross the sky together. */
function flock(): Layer {
  const cranes = [
    [0, 0, 0.9],
    [104, -44, 0.6],
    [-76, 66, 0.5],
  ]
  return {
    parts: [
      piece('flock', 0, -930),
      ...cranes.flatMap(([x, y, size], i) => [
        piece(`crane${i}`, x, y, '', 'flock'),
        ...Object.entries(craneParts).map(([name, art]) => piece(name + i, 0, 0, at(0, 0, art, size), `crane${i}`)),
      ]),
    ],
    tracks: [
      cycle('flock', 34000, 0.42, '0 x-520 y40 a0 | .08 x-437 y34 | .92 x437 y-34 | 1 x520 y-40 a0'),
      ...cranes.flatMap((_, i) => [
        sway(`crane${i}`, 2600 + i * 400, 'y-12'),
        sway(`nearWing${i}`, 1300 + i * 110, 'h-.5 r10'),
        sway(`farWing${i}`, 1300 + i * 110, 'h-.5 r-10'),
      ]),
    ],
  }
}

const drifting = (name: string, x: number, y: number, size: number, ms: number, by: string): Layer => ({
  parts: [piece(name, x, y, cloud(0, 0, size))],
  tracks: [sway(name, ms, by)],
})
const petals = [petal(), petal(tint('#f5a3a6', 0.45))]

export const login = () =>
  scene([
    flock(),
    stream('far', petals, 9, { ms: 15000, area: [-250, -1290, 700, 500], by: [-260, 620], turn: 500, size: [0.5, 0.8] }),
    standing('赤羽', -225, -356, 0.92, 1900),
    standing('狐十七', 231, -352, 0.92, 2100),
    standing('青岚', -1, -296, 1.22, 2300),
    drifting('left', -285, -254, 1.2, 11000, 'x26'),
    drifting('right', 293, -248, 1.1, 9000, 'x-22'),
    stream('near', petals, 8, { ms: 11000, area: [-160, -1290, 640, 700], by: [-330, 760], turn: -700, size: [0.9, 1.5], seed: 5 }),
  ])
