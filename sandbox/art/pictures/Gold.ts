/** The money tree popup. */
import { goods } from '../items'
import { alpha, gold, lacquer } from '../palette'
import { cloud, greatTree } from '../scene'
import { at, each, edge, ellipse, radial, rect, times } from '../svg'
import { random } from '../../random'
import { brush, closeButton, field, mountedFace, stamp } from '../ui'
import type { Pictures } from './picture'

/**
 * One generator serves all coins, and its calls are used up in order: three for a coin, namely
 * cluster, angle and distance. One more call in between would shift the coins that follow.
 */
const next = random(31)
/**
 * Clusters of leaves as x, y and radius, measured from the foot of the tree, with y negative
 * upwards. The tree and the coins both read this list, so the coins stay among the leaves when it
 * changes.
 */
const crown = [
  [-150, -280, 72],
  [150, -290, 74],
  [-96, -344, 84],
  [98, -350, 84],
  [0, -400, 92],
  [-40, -290, 76],
  [50, -296, 74],
]
/**
 * The coins are scattered once, as the module loads, so drawing the tree again gives the same
 * coins.
 */
const coins = times(19, () => {
  const [x, y, r] = crown[(next() * crown.length) | 0],
    a = next() * 6.3,
    d = next() * r * 0.9
  // The distance stays below 0.9 of the radius and the height is pressed to 0.8. For the cluster
  // at (0, -400) with radius 92, an angle of 0 and a distance draw of 0.5 give d = 41.4 and a coin
  // at (41, -400).
  return at(+(x + Math.cos(a) * d).toFixed(0), +(y + Math.sin(a) * d * 0.8).toFixed(0), goods.coin(), 0.36)
})
export const Gold: Pictures = {
  'tree.png': {
    size: [736, 898],
    draw: () =>
      mountedFace(4, 150, 728, 740) +
      cloud(120, 590, 1.1) +
      cloud(610, 596, 1.2) +
      at(
        368,
        580,
        ellipse(0, -250, 320, 260, radial([alpha('#fff3b0', 0.9), alpha('#ffd25a', 0)])) +
          ellipse(0, 4, 190, 26, '#e0b25a', edge(gold.dark, 3)) +
          greatTree(crown, '#8fc46a', 8) +
          coins +
          each(
            [
              [-110, -6],
              [96, -4],
              [-40, 10],
              [34, 14],
            ],
            ([x, y]) => at(x, y, goods.ingot(), 0.5),
          ),
      ) +
      at(368, 92, brush('摇钱树', 104, undefined, lacquer.dark)) +
      each([40, 262, 484], x => field(x, 634, 212, 190)),
  },
  'bg.png': {
    size: [180, 46],
    slice: [16, 24, 16, 50],
    // The slice goes top, right, bottom, left: the 50 on the left holds the whole coin, which is
    // centred at x 25.
    draw: () => rect(1, 1, 178, 44, 22, alpha('#180f14', 0.7), edge(gold.base, 2.2)) + at(25, 23, goods.coin(), 0.44),
  },
  'get.png': { size: [150, 90], draw: () => at(75, 45, stamp('已用完', 33, '#6a5a4a')) },
  'close.png': { size: [64, 68], draw: () => at(32, 32, closeButton(30)) },
}
