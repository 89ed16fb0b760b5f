/** The chat bubble: its tail points at the head on the left. */
import { gold, paper } from '../palette'
import { edge, linear, path } from '../svg'
import type { Pictures } from './picture'

export const chat: Pictures = {
  'bg_chat.png': {
    size: [120, 70],
    slice: [30, 10, 10, 20],
    draw: () =>
      path(
        'M22,3 H108 Q117,3 117,12 V58 Q117,67 108,67 H22 Q13,67 13,58 V30 L2,20 L13,16 V12 Q13,3 22,3Z',
        linear([paper.light, paper.base]),
        `${edge(gold.deep, 2.6)} stroke-linejoin="round"`,
      ),
  },
}
