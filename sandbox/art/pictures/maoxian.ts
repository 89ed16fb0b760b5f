/** The adventure: speech bubbles of the fighters, bounty ribbons by grade and the way to the bodhi tree. */
import { alpha, azure, gold, lacquer, paper, quality } from '../palette'
import { edge, linear, path, stroke } from '../svg'
import { star } from '../ui'
import { entry, numbered, type Pictures } from './picture'

export const maoxian: Pictures = {
  // the tail hangs at the lower left, over the head of a fighter on the left
  'bubble.png': {
    size: [96, 62],
    slice: [5, 5, 21, 53],
    draw: () =>
      path(
        'M7,2 H89 Q94,2 94,7 V39 Q94,44 89,44 H48 L34,59 L30,44 H7 Q2,44 2,39 V7 Q2,2 7,2Z',
        linear(['#fffdf1', paper.base]),
        `${edge(gold.deep, 2.4)} stroke-linejoin="round"`,
      ),
  },
  ...numbered(
    'sign_#.png',
    quality,
    c => ({
      size: [400, 52],
      slice: [0, 120, 0, 40],
      draw: () =>
        path('M2,2 H398 L372,26 L398,50 H2Z', linear([c.base, c.deep]), edge(c.deep, 2.6)) +
        stroke('M6,9 H384 M6,43 H384', alpha(gold.light, 0.6), 2),
    }),
    0,
  ),
  'task_star.png': { size: [38, 38], draw: () => star(19, 20, 17) },
  'tree.png': entry('leaf', '菩提树', '#4f8f5a'),
  'level.png': entry('world', '世界等级', '#3f6f94'),
  'reward.png': entry('chest', '通关奖励', lacquer.base),
  'bounty.png': entry('bounty', '悬赏', '#6a5696'),
  'quick.png': entry('swords', '快速作战', '#c9772f'),
  'position.png': entry('token', '布阵', azure.deep),
}
