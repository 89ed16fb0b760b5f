/** Frames under icons: quality, runes, fairies, skills and places of a line-up. */
import { frame, glyph } from '../items'
import { alpha, gold, quality, shade, tint } from '../palette'
import { at, edge, ellipse, group, linear, path, radial, rect, times } from '../svg'
import { sheen } from '../paint'
import { padlock } from '../ui'
import { numbered, type Pictures } from './picture'

const slot = { light: '#f3e4c4', base: '#d9c08f', deep: '#b3905c' }
/** What belongs into an empty setting; small enough to vanish behind a lock. */
const trace = (sign: string) => group(at(60, 60, glyph(sign, '#e2c897', 46)), 'opacity=".45"')
/** An octagonal setting for runes; quality 0 is the empty one. */
const rune = (q: number) => {
  const c = q ? quality[q] : slot,
    shape = (d: number) =>
      `M${36 + d * 0.4},${3 + d} H${84 - d * 0.4} L${117 - d},${36 + d * 0.4} V${84 - d * 0.4} L${84 - d * 0.4},${117 - d} H${36 + d * 0.4} L${3 + d},${84 - d * 0.4} V${36 + d * 0.4}Z`
  return (
    path(shape(0), linear([tint(c.light, 0.4), c.base, c.deep]), edge(shade(c.deep, 0.5), 3)) +
    path(
      shape(9),
      radial([q ? shade(c.base, 0.35) : '#c9ad7a', q ? shade(c.deep, 0.55) : '#a3834f'], 0.5, 0.4, 0.7),
      edge(shade(c.deep, 0.3), 2),
    ) +
    times(4, i => at(60, 60, path('M0,-55 l6,6 l-6,6 l-6,-6Z', linear([gold.light, gold.base]), edge(gold.dark, 1.8)), 1, i * 90)) +
    (q ? '' : trace('rune-stone'))
  )
}
/** A round setting with petals for fairies. */
const fairy = (q: number) => {
  const c = q ? quality[q] : slot
  return (
    times(8, i =>
      at(60, 60, path('M-20,-38 Q0,-68 20,-38Z', linear([tint(c.light, 0.3), c.base]), edge(shade(c.deep, 0.45), 2.5)), 1, i * 45),
    ) +
    ellipse(60, 60, 49, 49, linear([tint(c.light, 0.4), c.base, c.deep]), edge(shade(c.deep, 0.5), 3)) +
    ellipse(
      60,
      60,
      41,
      41,
      radial([q ? shade(c.base, 0.3) : '#c9ad7a', q ? shade(c.deep, 0.55) : '#a3834f'], 0.5, 0.4, 0.7),
      edge(shade(c.deep, 0.3), 2),
    ) +
    (q ? '' : trace('handheld-fan'))
  )
}
const place = () =>
  rect(2, 2, 116, 116, 15, alpha('#c9a86f', 0.5), edge(alpha('#a87c44', 0.42), 2.4)) + rect(10, 10, 100, 100, 9, alpha('#9c7440', 0.22))
export const grid: Pictures = {
  ...numbered('bg_qua#.png', quality, (_, q) => ({ size: [120, 122], slice: [24, 24, 24, 24], draw: () => frame(q) }), 0),
  ...numbered('bg_Rune#.png', quality, (_, q) => ({ size: [120, 120], draw: () => rune(q) }), 0),
  ...numbered('bg_fairy#.png', quality, (_, q) => ({ size: [120, 120], draw: () => fairy(q) }), 0),
  'bg_skill.png': {
    size: [120, 120],
    draw: () =>
      ellipse(60, 62, 57, 57, alpha('#1d0f16', 0.4)) +
      ellipse(60, 60, 56, 56, sheen(gold), edge(gold.dark, 3)) +
      ellipse(60, 60, 47, 47, radial(['#6a5a66', '#33242a']), edge(gold.dark, 2.5)),
  },
  // about the icon that is chosen
  'chosen.png': {
    size: [132, 132],
    draw: () => rect(5, 5, 122, 122, 19, 'none', edge(gold.dark, 9)) + rect(5, 5, 122, 122, 19, 'none', edge('#ffe27a', 5)),
  },
  // where an icon may come, and a place of the line-up that the formation keeps closed
  'empty.png': { size: [120, 120], draw: place },
  'bg_Position.png': { size: [120, 120], draw: () => place() + at(60, 60, group(padlock(), 'opacity=".7"'), 1.1) },
}
