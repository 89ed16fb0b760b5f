/** The tower of all and the five towers of the races: floor plates, platforms and the seal. */
import { glyph } from '../items'
import { alpha, gold, ink, lacquer, shade, tint } from '../palette'
import { at, edge, ellipse, linear, path, radial, stroke } from '../svg'
import { knob, say } from '../ui'
import { family, type Pictures } from './picture'

/**
 * Each row yields two pictures, a plate and a platform: 'ta' becomes 'tadi.png' and 'ta.png'. The
 * colours are parsed by tint() and shade(), so they need six hex digits.
 */
const races: [file: string, colour: string][] = [
  ['ta', '#3f94ad'],
  ['ren', '#c98a3c'],
  ['xian', '#4aa4b8'],
  ['yao', '#5f9a4c'],
  ['shen', '#d0962c'],
  ['mo', '#8d3f7c'],
]
export const RaceTower: Pictures = {
  'btn.png': { size: [60, 62], draw: () => at(30, 29, knob(27, glyph('scroll-unfurled', '#a24a0a', 36))) },
  'fengzi.png': {
    size: [170, 170],
    // The same cross is drawn twice: a dark band of 13, then pale dashes of 7 on it, which look
    // like the links of a chain. The paper follows because it must hide the crossing at (85, 85).
    draw: () =>
      stroke('M6,10 L164,160 M164,10 L6,160', shade('#8a7a6a', 0.5), 13) +
      stroke('M6,10 L164,160 M164,10 L6,160', '#a99a86', 7, 'stroke-dasharray="14 6"') +
      path('M48,26 H122 V144 L85,130 L48,144Z', linear(['#fbe59a', '#e9b84a']), edge('#8a5a1c', 3)) +
      say(85, 82, '封', { size: 62, title: true, align: 'middle', colour: lacquer.base }),
  },
  ...family(
    races,
    ([file]) => `${file}di.png`,
    ([, c]) => ({
      size: [270, 66],
      // The inner line runs 8 units inside the upper and lower edges and shares their middle at y
      // 32; a change of height has to keep both centred.
      draw: () =>
        path('M30,3 H240 L266,32 L240,61 H30 L4,32Z', linear([tint(c, 0.35), c, shade(c, 0.35)]), edge(gold.light, 3)) +
        path('M36,11 H234 L254,32 L234,53 H36 L16,32Z', 'none', edge(alpha('#ffffff', 0.4), 2)),
    }),
  ),
  ...family(
    races,
    ([file]) => `${file}.png`,
    ([, c]) => ({
      size: [190, 70],
      // The side is the part of the lower disc that the top, 7 units higher, leaves free. Its
      // shades come from the race's colour, while the gold ring is the same for all.
      draw: () =>
        ellipse(95, 40, 90, 27, alpha(ink, 0.3)) +
        ellipse(95, 36, 88, 26, linear([tint(c, 0.2), shade(c, 0.4)]), edge(shade(c, 0.7), 3)) +
        ellipse(95, 29, 86, 24, radial([tint(c, 0.85), tint(c, 0.4)]), edge(shade(c, 0.55), 3)) +
        ellipse(95, 29, 62, 15, 'none', edge(alpha(gold.deep, 0.8), 3)),
    }),
  ),
}
