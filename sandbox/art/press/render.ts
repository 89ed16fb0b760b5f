/** Turns SVG text into pixels. Text is drawn with the two open fonts of the game. */
import { Resvg } from '@resvg/resvg-js'
import { existsSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { decompress } from 'wawoff2'
import { bodyFont } from '../palette'
import { picture } from '../svg'
import { mark, write } from './workshop'

const resolve = createRequire(import.meta.url).resolve
export const fontSources = {
  body: resolve('@fontsource/lxgw-wenkai/files/lxgw-wenkai-latin-700-normal.woff2'),
  title: resolve('@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2'),
}

const unpacked = async (source: string) => {
  const packed = readFileSync(source),
    file = join(tmpdir(), `${mark(packed)}.ttf`)
  if (!existsSync(file)) write(file, Buffer.from(await decompress(packed)))
  return file
}
// one after the other: the unpacker's memory serves one font at a time
const fontFiles = [await unpacked(fontSources.body), await unpacked(fontSources.title)]

/** Red, green, blue and alpha of every pixel. */
export interface Pixels {
  width: number
  height: number
  data: Uint8Array
}

const open = (svg: string) =>
  // the fonts are read at every drawing, so only where there is something to write
  new Resvg(svg, {
    font: { fontFiles: svg.includes('<text') ? fontFiles : [], loadSystemFonts: false, defaultFontFamily: bodyFont },
  })

export const toPng = (svg: string): Buffer => open(svg).render().asPng()

export function paint(svg: string): Pixels {
  const { width, height, pixels: data } = open(svg).render()
  // the renderer has multiplied the colours by their alpha
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]
    if (alpha && alpha < 255) for (let c = i; c < i + 3; c++) data[c] = Math.min(255, Math.round((data[c] * 255) / alpha))
  }
  return { width, height, data }
}

/** A rectangle of a picture. */
export function crop({ width: line, data }: Pixels, x: number, y: number, width: number, height: number): Pixels {
  const cut = new Uint8Array(width * height * 4)
  for (let row = 0; row < height; row++)
    cut.set(data.subarray(((y + row) * line + x) * 4, ((y + row) * line + x + width) * 4), row * width * 4)
  return { width, height, data: cut }
}

/** Draws something about its own origin and cuts it to what is painted; `left` and `top` tell where the cut's corner lies. */
export function cutOut(art: string, scale = 1): { pixels: Pixels; left: number; top: number } {
  const about = open(picture(1, 1, art)).getBBox()!,
    // soft shadows reach beyond what is measured
    rim = art.includes('filter=') ? 40 : 4,
    x = Math.floor(about.x * scale) - rim,
    y = Math.floor(about.y * scale) - rim,
    wide = Math.ceil(about.width * scale) + rim * 2,
    high = Math.ceil(about.height * scale) + rim * 2
  const whole = paint(picture(wide, high, art, `${x / scale} ${y / scale} ${wide / scale} ${high / scale}`))
  let left = wide,
    top = high,
    right = 0,
    bottom = 0
  for (let i = 3; i < whole.data.length; i += 4) {
    if (!whole.data[i]) continue
    const column = (i >> 2) % wide,
      row = Math.floor((i >> 2) / wide)
    left = Math.min(left, column)
    right = Math.max(right, column)
    top = Math.min(top, row)
    bottom = row
  }
  // a clear rim keeps the edges soft when the cut turns
  return { pixels: crop(whole, left - 1, top - 1, right - left + 3, bottom - top + 3), left: x + left - 1, top: y + top - 1 }
}
