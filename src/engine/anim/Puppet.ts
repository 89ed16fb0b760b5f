import type { Cut, FigureInfo, MoveInfo, TrackInfo } from '../../protocol/assets'

/** The way of one part through a motion: shares of the time, and six values at each. */
interface Way {
  ms: number
  even: boolean
  shares: number[]
  values: Float64Array
}
interface Motion {
  ms: number
  /** By part; a part without one rests. */
  ways: (Way | undefined)[]
}

const rest: Required<MoveInfo> = { turn: 0, x: 0, y: 0, sx: 1, sy: 1, alpha: 1 }
const fields = Object.keys(rest) as (keyof MoveInfo)[]

/** What one part needs: the six numbers of its matrix and its opacity. */
export const STEP = 7

/** A figure made ready to be posed at any time of its motions. */
export class Puppet {
  /** What it does unless told otherwise. */
  readonly first: string
  /** The parts that show something, in drawing order. */
  readonly cuts: { part: number; cut: Cut }[]
  private parents: number[]
  /** Every part after the one it hangs on. */
  private order: number[] = []
  private motions = new Map<string, Motion>()

  constructor(private info: FigureInfo) {
    const index = new Map(info.parts.map((part, i) => [part.name, i]))
    this.parents = info.parts.map(({ parent }) => (parent === undefined ? -1 : (index.get(parent) ?? -1)))
    const take = (part: number) => {
      if (part < 0 || this.order.includes(part)) return
      take(this.parents[part])
      this.order.push(part)
    }
    for (let part = 0; part < info.parts.length; part++) take(part)
    for (const [name, tracks] of Object.entries(info.motions)) {
      const ways: Motion['ways'] = []
      for (const track of tracks) for (const part of moving(track)) if (index.has(part)) ways[index.get(part)!] = wayOf(track, part)
      this.motions.set(name, { ms: Math.max(...tracks.map(track => track.ms)), ways })
    }
    this.first = Object.keys(info.motions)[0]
    this.cuts = info.parts.flatMap(({ cut }, part) => (cut ? [{ part, cut }] : []))
  }

  has(motion: string): boolean {
    return this.motions.has(motion)
  }

  /** How long a motion lasts when it is played once. */
  length(motion: string): number {
    return this.motions.get(motion)!.ms
  }

  /** Writes where every part stands, `STEP` numbers each. In a loop every track begins anew when it ends. */
  pose(motion: string, time: number, loop: boolean, into: Float32Array): void {
    const { ways } = this.motions.get(motion)!
    for (const part of this.order) {
      const way = ways[part]
      if (way) read(way, loop ? (time % way.ms) / way.ms : Math.min(1, time / way.ms))
      else move.set(still)
      join(into, part * STEP, this.parents[part] * STEP, this.info.parts[part].joint)
    }
  }
}

/** In the order of `fields`. */
const TURN = 0,
  X = 1,
  Y = 2,
  SX = 3,
  SY = 4,
  ALPHA = 5
const still = Float64Array.from(Object.values(rest))
/** The move that is being read: one for all, since poses are made one after the other. */
const move = new Float64Array(fields.length)

function read({ shares, values, even }: Way, time: number) {
  let next = 1
  while (next < shares.length - 1 && shares[next] <= time) next++
  const from = shares[next - 1],
    straight = (time - from) / (shares[next] - from || 1),
    share = even ? straight : straight * straight * (3 - 2 * straight)
  const a = (next - 1) * fields.length,
    b = next * fields.length
  for (let i = 0; i < fields.length; i++) move[i] = values[a + i] + (values[b + i] - values[a + i]) * share
}

/** Hangs the present move on its parent; a negative one means the figure's origin. */
function join(into: Float32Array, at: number, parent: number, joint: FigureInfo['parts'][0]['joint']) {
  const turn = (move[TURN] * Math.PI) / 180,
    cos = Math.cos(turn),
    sin = Math.sin(turn),
    x = joint[0] + move[X],
    y = joint[1] + move[Y]
  const free = parent < 0,
    a = free ? 1 : into[parent],
    b = free ? 0 : into[parent + 1],
    c = free ? 0 : into[parent + 2],
    d = free ? 1 : into[parent + 3]
  into[at] = (a * cos + c * sin) * move[SX]
  into[at + 1] = (b * cos + d * sin) * move[SX]
  into[at + 2] = (c * cos - a * sin) * move[SY]
  into[at + 3] = (d * cos - b * sin) * move[SY]
  into[at + 4] = a * x + c * y + (free ? 0 : into[parent + 4])
  into[at + 5] = b * x + d * y + (free ? 0 : into[parent + 5])
  into[at + 6] = move[ALPHA] * (free ? 1 : into[parent + 6])
}

const moving = (track: TrackInfo) => new Set(track.keys.flatMap(([, pose]) => Object.keys(pose)))
const wayOf = ({ ms, even = false, keys }: TrackInfo, part: string): Way => ({
  ms,
  even,
  shares: keys.map(([share]) => share),
  values: Float64Array.from(keys.flatMap(([, pose]) => fields.map(field => pose[part]?.[field] ?? rest[field]))),
})
