/** SVG text helpers. Every drawing function of the kit returns a piece of SVG text. */

export type Point = [x: number, y: number]

/** Gradients, clips and filters by id. The id is made from the content, so equal definitions are shared. */
const definitions = new Map<string, string>()

/** Registers a definition and returns the reference "url(#id)" for fill, clip-path or filter. */
export function define(tag: string, attributes: string, content: string): string {
  let hash = 5381
  for (const c of tag + attributes + content) hash = (Math.imul(hash, 33) ^ c.codePointAt(0)!) >>> 0
  const id = tag[0] + hash.toString(36)
  definitions.set(id, `<${tag} id="${id}" ${attributes}>${content}</${tag}>`)
  return `url(#${id})`
}

/** A whole SVG document; only the definitions that the body uses go into it. */
export function picture(width: number, height: number, body: string, view = `0 0 ${width} ${height}`): string {
  const used = new Map<string, string>()
  const collect = (text: string) => {
    for (const [, id] of text.matchAll(/url\(#(\w+)\)/g)) {
      if (used.has(id)) continue
      used.set(id, definitions.get(id)!)
      collect(definitions.get(id)!)
    }
  }
  collect(body)
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}">` +
    `<defs>${[...used.values()].join('')}</defs>${body}</svg>`
  )
}

const stops = (colours: (string | [string, number])[]) =>
  colours
    .map((c, i) => {
      const [colour, at] = typeof c === 'string' ? [c, i / Math.max(1, colours.length - 1)] : c
      return `<stop offset="${at}" stop-color="${colour.slice(0, 7)}" stop-opacity="${colour.length > 7 ? parseInt(colour.slice(7), 16) / 255 : 1}"/>`
    })
    .join('')

/** A linear gradient over the shape's own box; 90 degrees runs from top to bottom. Colours may carry alpha (#rrggbbaa). */
export function linear(colours: (string | [string, number])[], angle = 90): string {
  const a = (angle * Math.PI) / 180,
    x = Math.cos(a) / 2,
    y = Math.sin(a) / 2
  return define('linearGradient', `x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}"`, stops(colours))
}

export const radial = (colours: (string | [string, number])[], cx = 0.5, cy = 0.5, r = 0.5): string =>
  define('radialGradient', `cx="${cx}" cy="${cy}" r="${r}"`, stops(colours))

export const clip = (shape: string): string => define('clipPath', '', shape)
/** Lets a drawing fade out between two heights. */
export const fade = (x: number, top: number, width: number, from: number, to: number): string =>
  define(
    'mask',
    `maskUnits="userSpaceOnUse" x="${x}" y="${top}" width="${width}" height="${to - top}"`,
    rect(
      x,
      top,
      width,
      to - top,
      0,
      linear([
        ['#ffffff', (from - top) / (to - top)],
        ['#000000', 1],
      ]),
    ),
  )
export const blur = (amount: number): string =>
  define('filter', 'x="-50%" y="-50%" width="200%" height="200%"', `<feGaussianBlur stdDeviation="${amount}"/>`)

/** Drawings for each item of a list, or a number of times, one after the other. */
export const each = <T>(items: readonly T[], draw: (item: T, index: number) => string) => items.map(draw).join('')
export const times = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('')

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`
export const stroke = (d: string, colour: string, width = 2, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`
export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`

/** Outline attributes for the shapes above. */
export const edge = (colour: string, width = 2.5) => `stroke="${colour}" stroke-width="${width}"`

export const group = (body: string, more = '') => `<g ${more}>${body}</g>`
export const at = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`
export const flip = (body: string) => `<g transform="scale(-1 1)">${body}</g>`
