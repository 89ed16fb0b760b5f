/** Panels, popups, buttons, tabs, bars and captions. All are drawn from the upper left corner and stretch as nine-slices. */
import { at, blur, clip, each, edge, ellipse, group, linear, path, radial, rect, stroke } from './svg'
import { alpha, bodyFont, gold, jade, lacquer, mix, paper, shade, text, tint, titleFont, wood } from './palette'
import { cel, sheen } from './paint'

interface Say {
  size?: number
  colour?: string
  align?: 'start' | 'middle' | 'end'
  title?: boolean
  outline?: string
  width?: number
  space?: number
}
/** One line of text; (x, y) is the middle of its height. Outlined text is for coloured or painted ground, plain text for paper. */
export function say(
  x: number,
  y: number,
  words: string | number,
  { size = 24, colour = text.body, align = 'start', title = false, outline, width = size / 6, space = 0 }: Say = {},
): string {
  const rim = outline ? `stroke="${outline}" stroke-width="${width}" stroke-linejoin="round" paint-order="stroke"` : ''
  return (
    `<text x="${x}" y="${y + size * 0.36}" font-family="${title ? titleFont : bodyFont}" font-size="${size}" font-weight="${title ? 400 : 700}" ` +
    `fill="${colour}" text-anchor="${align}" letter-spacing="${space}" ${rim}>${String(words).replace(/&/g, '&amp;').replace(/</g, '&lt;')}</text>`
  )
}
export const column = (x: number, y: number, words: string, style: Say = {}, step = (style.size ?? 24) * 1.08) =>
  each([...words], (c, i) => say(x, y + i * step, c, { align: 'middle', ...style }))

export const dropShadow = (x: number, y: number, w: number, h: number, r: number, strength = 0.45) =>
  rect(x, y, w, h, r, alpha('#1d0f16', strength), `filter="${blur(7)}"`)

/** Paper with a slightly darker rim. */
export const sheet = (x: number, y: number, w: number, h: number, r = 10, colour = paper.base) =>
  rect(x, y, w, h, r, linear([tint(colour, 0.55), colour, mix(colour, paper.deep, 0.35)])) +
  group(
    rect(x + 3, y + 3, w - 6, h - 6, r, 'none', `stroke="${alpha(paper.edge, 0.28)}" stroke-width="6" filter="${blur(4)}"`),
    `clip-path="${clip(rect(x, y, w, h, r, '#000'))}"`,
  )

/** A corner of gold line in the manner of a folded cloud; the upper left one. */
const corner = (colour: string) => stroke('M2,34 V10 Q2,2 10,2 H34 M9,26 V14 Q9,9 14,9 H26 M9,26 q8,0 8,-8 M26,9 q0,8 -8,8', colour, 2.4)
const corners = (x: number, y: number, w: number, h: number, colour: string) =>
  each(
    [
      [x, y, 1, 1],
      [x + w, y, -1, 1],
      [x, y + h, 1, -1],
      [x + w, y + h, -1, -1],
    ],
    ([cx, cy, sx, sy]) => `<g transform="translate(${cx} ${cy}) scale(${sx} ${sy})">${corner(colour)}</g>`,
  )

/** An inset field on paper for lists and texts. */
export const field = (x: number, y: number, w: number, h: number, r = 10) =>
  rect(x, y, w, h, r, alpha('#b98f55', 0.17)) + rect(x + 1, y + 1, w - 2, h - 2, r, 'none', edge(alpha('#a87c44', 0.38), 2))

/** Paper mounted on green silk with a gold line between, the ground of every window. */
export const mounted = (x: number, y: number, w: number, h: number) => dropShadow(x, y + 6, w, h, 16) + mountedFace(x, y, w, h)
/** The same without its shadow, as pictures that are cut to their edge want it; so for the plaque and the button. */
export const mountedFace = (x: number, y: number, w: number, h: number) =>
  plainFace(x, y, w, h) + corners(x + 23, y + 23, w - 46, h - 46, alpha(gold.deep, 0.55))
/** Without ornaments too, where words go into the corners. */
export function plainFace(x: number, y: number, w: number, h: number): string {
  return (
    rect(x, y, w, h, 14, linear([jade.base, shade(jade.base, 0.12), jade.deep])) +
    rect(x + 1.5, y + 1.5, w - 3, h - 3, 13, 'none', edge(jade.dark, 3)) +
    rect(x + 5, y + 5, w - 10, h - 10, 10, 'none', edge(alpha(jade.light, 0.55), 2)) +
    sheet(x + 15, y + 15, w - 30, h - 30, 7) +
    rect(x + 14, y + 14, w - 28, h - 28, 8, 'none', edge(gold.deep, 4)) +
    rect(x + 14, y + 14, w - 28, h - 28, 8, 'none', edge(gold.base, 2))
  )
}

/** The wooden roller of a scroll, with a jade knob at each end. */
export function rollerFace(w: number, h: number): string {
  const knob =
    rect(2, h * 0.22, 16, h * 0.56, 7, linear([jade.light, jade.base, jade.dark]), edge(jade.dark, 2.5)) +
    rect(13, 2, 17, h - 4, 5, linear([gold.light, gold.base, gold.deep, gold.dark]), edge(gold.dark, 2.5))
  return (
    knob +
    `<g transform="translate(${w} 0) scale(-1 1)">${knob}</g>` +
    rect(24, 3, w - 48, h - 6, 7, linear([wood.light, wood.base, wood.deep, wood.dark]), edge(wood.dark, 3)) +
    rect(32, h * 0.2, w - 64, h * 0.12, 3, alpha('#ffdcae', 0.5))
  )
}

/** The red lacquer plate that carries a title. */
export const plaque = (x: number, y: number, w: number, h: number, words: string, size?: number) =>
  dropShadow(x + 6, y + 6, w - 12, h, 12) + plaqueFace(x, y, w, h, words, size)
export function plaqueFace(x: number, y: number, w: number, h: number, words = '', size = h * 0.56): string {
  const shape = (d: number) =>
    `M${x + 20 + d},${y + d} H${x + w - 20 - d} Q${x + w - 18 - d},${y + 16} ${x + w - d},${y + 18} V${y + h - 18} Q${x + w - 18 - d},${y + h - 16} ${x + w - 20 - d},${y + h - d} H${x + 20 + d} Q${x + 18 + d},${y + h - 16} ${x + d},${y + h - 18} V${y + 18} Q${x + 18 + d},${y + 16} ${x + 20 + d},${y + d}Z`
  return (
    path(shape(0), sheen(gold), edge(gold.dark, 2.5)) +
    path(shape(6), sheen(lacquer), edge(lacquer.dark, 2)) +
    say(x + w / 2, y + h / 2 - 1, words, {
      size,
      colour: '#fff3cf',
      align: 'middle',
      title: true,
      outline: lacquer.dark,
      space: size * 0.08,
    })
  )
}

export const closeButton = (r = 29): string =>
  ellipse(0, 4, r, r, alpha('#1d0f16', 0.45), `filter="${blur(3)}"`) +
  ellipse(0, 0, r, r, sheen(gold), edge(gold.dark, 2.5)) +
  ellipse(0, 0, r - 6, r - 6, sheen(lacquer), edge(lacquer.dark, 2)) +
  stroke(`M${-r * 0.3},${-r * 0.3} L${r * 0.3},${r * 0.3} M${r * 0.3},${-r * 0.3} L${-r * 0.3},${r * 0.3}`, '#fff3cf', 6)

const buttonKinds = {
  gold: { light: '#fff3b8', base: '#f9cf62', deep: '#e39a35', edge: '#8a4f1e', label: '#6b3a20' }, // the main action
  blue: { light: '#e6f7f6', base: '#a9d8dc', deep: '#6aa9b8', edge: '#2f6376', label: '#31576a' }, // the other action
  red: { light: '#ffb48f', base: '#e2613f', deep: '#ab3425', edge: '#5f1a18', label: '#fffdf1' }, // spending and one-time offers
}
type ButtonKind = keyof typeof buttonKinds
export function buttonFace(kind: ButtonKind, caption = '', w = 200, h = 76, size = 32): string {
  const c = buttonKinds[kind],
    r = Math.min(24, h * 0.34),
    notch = (x: number, s: number) => stroke(`M${x},${h / 2 - 12} q${s * 6},3 ${s * 6},9 q0,6 ${-s * 6},9`, alpha(c.edge, 0.38), 2.4)
  return (
    rect(2, 3, w - 4, h - 4, r, shade(c.deep, 0.35)) +
    rect(2, 1, w - 4, h - 8, r, sheen(c), edge(c.edge, 3)) +
    rect(7, 6, w - 14, h - 18, r - 5, 'none', edge(alpha('#ffffff', 0.6), 2)) +
    rect(14, 7, w - 28, h * 0.26, r * 0.6, alpha('#ffffff', 0.38)) +
    notch(12, 1) +
    notch(w - 12, -1) +
    (caption &&
      say(w / 2, h / 2 - 4, caption, {
        size,
        colour: c.label,
        align: 'middle',
        space: caption.length < 3 ? 6 : 1,
        ...(kind === 'red' && { outline: c.edge }),
      }))
  )
}

/** A hanging tag at the side of a full screen; the word runs downwards. */
export function sideTab(words: string, on: boolean, w = 78, h = 152): string {
  const shape = `M0,14 Q0,4 10,4 H${w - 24} L${w},26 V${h - 26} L${w - 24},${h - 4} H10 Q0,${h - 4} 0,${h - 14}Z`
  const fill = on ? sheen(lacquer, 20) : sheen(wood, 20),
    dark = on ? lacquer.dark : wood.dark
  return (
    path(shape, alpha('#1d0f16', 0.4), `filter="${blur(4)}" transform="translate(0 4)"`) +
    path(shape, fill, edge(dark, 3)) +
    stroke(
      `M4,16 Q4,9 11,9 H${w - 26} L${w - 6},28 V${h - 28} L${w - 26},${h - 9} H11 Q4,${h - 9} 4,${h - 16}`,
      on ? gold.base : alpha('#e2b884', 0.45),
      2.4,
    ) +
    column(
      w / 2 - 5,
      h / 2 - (words.length - 1) * 18,
      words,
      { size: 34, title: true, colour: on ? '#fff3cf' : '#ecd2a6', outline: dark },
      36,
    )
  )
}
export const redDot = (r = 11): string =>
  ellipse(0, 0, r, r, linear(['#ff8a66', '#e02a1c', '#a81515']), edge('#fff6e0', 2.5)) +
  ellipse(-r * 0.3, -r * 0.4, r * 0.3, r * 0.2, '#ffffffb0')
/** A tab with a word, on the edge of the field that it opens. */
export function flatTab(on: boolean, w = 150, h = 60): string {
  const m = on ? lacquer : wood,
    // clear of the lower edge, or it would shine into the state that lies below it
    shape = (d: number) => `M${d},${h - 3} V14 Q${d},${d} 14,${d} H${w - 14} Q${w - d},${d} ${w - d},14 V${h - 3}`
  return (
    path(`${shape(3)}Z`, linear([m.light, m.base, m.deep]), edge(m.dark, 3)) + stroke(shape(9), on ? gold.base : alpha('#e2b884', 0.4), 2.2)
  )
}
/** A dark glassy strip for captions over painted ground. */
export const strip = (x: number, y: number, w: number, h: number, strength = 0.62) =>
  rect(
    x,
    y,
    w,
    h,
    h / 2,
    linear(
      [
        [alpha('#2a1a22', 0), 0],
        [alpha('#2a1a22', strength), 0.15],
        [alpha('#2a1a22', strength), 0.85],
        [alpha('#2a1a22', 0), 1],
      ],
      0,
    ),
  )
export const rule = (x: number, y: number, w: number, colour = paper.edge) =>
  rect(x, y - 1, w, 2, 1, linear([alpha(colour, 0), colour, alpha(colour, 0)], 0)) +
  path(`M${x + w / 2 - 7},${y} l7,-5 l7,5 l-7,5Z`, colour)
export const star = (x: number, y: number, r: number, colour = gold.base): string => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5 - Math.PI / 2,
      d = i % 2 ? r * 0.5 : r
    return `${(x + Math.cos(a) * d).toFixed(1)},${(y + Math.sin(a) * d).toFixed(1)}`
  })
  return path(
    `M${points.join('L')}Z`,
    linear([tint(colour, 0.75), colour, shade(colour, 0.3)]),
    `stroke="${shade(colour, 0.65)}" stroke-width="${r * 0.2}" stroke-linejoin="round"`,
  )
}
/** Gilded brush letters that stand alone: titles, marks and names of events. The middle of the line is the origin. */
export function brush(
  words: string,
  size: number,
  metal = ['#fff6c4', '#f7c653', '#d4622a'],
  rim = '#5a1715',
  space = size * 0.04,
): string {
  const line = (fill: string, more = '') =>
    `<text y="${size * 0.36}" font-family="${titleFont}" font-size="${size}" text-anchor="middle" letter-spacing="${space}" fill="${fill}" ${more}>${words}</text>`
  const rimmed = (colour: string, width: number, more = '') =>
    line(colour, `stroke="${colour}" stroke-width="${size * width}" stroke-linejoin="round" ${more}`)
  return (
    at(0, size * 0.05, rimmed('#1d0f16', 0.2, `filter="${blur(size * 0.05)}" opacity=".45"`)) +
    rimmed(rim, 0.19) +
    rimmed('#fff3d0', 0.06) +
    line(linear(metal))
  )
}

/** A seal pressed on what is done: taken, sold out, fallen. Its middle is the origin. */
export function stamp(words: string, size = 30, colour = lacquer.base, turn = -14): string {
  const w = words.length * size * 1.04 + size * 0.9,
    h = size * 1.75
  const frame = (inset: number, width: number, paint: string) =>
    rect(-w / 2 + inset, -h / 2 + inset, w - inset * 2, h - inset * 2, size * 0.28 - inset * 0.4, 'none', edge(paint, width))
  return group(
    rect(-w / 2, -h / 2, w, h, size * 0.28, alpha('#fff3dc', 0.82)) +
      frame(1.5, size * 0.13, colour) +
      frame(size * 0.22, size * 0.045, colour) +
      say(0, 0, words, { size, title: true, align: 'middle', colour, space: size * 0.04 }),
    `transform="rotate(${turn})"`,
  )
}

/** A hanging board with the name of a place; its middle is the origin. */
export const signWidth = (word: string) => 44 + word.length * 30
export function signboard(word: string): string {
  const w = signWidth(word)
  return (
    stroke(`M${-w / 2 + 16},-24 V-36 M${w / 2 - 16},-24 V-36`, gold.deep, 3) +
    rect(-w / 2, -24, w, 48, 8, alpha('#160c12', 0.45), 'transform="translate(0 4)"') +
    rect(-w / 2, -24, w, 48, 8, sheen(gold), edge(gold.dark, 2.4)) +
    rect(-w / 2 + 5, -19, w - 10, 38, 5, linear([wood.base, wood.deep, wood.dark])) +
    say(0, 0, word, { size: 30, title: true, align: 'middle', colour: '#ffe9ae', outline: wood.dark, width: 4 })
  )
}

/** A round button with its word below: activities (bright) and social entries (paper). */
export const roundFrame = () => ellipse(0, 4, 38, 38, alpha('#160c12', 0.4)) + ellipse(0, 0, 38, 38, sheen(gold), edge(gold.dark, 2.5))
export const roundFace = (art: string, word: string, colour: string) =>
  ellipse(0, 0, 32, 32, radial([tint(colour, 0.65), colour, shade(colour, 0.4)], 0.5, 0.35, 0.7)) +
  at(0, -3, art, 0.58) +
  say(0, 33, word, { size: word.length > 4 ? 17 : 21, align: 'middle', colour: '#fffbe8', outline: '#3a1d1c', width: 5 })
export const medallion = (art: string, word: string, colour: string, time = '', dot = false): string =>
  roundFrame() +
  roundFace(art, word, colour) +
  (time && rect(-40, 45, 80, 20, 10, alpha('#180f14', 0.65)) + say(0, 55, time, { size: 15, align: 'middle', colour: '#a9f07e' })) +
  (dot ? at(28, -28, redDot(10)) : '')

/** A lacquered beam along the upper or the lower edge of the screen. */
export const beam = (x: number, y: number, w: number, h: number, up: boolean) =>
  rect(x, y, w, h, 0, linear(up ? [wood.dark, wood.deep, wood.base] : [wood.base, wood.deep, wood.dark])) +
  stroke(`M${x},${up ? y + h : y} h${w}`, gold.dark, 8) +
  stroke(`M${x},${up ? y + h : y} h${w}`, gold.base, 4)

/** A small round button of one sign: plus, minus, question, play and the like. */
export const knob = (r: number, body: string, colours: Metal = paper, rim = gold.deep) =>
  ellipse(0, r * 0.1, r, r, alpha('#1d0f16', 0.35)) +
  ellipse(0, 0, r, r, sheen(colours), edge(rim, r * 0.1)) +
  ellipse(0, -r * 0.42, r * 0.62, r * 0.3, alpha('#ffffff', 0.3)) +
  body

/** A ribbon behind a title; its middle is the origin. */
export const ribbon = (m: Metal = lacquer) =>
  each([1, -1], s =>
    group(
      cel(
        'M120,-18 C200,-50 250,-30 288,-56 C280,-20 292,0 270,24 C220,10 180,30 120,26Z',
        m.base,
        stroke('M130,4 C190,-10 230,0 274,-16', gold.base, 5),
      ),
      `transform="scale(${s} 1)"`,
    ),
  ) +
  path('M-190,-40 Q0,-72 190,-40 L178,38 Q0,10 -178,38Z', linear([m.light, m.base, m.deep]), edge(gold.base, 5)) +
  path('M-178,-30 Q0,-60 178,-30 L169,28 Q0,1 -169,28Z', 'none', edge(alpha(gold.light, 0.45), 2))

/** A scalloped seal for prices and ranks; its middle is the origin. */
export function rosette(r: number, colour: string, points = 14): string {
  const rim = Array.from({ length: points * 2 }, (_, i) => {
    const a = (i * Math.PI) / points,
      d = i % 2 ? r * 0.88 : r
    return `${(Math.sin(a) * d).toFixed(1)},${(-Math.cos(a) * d).toFixed(1)}`
  })
  return (
    path(
      `M${rim.join('L')}Z`,
      linear([tint(colour, 0.35), colour, shade(colour, 0.3)]),
      `stroke="${shade(colour, 0.65)}" stroke-width="2.5" stroke-linejoin="round"`,
    ) + ellipse(0, 0, r * 0.74, r * 0.74, 'none', edge(alpha(gold.light, 0.8), 2))
  )
}

/** A tag with a swallow tail that hangs from its upper edge; (0, 0) is its upper left corner. */
export const pennant = (w: number, h: number, colour: string, body = '') =>
  path(
    `M1,1 H${w - 1} V${h - 2} L${w / 2},${h - w * 0.24} L1,${h - 2}Z`,
    linear([tint(colour, 0.3), colour, shade(colour, 0.25)]),
    edge(shade(colour, 0.6), 2.5),
  ) +
  stroke(`M6,4 V${h - 12} M${w - 6},4 V${h - 12}`, alpha(gold.light, 0.7), 2) +
  body

/** A ribbon across the upper left corner of a cell. */
export const cornerTag = (words: string, size: number, colour = lacquer.base): string =>
  path(
    `M2,${size * 0.42} L${size * 0.42},2 H${size} L2,${size}Z`,
    linear([tint(colour, 0.25), colour, shade(colour, 0.25)], 45),
    edge(shade(colour, 0.55), 2),
  ) +
  stroke(`M3,${size * 0.93} L${size * 0.93},3`, gold.light, 1.8) +
  `<g transform="translate(${size * 0.36} ${size * 0.36}) rotate(-45)">` +
  say(0, 0, words, { size: Math.min(size * 0.29, (size * 0.72) / words.length), align: 'middle', colour: '#fff8e0' }) +
  '</g>'

/** A fat arrow to the right, its middle on the origin; turn it for the other directions. */
type Metal = { light: string; base: string; deep: string }
export const arrow = (w: number, h: number, colour: Metal = gold) =>
  path(
    `M${-w / 2},${-h * 0.22} H${w * 0.02} V${-h / 2} L${w / 2},0 L${w * 0.02},${h / 2} V${h * 0.22} H${-w / 2}Z`,
    sheen(colour),
    `stroke="${shade(colour.deep, 0.5)}" stroke-width="2.5" stroke-linejoin="round"`,
  )
/** A light arrowhead: page turners and "more below" signs. */
export const chevron = (w: number, h: number, colour: Metal = gold) =>
  path(
    `M${-w / 2},${-h / 2} L${w / 2},0 L${-w / 2},${h / 2} L${-w * 0.12},0Z`,
    sheen(colour),
    `stroke="${shade(colour.deep, 0.5)}" stroke-width="3" stroke-linejoin="round"`,
  )
export const tick = (colour = '#7cc247') => {
  const d = 'M-20,2 L-6,16 L20,-14'
  return stroke(d, shade(colour, 0.65), 15) + stroke(d, '#f6ffe0', 11) + stroke(d, colour, 7)
}
export const padlock = () =>
  stroke('M-13,-4 v-10 a13,13 0 0 1 26,0 v10', '#5a3f22', 10) +
  stroke('M-13,-4 v-10 a13,13 0 0 1 26,0 v10', '#c9a76a', 5.5) +
  rect(-20, -5, 40, 30, 5, linear(['#f0d8a0', '#c99a55', '#94683a']), edge('#5a3f22', 2.5)) +
  ellipse(0, 8, 4, 5, '#4a3019') +
  stroke('M0,10 v6', '#4a3019', 3)
