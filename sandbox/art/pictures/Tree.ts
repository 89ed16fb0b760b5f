/** Fruits of the bodhi tree, green and ripe. */
import { alpha, gold, tint } from '../palette'
import { at, ellipse, radial, stroke } from '../svg'
import { cel } from '../paint'
import { numbered } from './picture'

/**
 * The fruits differ in colour alone; the position in the list numbers the file.
 */
export const Tree = numbered('Fruits#.png', ['#f2a03a', '#cfd45a', '#e0577a'], colour => ({
  size: [100, 100],
  // The order matters: the glow lies behind the fruit, the stem starts at 0,-24 in the dip of its
  // top, and the leaf, painted after the stem, covers the stem's upper end.
  draw: () =>
    ellipse(50, 54, 48, 46, radial([alpha('#fff3b0', 0.85), alpha('#ffd25a', 0)])) +
    at(
      50,
      56,
      cel(
        'M0,-24 C24,-36 42,-14 34,12 C28,32 12,36 0,34 C-12,36 -28,32 -34,12 C-42,-14 -24,-36 0,-24Z',
        colour,
        ellipse(-12, -4, 9, 13, alpha('#ffffff', 0.45)) + ellipse(12, 18, 22, 16, alpha('#a83a2a', 0.2)),
      ) +
        stroke('M0,-24 Q2,-36 8,-42', '#6a4a2a', 5) +
        cel('M6,-38 C14,-52 34,-50 38,-40 C28,-30 14,-30 6,-38Z', '#7cb356', '', 2.6) +
        stroke('M-20,-12 Q-18,-20 -10,-22', tint(gold.light, 0.5), 3.4),
    ),
}))
