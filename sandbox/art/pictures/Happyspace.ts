/** Cross-server domains: their rows, seals, pedestals and side buttons. */
import { alpha, gold, jade, lacquer, shade, wood } from '../palette'
import { hall, type Mood, view } from '../scene'
import { at, edge, ellipse, linear, rect } from '../svg'
import { column } from '../ui'
import { crop, entry, numbered, type Pictures } from './picture'

/**
 * The order decides the file numbers. The player's own domain is put before these for the grounds
 * and after them for the words, so a domain's ground and its word carry different numbers.
 */
const domains: [name: string, mood: Mood][] = [
  ['云谷', 'heaven'],
  ['雪域', 'snow'],
  ['枫林', 'autumn'],
  ['夜泽', 'night'],
  ['赤渊', 'demon'],
]
const own: (typeof domains)[number] = ['本府', 'day']
export const Happyspace: Pictures = {
  // the first ground is that of the player's own domain, and the last word
  ...numbered('bg#.png', [own, ...domains], ([, mood], i) => ({
    size: [630, 160],
    // The pale veil fades out by x 420 and lies under the hall, so the hall keeps its full colour.
    // The six roof colours go by index with the six grounds, the own domain first; a further
    // domain needs a colour here too.
    draw: () =>
      crop(
        626,
        156,
        view(630, 160, mood, { seed: i * 6 + 2, horizon: 0.82, tall: 1.9 }) +
          rect(0, 0, 420, 160, 0, linear([alpha('#fff8e6', 0.82), alpha('#fff8e6', 0)], 0)) +
          at(330, 140, hall(96, 2, (['gold', 'teal', 'violet', 'red', 'violet', 'red'] as const)[i], 32), 0.9),
        14,
      ) + rect(3, 3, 624, 153, 13, 'none', edge(gold.deep, 4)),
  })),
  ...numbered('zi#.png', [...domains, own], ([name]) => ({
    size: [62, 120],
    // The own domain is known by its name and gets red, the others jade: renaming it in the list
    // alone would turn it green. Two characters 44 apart, at y 38 and 82, are centred on 60, the
    // middle of the strip.
    draw: () =>
      rect(
        4,
        4,
        54,
        112,
        10,
        linear([name === '本府' ? lacquer.light : jade.base, name === '本府' ? lacquer.deep : jade.deep]),
        edge(gold.base, 3),
      ) + column(31, 38, name, { size: 38, title: true, colour: '#fff3cf', outline: shade(wood.dark, 0.2), width: 6 }, 44),
  })),
  'taizi1.png': {
    size: [200, 84],
    // Two discs 10 units apart make the thickness: the lower grey one shows as the side below the
    // pale top.
    draw: () =>
      ellipse(100, 48, 94, 28, alpha('#1d0f16', 0.35)) +
      ellipse(100, 44, 92, 28, linear(['#8fa5ab', '#4f6878']), edge('#22384a', 3)) +
      ellipse(100, 34, 90, 25, linear(['#f3ead0', '#c9b58a']), edge('#22384a', 3)) +
      ellipse(100, 34, 66, 16, 'none', edge(alpha(jade.deep, 0.8), 3.4)),
  },
  'shouyi.png': entry('coin', '收益', '#c9772f'),
  'xuanceng.png': entry('stairs-goal', '选层', jade.deep),
}
