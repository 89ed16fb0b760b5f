/** What the tables of this folder are made of, and the drawings that many of them share. */
import { glyph, goods } from '../items'
import { props } from '../props'
import { bust, figure, standing } from '../hero/hero'
import { roster } from '../hero/roster'
import { cutOut } from '../press/render'
import { alpha, gold, ink, lacquer, mix, paper, shade, tint } from '../palette'
import { type Mood, view } from '../scene'
import { at, clip, each, edge, ellipse, group, linear, radial, rect } from '../svg'
import { brush, medallion, say, sideTab } from '../ui'

export interface Picture {
  size: [width: number, height: number]
  /** Nine-slice margins: top, right, bottom, left. */
  slice?: [number, number, number, number]
  /** How many frames of this size stand one below the other: 2 (plain, chosen) for everything that can be selected. */
  states?: number
  draw: (state: number) => string
}
/** Pictures by file name; `index.ts` says in which folder each table lies. */
export type Pictures = Record<string, Picture>

export const even = (margin: number): Picture['slice'] => [margin, margin, margin, margin]
/** A family: one picture for each row of a list. */
export const family = <T>(
  rows: readonly T[],
  name: (row: T, index: number) => string,
  make: (row: T, index: number) => Picture,
): Pictures => Object.fromEntries(rows.map((row, i) => [name(row, i), make(row, i)]))
/** The same for names with a number: "tab1.png", "tab2.png" ... */
export const numbered = <T>(name: string, rows: readonly T[], make: (row: T, index: number) => Picture, first = 1): Pictures =>
  family(rows, (_, i) => name.replace('#', String(i + first)), make)

/** A sign by name: a thing drawn by hand, or a library glyph in the given colour. */
export const art = (name: string, colour = gold.base, size = 84): string => {
  const drawn = goods[name] ?? props[name]
  return drawn ? at(0, 0, drawn(), size / 92) : glyph(name, colour, size)
}
export const hero = (name: string) => roster.find(h => h.name === name) ?? roster[0]
/** A hero of the roster with the feet at the point, looking right, or left with `left`. */
export const stand = (name: string, x: number, y: number, size = 1, left = false) =>
  `<g transform="translate(${x} ${y}) scale(${left ? -size : size} ${size})">${figure(hero(name))}</g>`
/** A hero from the chest up with the face at the point; every build comes out at the same size. */
export const face = (name: string, x: number, y: number, size = 1, left = false) =>
  `<g transform="translate(${x} ${y})${left ? ' scale(-1 1)' : ''}">${bust(hero(name), standing, size)}</g>`
/** Something drawn about its foot, on a picture of that size: whole, and no larger than `most`. */
export function whole(figure: string, w: number, h: number, foot: number, most: number): string {
  const { left, top, pixels } = cutOut(figure),
    scale = Math.min(most, (w - 10) / pixels.width, (foot - 10) / -top)
  return at(w / 2 - (left + pixels.width / 2) * scale, Math.min(foot, h - 5 - (top + pixels.height) * scale), figure, scale)
}
export const crop = (w: number, h: number, body: string, r = 0) => group(body, `clip-path="${clip(rect(0, 0, w, h, r, '#000'))}"`)

/** Words that run down a hanging tag, plain and chosen. */
export const sideTabs = (files: Record<string, string>, w = 80, h = 146): Pictures =>
  family(
    Object.entries(files),
    ([file]) => file,
    ([, words]) => ({ size: [w, h], states: 2, draw: on => sideTab(words, !!on, w, h) }),
  )

/** A sign with its word for a tab of the wide hubs. */
export const tabSign = (sign: string, word: string, colour = lacquer.base): Picture => ({
  size: [104, 126],
  draw: () =>
    ellipse(52, 50, 40, 40, radial([alpha(tint(colour, 0.7), 0.95), alpha(colour, 0.5), alpha(colour, 0)])) +
    at(52, 48, art(sign, tint(colour, 0.35), 78)) +
    say(52, 106, word, {
      size: Math.min(27, 104 / word.length),
      title: true,
      align: 'middle',
      colour: '#fff6d6',
      outline: '#3a1d1c',
      width: 6,
    }),
})

export interface Poster {
  mood: Mood
  /** Left out where the layout writes it. */
  title?: string
  note?: string
  hero?: string
  /** Goods and signs before the hero; the first is the largest and names the event. */
  pile?: string[]
  seed?: number
  /** The title stands in the upper corner and leaves the rest of the left side to the layout. A number says how far down its middle is. */
  high?: boolean | number
}
/** A wide strip with a brush title on the left and a hero with goods on the right, over a landscape. */
export function poster(
  w: number,
  h: number,
  { mood, title = '', note, hero: who, pile = [], seed = title.charCodeAt(0) || 7, high }: Poster,
  isCard = false,
): string {
  const size = Math.min(high ? 50 : 96, h * 0.44, (w * (pile.length > 1 ? 0.37 : 0.46)) / title.length),
    tall = Math.min(h, w * 0.4)
  const glow = mood === 'night' || mood === 'demon' || mood === 'dusk' ? 0.45 : 0.8
  return crop(
    w,
    h,
    view(w, h, mood, { seed, horizon: 0.84, light: 0.74, tall: 2.1 }) +
      ellipse(w * 0.76, h * 0.5, w * 0.24, h * 0.7, radial([alpha('#fff6d2', glow), alpha('#fff6d2', 0)])) +
      rect(0, 0, w * 0.62, h, 0, linear([alpha(ink, 0.42), alpha(ink, 0)], 0)) +
      (who ? face(who, w * 0.83, h - tall * 0.4, tall / 225, true) : '') +
      each(pile, (p, i) => {
        const size = tall * (i ? 0.46 : 0.72)
        return at(w * 0.83 - (who ? 0.86 : 0.3) * tall - i * 0.5 * tall, h - size * 0.5 - 8, art(p, gold.base, size))
      }) +
      (title &&
        at(w * 0.045 + (title.length * size * 1.04) / 2, high ? (high === true ? 46 : high) : h * (note ? 0.4 : 0.5), brush(title, size))) +
      (note
        ? say(w * 0.05, high ? 92 : h * 0.78, note, {
            size: Math.max(19, Math.min(26, h * 0.16)),
            colour: '#fff8e0',
            outline: '#4a2420',
            width: 4,
          })
        : '') +
      (isCard
        ? rect(3, 3, w - 6, h - 6, 15, 'none', edge(gold.deep, 6)) + rect(2.5, 2.5, w - 5, h - 5, 16, 'none', edge(gold.light, 2))
        : rect(0, h - 5, w, 5, 0, gold.deep) + rect(0, h - 5, w, 2.5, 0, gold.light)),
    isCard ? 18 : 0,
  )
}
/** @param areCards they stand alone, and have a frame all around */
export const posters = (w: number, h: number, files: Record<string, Poster>, areCards = false): Pictures =>
  family(
    Object.entries(files),
    ([file]) => file,
    ([, look]) => ({ size: [w, h], draw: () => poster(w, h, look, areCards) }),
  )

/** A round button with its sign and word. */
export const entry = (sign: string, word: string, colour = '#d9b98a'): Picture => ({
  size: [84, 88],
  draw: () => at(42, 40, medallion(art(sign, colour === '#d9b98a' ? '#b97a4f' : gold.base), word, colour)),
})
/** Brush letters as a picture of their own. */
export const title = (words: string, size: number): Picture => {
  const w = Math.ceil(words.length * size * 1.05 + size * 0.45),
    h = Math.ceil(size * 1.4)
  return { size: [w, h], draw: () => at(w / 2, h * 0.5, brush(words, size)) }
}
/** A dark plate with faded ends, for captions over painted ground. */
export const plate = (w: number, h: number, colour = ink, strength = 0.8) =>
  rect(
    0,
    0,
    w,
    h,
    0,
    linear(
      [
        [alpha(colour, 0), 0],
        [alpha(colour, strength), 0.18],
        [alpha(colour, strength), 0.82],
        [alpha(colour, 0), 1],
      ],
      0,
    ),
  )
/** A glowing dark veil over an icon. */
export const veil = (w: number, h: number, r = 12, strength = 0.62) => rect(0, 0, w, h, r, alpha('#1c1218', strength))
export const ring = (w: number, h: number, r: number, colour = gold.base, width = 5) =>
  rect(width, width, w - width * 2, h - width * 2, r, 'none', edge(shade(colour, 0.55), width + 2.5)) +
  rect(width, width, w - width * 2, h - width * 2, r, 'none', edge(tint(colour, 0.25), width - 1))
/** A row of a list: a strip of paper with a fine double rim. */
export const row = (w: number, h: number, colour = paper.light, rim = paper.edge) =>
  rect(3, 5, w - 6, h - 7, 12, alpha('#5a3a1c', 0.28)) +
  rect(2, 2, w - 4, h - 7, 12, linear([tint(colour, 0.4), colour, mix(colour, paper.deep, 0.5)]), edge(rim, 2.5)) +
  rect(8, 8, w - 16, h - 19, 8, 'none', edge(alpha(rim, 0.35), 1.6))
