/** Letters: opened, closed, and the veil over what was read. */
import { goods } from '../items'
import { alpha, ink, paper } from '../palette'
import { at, rect, stroke } from '../svg'
import { cel } from '../paint'
import { even, type Pictures } from './picture'

/**
 * The margins of 30 on mail_2.png hold the whole rounded corner, which ends 14 from the edge (2 of
 * inset and a radius of 12), so stretching leaves it round.
 */
export const mail: Pictures = {
  'mail_1.png': {
    size: [104, 104],
    // Painted from back to front: the envelope's back, the sheet, then the front folds, which must
    // come last to cover the sheet's lower corners.
    draw: () =>
      at(
        52,
        56,
        cel('M-42,-12 L0,-46 L42,-12 V34 H-42Z', '#d9b981') +
          cel('M-32,-32 H32 V14 H-32Z', paper.light, stroke('M-20,-18 H20 M-20,-7 H20 M-20,4 H4', alpha(ink, 0.45), 4)) +
          cel('M-42,-12 L0,16 L42,-12 V34 H-42Z', '#f7e3b6', stroke('M-42,34 L-8,8 M42,34 L8,8', alpha('#9a6a34', 0.7), 3)),
      ),
  },
  'mail_3.png': { size: [104, 104], draw: () => at(52, 52, goods.letter(), 1.04) },
  'mail_2.png': { size: [680, 150], slice: even(30), draw: () => rect(2, 2, 676, 143, 12, alpha('#ecdcb8', 0.45)) },
}
