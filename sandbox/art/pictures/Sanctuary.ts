/** The book of bosses: the power plate, the passed mark and the chosen frame. */
import { glyph } from '../items'
import { gold, lacquer } from '../palette'
import { at, stroke } from '../svg'
import { say, stamp } from '../ui'
import { even, type Pictures, plate, ring } from './picture'

/**
 * Each key is a file name and each draw returns markup in the pixels of its size, counted from the
 * upper left corner.
 */
export const Sanctuary: Pictures = {
  'add.png': {
    size: [420, 60],
    slice: [0, 60, 0, 190],
    // The plate comes first, since later parts are painted over earlier ones. The gold lines run
    // from 50 to 370 and so stop 50 short of either side.
    draw: () =>
      plate(420, 60, lacquer.dark, 0.86) +
      stroke('M50,3 H370 M50,57 H370', gold.deep, 2.4) +
      at(62, 30, glyph('crossed-swords', '#f2b04a', 42)) +
      say(88, 30, '推荐战力', { size: 27, title: true, colour: '#ffdf9a', outline: lacquer.dark, width: 4 }),
  },
  'get.png': { size: [116, 80], draw: () => at(58, 40, stamp('已通关', 27)) },
  'mask.png': { size: [140, 140], slice: even(36), draw: () => ring(140, 140, 18, '#ffd75a', 6) },
}
