/** Lays pictures side by side on pages, as the graphics card wants them. */
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs'
import sharp from 'sharp'
import type { Pixels } from './render'

/** Free pixels round every picture. Its edge is drawn out into them, so that nothing shines in when it is scaled. */
const GAP = 2
/** The largest page that every phone takes. */
const LIMIT = 2048

export interface Page<T> {
  width: number
  height: number
  places: { x: number; y: number; of: T }[]
}

/** Finds a place for everything on as few and as small pages as will do. */
export function pack<T extends { width: number; height: number }>(pieces: T[]): Page<T>[] {
  const packer = new MaxRectsPacker<{ width: number; height: number; x: number; y: number; of: T }>(LIMIT, LIMIT, GAP * 2, {
    smart: true,
    pot: false,
    square: false,
    border: GAP,
  })
  packer.addArray(pieces.map(of => ({ width: of.width, height: of.height, x: 0, y: 0, of })))
  return packer.bins.map(({ width, height, rects }) => ({ width, height, places: rects.map(({ x, y, of }) => ({ x, y, of })) }))
}

export async function draw({ width, height, places }: Page<Pixels>, quality: Quality = 'fine'): Promise<Buffer> {
  const page = new Uint8Array(width * height * 4)
  for (const { x, y, of } of places) {
    const line = new Uint8Array((of.width + GAP * 2) * 4)
    for (let row = -GAP; row < of.height + GAP; row++) {
      const from = Math.min(of.height - 1, Math.max(0, row)) * of.width * 4,
        to = from + of.width * 4
      line.set(of.data.subarray(from, to), GAP * 4)
      for (let i = 0; i < GAP; i++) {
        line.set(of.data.subarray(from, from + 4), i * 4)
        line.set(of.data.subarray(to - 4, to), (GAP + of.width + i) * 4)
      }
      page.set(line, ((y + row) * width + x - GAP) * 4)
    }
  }
  return compress({ width, height, data: page }, quality)
}

const qualities = {
  fine: { quality: 88, alphaQuality: 100, smartSubsample: true },
  /** For what is gone in a moment. */
  fleeting: { quality: 75, alphaQuality: 80 },
}
export type Quality = keyof typeof qualities

/** So many colours at most has a picture that may be smaller without any loss. */
const FLAT = 2000

export async function compress({ width, height, data }: Pixels, quality: Quality = 'fine'): Promise<Buffer> {
  const picture = sharp(data, { raw: { width, height, channels: 4 } }),
    lossy = await picture.clone().webp(qualities[quality]).toBuffer()
  if (!isFlat(data)) return lossy
  const exact = await picture.webp({ lossless: true }).toBuffer()
  return exact.length < lossy.length ? exact : lossy
}

function isFlat(data: Uint8Array): boolean {
  const colours = new Set<number>()
  for (const pixel of new Uint32Array(data.buffer, data.byteOffset, data.length / 4)) if (colours.add(pixel).size > FLAT) return false
  return true
}
