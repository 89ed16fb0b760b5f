/** Things that name an event or a feature on its banner. All are drawn around the origin, within 46 to each side, like the goods. */
import { altar, portal, tent } from './buildings'
import { goods } from './goods'
import { weapons } from './hero/gear'
import { glyph } from './items'
import { glint } from './paint'
import { jade, lacquer } from './palette'
import { greatTree, hall } from './scene'
import { at, each } from './svg'
import { star } from './ui'

export const props: Record<string, () => string> = {
  pagoda: () => at(0, 46, hall(74, 4, 'teal', 26), 0.42),
  tent: () => at(0, 42, tent(), 0.46),
  portal: () => at(0, 44, portal(), 0.46),
  // The sparks stand at heights -34, -44 and -34, since only the middle one has an odd index.
  anvil: () =>
    glyph('anvil', '#8f9aa6', 84) + each([-24, 2, 22], (x, i) => at(x, -34 - (i % 2) * 10, glint(0, 0, 1.1, '#fff3b0', '#e8923a'))),
  // Both blades are turned by 42 degrees in opposite directions from feet at -26 and 26, so they
  // cross; the sabre is drawn last and lies in front.
  swords: () => at(-26, 36, weapons.sword(lacquer.base), 0.5, 42) + at(26, 36, weapons.sabre(jade.base), 0.5, -42),
  // Scaled by 0.2, the crown's top, 360 + 104 * 0.82 + 4 or about 449 high, ends near -44. The
  // coins are placed in the units of the finished picture, not in those of the tree, and come
  // after it to hang in front.
  moneyTree: () =>
    at(
      0,
      46,
      greatTree(
        [
          [-120, -280, 80],
          [0, -360, 104],
          [120, -290, 80],
        ],
        '#6fae5a',
        3,
      ),
      0.2,
    ) +
    each(
      [
        [-24, -10],
        [22, -12],
        [0, -34],
        [-6, -6],
      ],
      ([x, y]) => at(x, y, goods.coin(), 0.2),
    ),
  shiningStars: () => star(-4, 4, 34) + star(28, -26, 17) + star(-32, -30, 13, '#ea5a3c'),
  altar: () => at(0, 44, altar(), 0.42),
}
