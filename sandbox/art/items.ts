/** Item icons: quality frames, badges and portraits, library glyphs painted to match, and the lookup of every hand-drawn thing. */
import { createRequire } from 'node:module'
import { at, blur, clip, define, each, edge, ellipse, group, linear, path, radial, rect, stroke } from './svg'
import { alpha, gold, mix, quality, shade, tint } from './palette'
import { say } from './ui'
import { bust, camps, type Hero } from './hero/hero'
import { roster } from './hero/roster'
import { goods } from './goods'
import { sheen } from './paint'
import { equipment, gear } from './equipment'
import { artifactIcon, fairy, rune, soul } from './treasures'
export { camps, equipment, goods }

/**
 * Read through require because this is JSON from a package, which a plain import in an ES module
 * doesn't load. It is parsed once, on import.
 */
const glyphs = createRequire(import.meta.url)('@iconify-json/game-icons/icons.json').icons as Record<string, { body: string }>
/** A library glyph as a gilded relief, centred, `size` wide: dark edge, metal fill, lit upper half. */
export function glyph(name: string, colour = gold.base, size = 84): string {
  // The library's shapes are filled with currentColor, so replacing that word lets one body be
  // painted twice, as rim and as metal. An unknown name throws here.
  const paint = (fill: string) => glyphs[name].body.replace(/currentColor/g, fill)
  // User space makes one ramp run over the whole 512-unit glyph; by default each path in it would
  // start a ramp of its own.
  const metal = define(
    'linearGradient',
    'gradientUnits="userSpaceOnUse" x1="0" y1="30" x2="0" y2="480"',
    `<stop offset="0" stop-color="${tint(colour, 0.75)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, 0.4)}"/>`,
  )
  // Transforms apply from right to left: the glyph is first centred on 0,0, then scaled. At size
  // 84 the rim's 34 units become about 5.6, and the metal on top hides the inner half, so some 2.8
  // stick out beyond the shape.
  return `<g transform="scale(${size / 512}) translate(-256 -256)"><g stroke="${shade(colour, 0.8)}" stroke-width="34" stroke-linejoin="round">${paint(shade(colour, 0.8))}</g>${paint(metal)}</g>`
}

/** The quality frame, 120 x 120; the picture inside keeps to 104. */
export function frame(q: number): string {
  const c = quality[q],
    inner = 'M14,8 H106 Q112,8 112,14 V106 Q112,112 106,112 H14 Q8,112 8,106 V14 Q8,8 14,8Z'
  // Painted from the back: shadow, rim, panel, then gloss and waves clipped to the panel.
  // Qualities above 2 also get gold corners, one shape turned by quarters.
  return (
    rect(3, 6, 114, 113, 15, alpha('#1d0f16', 0.35), `filter="${blur(3)}"`) +
    rect(2, 2, 116, 116, 15, linear([tint(c.light, 0.5), c.base, c.deep]), edge(shade(c.deep, 0.45), 3)) +
    path(
      inner,
      radial([mix(c.light, c.base, 0.25), mix(c.base, c.deep, 0.35), shade(c.deep, 0.3)], 0.5, 0.4, 0.75),
      edge(shade(c.deep, 0.3), 2),
    ) +
    group(
      ellipse(60, 20, 70, 34, alpha('#ffffff', 0.17)) +
        stroke(
          'M8,84 q14,-12 28,0 q14,12 28,0 q14,-12 28,0 q14,12 28,0 M8,98 q14,-12 28,0 q14,12 28,0 q14,-12 28,0 q14,12 28,0',
          alpha('#ffffff', 0.13),
          3,
        ),
      `clip-path="${clip(`<path d="${inner}"/>`)}"`,
    ) +
    (q > 2
      ? each(
          [
            [11, 11, 0],
            [109, 11, 90],
            [109, 109, 180],
            [11, 109, 270],
          ],
          ([x, y, t]) => at(x, y, path('M-8,4 Q-8,-8 4,-8 H13 L-8,13Z', linear([gold.light, gold.base]), edge(gold.dark, 2)), 1, t),
        )
      : '')
  )
}
/** Things by kind and name; a quality colours those that come in several colours. Equipment is named by its tier, 1 to 5. */
const kinds = {
  // Compared with undefined, not tested for truth, so that a quality of 0 is still looked up.
  goods: (name: string, q?: number, word?: string) => goods[name](q === undefined ? undefined : tint(quality[q].base, 0.2), word),
  // Names arrive as text, so the tier "3" becomes 3 here; the quality that item passes along is
  // ignored.
  weapon: (tier: string) => gear('weapon', +tier),
  cloth: (tier: string) => gear('cloth', +tier),
  helmet: (tier: string) => gear('helmet', +tier),
  shoes: (tier: string) => gear('shoes', +tier),
  rune: (name: string, q = 3) => rune(name, quality[q].base),
  soul: (name: string, q = 2) => soul(name, quality[q].base),
  fairy,
  artifact: artifactIcon,
  // The name must match the roster exactly. The exclamation mark checks nothing, so an unknown one
  // fails inside shard.
  fragment: (name: string) => shard(roster.find(h => h.name === name)!),
}
export type Kind = keyof typeof kinds

/** The picture of a thing: item('fairy', 'gourd'). */
export const item = (kind: Kind, name: string, q?: number, word?: string): string => kinds[kind](name, q, word)

/**
 * Camps count from 1, the array from 0. All sizes follow r, but the outer ring goes past it: at 17
 * it reaches about 19.2, so leave that room.
 */
export const campBadge = (camp: number, r = 17): string =>
  ellipse(
    0,
    0,
    r,
    r,
    linear([tint(camps[camp - 1].colour, 0.5), camps[camp - 1].colour, shade(camps[camp - 1].colour, 0.35)]),
    `stroke="${gold.light}" stroke-width="${r * 0.14}"`,
  ) +
  ellipse(0, 0, r * 1.08, r * 1.08, 'none', `stroke="${shade(camps[camp - 1].colour, 0.7)}" stroke-width="${r * 0.1}"`) +
  say(0, 0, camps[camp - 1].name, {
    size: r * 1.25,
    align: 'middle',
    title: true,
    colour: '#fff8e0',
    outline: shade(camps[camp - 1].colour, 0.65),
    width: r * 0.22,
  })

/** A fragment of a hero: the portrait on a broken piece of jade tablet. */
function shard(hero: Hero): string {
  const c = camps[hero.camp - 1].colour,
    piece = 'M-38,-42 L10,-44 L18,-36 L40,-40 L41,-12 C54,-18 54,14 41,9 L40,36 L16,42 L6,36 L-36,43 L-40,10 C-26,14 -26,-14 -40,-9Z'
  // The strokes narrow from 9 to 6 to 3 along one outline, so each leaves 1.5 of the one below in
  // view on the outside. The portrait is clipped and lies under the gold, which hides its cut
  // edge.
  return (
    path(piece, shade(c, 0.6), `stroke="${shade(c, 0.75)}" stroke-width="9" stroke-linejoin="round"`) +
    group(
      ellipse(0, 0, 62, 62, radial([tint(c, 0.7), c, shade(c, 0.35)])) +
        at(3, 2, bust(hero, { weapon: { turn: 90 } }, 0.46)) +
        path('M-50,-50 H20 L-50,20Z', alpha('#ffffff', 0.16)),
      `clip-path="${clip(`<path d="${piece}"/>`)}"`,
    ) +
    stroke(piece, gold.dark, 6) +
    stroke(piece, gold.light, 3)
  )
}
/** A skill: a bright sign on a round of its own colour. */
export const skill = (sign: string, colour: string, level = 0): string =>
  ellipse(45, 48, 44, 44, alpha('#1d0f16', 0.35)) +
  ellipse(45, 45, 44, 44, sheen(gold), edge(gold.dark, 2.5)) +
  ellipse(45, 45, 37, 37, radial([tint(colour, 0.5), colour, shade(colour, 0.6)], 0.5, 0.35, 0.7), edge(shade(colour, 0.75), 2.5)) +
  at(45, 45, glyph(sign, tint(colour, 0.75), 56)) +
  (level
    ? ellipse(76, 76, 13, 13, '#3a2430', edge(gold.base, 2)) + say(76, 76, level, { size: 18, align: 'middle', colour: '#fff3cf' })
    : '')
