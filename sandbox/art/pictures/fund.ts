/** The month fund: its two tabs and the cells and lines of the day grid, gold for the first kind, violet for the second. */
import { alpha, lacquer, paper } from '../palette'
import { edge, linear, rect } from '../svg'
import { say } from '../ui'
import { sheen } from '../paint'
import { family, type Pictures } from './picture'

/**
 * The fields are read by position further down, so their order must hold. The prefix starts the
 * file names, as in "fund_bg1.png" and "fund1_bg1.png"; light and deep colour the cells, line the
 * strokes.
 */
const kinds: [prefix: string, light: string, deep: string, line: string][] = [
  ['fund', '#fdf0cc', '#f3d99a', '#c9923a'],
  ['fund1', '#f3e6f2', '#dcc3e0', '#9a6aa8'],
]
/**
 * A tab in two states drawn by the same function. The size needs its cast because, without a
 * declared return type, it would widen to a plain list of numbers.
 */
const tab = (word: string, metal: { light: string; base: string; deep: string }) => ({
  size: [360, 136] as [number, number],
  states: 2,
  // State 0 is falsy and gives the dull brown tab with a faint inner frame; state 1 gives the
  // metal sheen, a bright edge and lighter lettering.
  draw: (on: number) =>
    rect(4, 6, 352, 126, 18, alpha('#1d0f16', 0.35)) +
    rect(3, 3, 354, 126, 18, on ? sheen(metal) : linear(['#7f6f62', '#5a4c42', '#3f342d']), edge(on ? '#fff1bd' : '#2a211c', 3.5)) +
    rect(12, 12, 336, 108, 11, 'none', edge(alpha('#fff1bd', on ? 0.7 : 0.25), 2)) +
    say(180, 66, word, {
      size: 56,
      title: true,
      align: 'middle',
      colour: on ? '#fffbe8' : '#cfc0ae',
      outline: on ? '#4a1d1c' : '#2a211c',
      width: 9,
    }),
})
/**
 * The first kind of cell runs from light to deep, the second from paper to light, so both stay in
 * the colours of their kind.
 */
export const fund: Pictures = {
  'tab_1.png': tab('豪华基金', { light: '#ffd98a', base: '#d9822f', deep: '#8a3f1c' }),
  'tab_2.png': tab('至尊基金', { light: '#d9a9e6', base: '#8d4fa8', deep: '#4a2266' }),
  ...family(
    kinds,
    ([prefix]) => `${prefix}_bg1.png`,
    ([, light, deep]) => ({ size: [148, 158], slice: [20, 20, 20, 20], draw: () => rect(0, 0, 148, 158, 0, linear([light, deep])) }),
  ),
  ...family(
    kinds,
    ([prefix]) => `${prefix}_bg2.png`,
    ([, light]) => ({ size: [148, 158], slice: [20, 20, 20, 20], draw: () => rect(0, 0, 148, 158, 0, linear([paper.light, light])) }),
  ),
  ...family(
    kinds,
    ([prefix]) => `${prefix}_line.png`,
    ([, , , line]) => ({ size: [24, 4], slice: [1, 8, 1, 8], draw: () => rect(0, 1, 24, 2, 1, line) }),
  ),
  'line.png': { size: [120, 6], slice: [0, 10, 0, 10], draw: () => rect(0, 1.5, 120, 3, 1.5, lacquer.light) },
}
