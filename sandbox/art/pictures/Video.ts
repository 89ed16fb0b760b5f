/** Battle replays: the buttons of one record; the last one is the favourite mark when set. */
import { glyph } from '../items'
import { gold } from '../palette'
import { at, edge, path } from '../svg'
import { knob, star } from '../ui'
import { family, type Pictures, sideTabs } from './picture'

/**
 * The file numbers skip 3 and 6: those two buttons carry a star instead of a glyph and are written
 * out in the table below.
 */
const signs = [
  ['btn_1', 'share'],
  ['btn_2', 'speaker'],
  ['btn_4', 'thumb-up'],
  ['btn_5', 'chart'],
]
/**
 * A greyish star is on btn_3 and one of the default colour on btn_6. Size, knob and star position
 * are equal, so that one can replace the other without a jump.
 */
export const Video: Pictures = {
  ...family(
    signs,
    ([file]) => `${file}.png`,
    ([, sign]) => ({ size: [56, 58], draw: () => at(28, 27, knob(25, glyph(sign, '#a37440', 31))) }),
  ),
  ...sideTabs({ 'tab0.png': '大厅', 'tab1.png': '我的', 'tab2.png': '收藏' }, 80, 150),
  'play.png': { size: [100, 102], draw: () => at(50, 48, knob(46, path('M-14,-24 L28,0 L-14,24Z', '#a2521c', edge('#a2521c', 6)), gold)) },
  'btn_3.png': { size: [56, 58], draw: () => at(28, 27, knob(25, star(0, 1, 15, '#b5a68c'))) },
  'btn_6.png': { size: [56, 58], draw: () => at(28, 27, knob(25, star(0, 1, 15))) },
}
