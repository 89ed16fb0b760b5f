/** How moving pictures become files: every piece is drawn once, cut out and laid on one page; a table tells how they move. */
import type { Cut, FigureInfo, FramesInfo, TrackInfo, VersionMap } from '../../../src/protocol/assets'
import type { Part } from '../hero/hero'
import { draw, pack, type Quality } from './page'
import { cutOut } from './render'
import { once, publish } from './workshop'

/** Pieces that move by key poses. */
export interface Figure {
  parts: Part[]
  motions: Record<string, TrackInfo[]>
  /** Pixels for each unit of the drawing. */
  scale?: number
}
/** A drawing that changes with the share of its time, 0 to 1, as a run of frames. */
export interface Run {
  frames: number
  ms: number
  draw: (t: number) => string
  scale?: number
}
export type Animation = Figure | Run

/** Makes "anim/NAME.json" with its picture. */
export async function makeAnimation(out: string, name: string, animation: Animation): Promise<VersionMap> {
  const { scale = 1 } = animation
  const arts =
    'draw' in animation
      ? Array.from({ length: animation.frames }, (_, i) => animation.draw((i + 0.5) / animation.frames))
      : animation.parts.map(part => part.art)
  const { versions } = await once(out, JSON.stringify([name, arts, animation]), async () => {
    const image = `anim/${name}.webp`,
      { file, cuts } = await cutUp(arts, scale, 'draw' in animation ? 'fleeting' : 'fine')
    const info = { image, ...('draw' in animation ? run(animation, cuts) : figure(animation, cuts)) }
    return { versions: { ...publish(out, image, file), ...publish(out, `anim/${name}.json`, JSON.stringify(info)) } }
  })
  return versions
}

const run = ({ frames, ms }: Run, cuts: (Cut | undefined)[]): Omit<FramesInfo, 'image'> => ({
  rate: round((frames * 1000) / ms),
  frames: cuts.map(cut => cut ?? [0, 0, 1, 1, 0, 0]),
})
const figure = ({ parts, motions, scale = 1 }: Figure, cuts: (Cut | undefined)[]): Omit<FigureInfo, 'image'> => ({
  parts: parts.map(({ name, parent, joint: [x, y] }, i) => ({ name, parent, joint: [round(x * scale), round(y * scale)], cut: cuts[i] })),
  motions: Object.fromEntries(Object.entries(motions).map(([name, tracks]) => [name, tracks.map(track => enlarged(track, scale))])),
})

/** Lays drawings on one page, equal ones only once; an empty drawing has no cut. */
async function cutUp(arts: string[], scale: number, quality: Quality) {
  const pieces = new Map(
    [...new Set(arts)].filter(Boolean).map(art => {
      const { pixels, left, top } = cutOut(art, scale)
      return [art, { width: pixels.width, height: pixels.height, pixels, left, top }]
    }),
  )
  const [page, ...more] = pack([...pieces.values()])
  if (more.length) throw new Error('the pieces of an animation do not fit on one page')
  const corners = new Map(page.places.map(({ x, y, of }) => [of, [x, y]]))
  const cuts = arts.map((art): Cut | undefined => {
    const piece = pieces.get(art)
    if (!piece) return undefined
    const [x, y] = corners.get(piece)!
    return [x, y, piece.width, piece.height, piece.left, piece.top]
  })
  return { file: await draw({ ...page, places: page.places.map(({ x, y, of }) => ({ x, y, of: of.pixels })) }, quality), cuts }
}

const round = (value: number) => Math.round(value * 1000) / 1000
/** Shifts are measured in the drawing's own units. */
export const enlarged = (track: TrackInfo, scale: number): TrackInfo => ({
  ...track,
  keys: track.keys.map(([share, pose]) => [
    round(share),
    Object.fromEntries(
      Object.entries(pose).map(([part, { x, y, ...rest }]) => [part, { ...rest, x: x && round(x * scale), y: y && round(y * scale) }]),
    ),
  ]),
})
