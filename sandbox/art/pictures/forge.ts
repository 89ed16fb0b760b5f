/** What shines at the forge: light on its way to what is made, and the ring of the smelting points. */
import { alpha, gold } from '../palette'
import { edge, ellipse, linear, rect } from '../svg'
import type { Pictures } from './picture'

export const forge: Pictures = {
  'light.png': {
    size: [120, 20],
    draw: () =>
      rect(0, 3, 120, 14, 7, linear([alpha('#fff3b0', 0), alpha('#ffd75a', 0.9), alpha('#fff3b0', 0)])) +
      rect(0, 8, 120, 4, 2, linear([alpha('#ffffff', 0.2), '#ffffff'], 0)),
  },
  'ring.png': {
    size: [100, 100],
    draw: () => ellipse(50, 50, 43, 43, 'none', edge(gold.base, 10)) + ellipse(50, 50, 47, 47, 'none', edge(gold.dark, 2)),
  },
  'ringBack.png': { size: [100, 100], draw: () => ellipse(50, 50, 43, 43, alpha('#2b1a26', 0.75), edge(alpha('#1d0f16', 0.8), 10)) },
}
