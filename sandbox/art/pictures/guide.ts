/** The guide of new players: its speech panel, bubble and skip button. */
import { alpha, gold, lacquer, paper } from '../palette'
import { edge, linear, path, rect } from '../svg'
import { buttonFace } from '../ui'
import { sheen } from '../paint'
import type { Pictures } from './picture'

/**
 * In the first panel the slice values 60 and 240 clear the title tag, which ends at y 56 and x
 * 226.
 */
export const guide: Pictures = {
  'New_background.png': {
    size: [750, 190],
    slice: [60, 40, 30, 240],
    // The tag comes last because it lies across the panel's upper edge at y 30.
    draw: () =>
      rect(4, 34, 742, 152, 18, alpha('#1d0f16', 0.4)) +
      rect(3, 30, 744, 150, 18, sheen(paper), edge(gold.deep, 4)) +
      rect(13, 40, 724, 130, 11, 'none', edge(alpha(gold.deep, 0.4), 2)) +
      path('M30,4 H210 L226,30 L210,56 H30 L14,30Z', linear([lacquer.light, lacquer.base, lacquer.deep]), edge(gold.base, 3)),
  },
  // round what is to be pressed
  'ring.png': {
    size: [120, 120],
    slice: [34, 34, 34, 34],
    // Three strokes share one outline and go from wide to narrow; in reverse order the 8 would
    // hide the 5.
    draw: () =>
      rect(9, 9, 102, 102, 24, 'none', edge(alpha('#fff3a8', 0.55), 13)) +
      rect(9, 9, 102, 102, 24, 'none', edge(gold.dark, 8)) +
      rect(9, 9, 102, 102, 24, 'none', edge('#ffd75a', 5)),
  },
  'New_skip.png': { size: [150, 62], draw: () => buttonFace('blue', '跳过引导', 150, 62, 26) },
  'bubble.png': {
    size: [314, 76],
    slice: [30, 30, 30, 30],
    draw: () =>
      rect(4, 6, 306, 69, 20, alpha('#1d0f16', 0.35)) + rect(3, 2, 308, 68, 20, linear(['#fffdf1', paper.base]), edge(gold.deep, 3)),
  },
  'bubble1.png': {
    size: [40, 28],
    // The small box covers the outline along the top edge, so the tail can join a bubble above it
    // without a line between them.
    draw: () => path('M2,0 H38 L20,25Z', paper.base, `${edge(gold.deep, 3)} stroke-linejoin="round"`) + rect(4, -3, 32, 5, 0, paper.base),
  },
}
