import { type BitmapFontData, bitmapFontTextParser, DOMAdapter } from 'pixi.js'
import { Dispatcher } from '../Dispatcher'
import { faults } from '../fault'
import { loader } from '../Loader'

/** The names of the two web fonts, as labels give them in `font` and as their files are called. Any other name means the body font. */
export const BODY_FONT = 'body',
  TITLE_FONT = 'title'
const SYSTEM = '"PingFang SC","Microsoft YaHei","Noto Sans CJK SC",sans-serif'

/** Event: "change", when a font has arrived: texts measure differently from now on, and `version` has grown. */
export const fonts = Object.assign(new Dispatcher(), { version: 0 })
const arrived = new Set<string>()
const bitmapFonts = new Map<string, BitmapFontData>()

/** Fetches the measures of all bitmap fonts and the web fonts, when nobody waits for anything else. Texts that show already are drawn anew. */
export async function loadFonts(): Promise<void> {
  const measures = Object.keys(loader.versions).filter(address => /^font\/.*\.fnt$/.test(address))
  await Promise.all([...measures.map(loadMeasures), ...[BODY_FONT, TITLE_FONT].map(loadWebFont)])
}

/** The families to draw with, the wanted one first. A font that is still on its way is left out. */
export function familiesOf(font: string): string {
  const title = font === TITLE_FONT && arrived.has(TITLE_FONT) ? `${TITLE_FONT},` : ''
  return title + (arrived.has(BODY_FONT) ? `${BODY_FONT},` : '') + SYSTEM
}

/** The same in the form that a canvas and a style sheet read. */
export function fontText(font: string, bold: boolean, size: number): string {
  return `${bold ? 'bold' : 'normal'} ${size}px ${familiesOf(font)}`
}

/** What is known of a bitmap font. An address of a picture in place of a name means the ten digits in one row. */
export function bitmapFont(name: string): BitmapFontData | undefined {
  const size = bitmapFonts.has(name) ? undefined : loader.picture(name)?.size
  if (size) bitmapFonts.set(name, digits(size[0] / 10, size[1]))
  return bitmapFonts.get(name)
}

/** Widths at this size are kept; others are in proportion. */
const SAMPLE = 100
const widths = new Map<string, Map<string, number>>()
let pen: CanvasRenderingContext2D | undefined

/** How wide a text is at a size of 1. */
export function measureText(text: string, font: string, bold: boolean): number {
  const css = fontText(font, bold, SAMPLE)
  const known = widths.get(css) ?? new Map<string, number>()
  widths.set(css, known)
  let sum = 0
  for (const character of text) {
    // every Chinese character is as wide as all others
    const key = character >= '\u4e00' && character <= '\u9fff' ? '\u4e00' : character
    let width = known.get(key)
    if (width === undefined) {
      pen ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as CanvasRenderingContext2D
      pen.font = css
      width = pen.measureText(key).width / SAMPLE
      known.set(key, width)
    }
    sum += width
  }
  return sum
}

/** A font may lie in several files, "font/NAME.woff2" and others whose names begin in the same way. */
async function loadWebFont(name: string): Promise<void> {
  if (!globalThis.FontFace) return
  const files = Object.keys(loader.versions).filter(address => address.startsWith(`font/${name}`))
  try {
    for (const address of files) {
      // one weight serves for all: a thickened one would be blurred
      document.fonts.add(await new FontFace(name, (await ahead(address)) as ArrayBuffer, { weight: '100 900' }).load())
      loader.clear(address)
    }
    arrived.add(name)
    changed()
  } catch {
    faults.report('FontLoadFail', name)
  }
}

async function loadMeasures(address: string): Promise<void> {
  const text = await ahead(address)
  if (!text) return faults.report('FontLoadFail', address)
  bitmapFonts.set(address.slice('font/'.length, -'.fnt'.length), bitmapFontTextParser.parse(text as string))
  changed()
}

const ahead = (address: string) => new Promise(resolve => loader.loadAhead(address, resolve))

function changed() {
  fonts.version++
  fonts.event('change')
}

function digits(width: number, height: number): BitmapFontData {
  const cell = (i: number) => ({ id: i, page: 0, x: i * width, y: 0, width, height, xOffset: 0, yOffset: 0, xAdvance: width, kerning: {} })
  const chars = Object.fromEntries([...'0123456789'].map((digit, i) => [digit, { ...cell(i), letter: digit }]))
  return { chars, pages: [], lineHeight: height, fontSize: height, fontFamily: '', baseLineOffset: 0 }
}
