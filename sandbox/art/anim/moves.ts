/** Pieces and the ways in which they move, for figures that are put together like a stage set. */
import type { TrackInfo } from '../../../src/protocol/assets'
import type { Part } from '../hero/hero'
import { move } from '../hero/motion'
import { random } from '../../random'
import type { Figure } from '../press/animation'

/** Some pieces with what they do. */
export interface Layer {
  parts: Part[]
  tracks?: TrackInfo[]
}
/** Everything moves at once, in one motion. */
export const scene = (layers: Layer[], scale?: number): Figure => ({
  parts: layers.flatMap(layer => layer.parts),
  motions: { play: layers.flatMap(layer => layer.tracks ?? []) },
  scale,
})

export const piece = (name: string, x: number, y: number, art = '', parent?: string): Part => ({ name, parent, joint: [x, y], art })

/** "0 a0 | .3 x30 r15 | 1": at the beginning clear, at 0.3 of the time shifted and turned, at the end at rest. */
const read = (keys: string) =>
  keys.split(' | ').map(key => {
    const [share, ...moves] = key.split(' ')
    return [Number(share), moves.length ? move(moves.join(' ')) : {}] as const
  })

export const act = (part: string, ms: number, keys: string, even = false): TrackInfo => ({
  ms,
  even,
  keys: read(keys).map(([share, move]) => [share, { [part]: move }]),
})
/** To and fro. */
export const sway = (part: string, ms: number, by: string) => act(part, ms, `0 | .5 ${by} | 1`)
export const spin = (part: string, ms: number, degrees = 360) => act(part, ms, `0 r0 | 1 r${degrees}`, true)
/** Stays so as long as the motion lasts. */
export const hold = (part: string, as: string) => act(part, 1000, `0 ${as} | 1 ${as}`)

const rest = { turn: 0, x: 0, y: 0, sx: 1, sy: 1, alpha: 1 }
/** An endless round that a piece enters at share `from`, so that many of a kind are never in step. */
export function cycle(part: string, ms: number, from: number, keys: string): TrackInfo {
  const round = read(keys).map(([share, move]) => [share, { ...rest, ...move }] as const),
    next = round.findIndex(([share]) => share > from)
  const [[start, a], [end, b]] = [round[next - 1], round[next]],
    way = (from - start) / (end - start)
  const first = Object.fromEntries(Object.entries(a).map(([key, value]) => [key, value + (b[key as keyof typeof rest] - value) * way]))
  const turned = [
    ...round.slice(next).map(([share, move]) => [share - from, move] as const),
    ...round.slice(0, next).map(([share, move]) => [share - from + 1, move] as const),
  ]
  return { ms, even: true, keys: [[0, first] as const, ...turned, [1, first] as const].map(([share, move]) => [share, { [part]: move }]) }
}

export interface Stream {
  /** How long one of them lives. */
  ms: number
  /** Where they appear: left, top, width, height. */
  area: [number, number, number, number]
  by: [x: number, y: number]
  turn?: number
  size?: [least: number, most: number]
  parent?: string
  seed?: number
}
/** Many small things that come, drift and go without end: petals, sparks, bubbles. */
export function stream(
  name: string,
  arts: string[],
  count: number,
  { ms, area, by, turn = 0, size = [1, 1], parent, seed = 1 }: Stream,
): Layer {
  const next = random(seed),
    parts: Part[] = [],
    tracks: TrackInfo[] = []
  for (let i = 0; i < count; i++) {
    const [x, y] = [area[0] + next() * area[2], area[1] + next() * area[3]],
      k = size[0] + next() * (size[1] - size[0])
    const at = (share: number) => `${share} x${by[0] * share} y${by[1] * share} r${turn * share} w${k} h${k}`
    parts.push(piece(name + i, Math.round(x), Math.round(y), arts[i % arts.length], parent))
    tracks.push(
      cycle(
        name + i,
        Math.round(ms * (0.8 + next() * 0.5)),
        (i + next() * 0.6) / (count + 1),
        `${at(0)} a0 | ${at(0.15)} | ${at(0.75)} | ${at(1)} a0`,
      ),
    )
  }
  return { parts, tracks }
}
