/** Battle replays: the buttons of one record; the last one is the favourite mark when set. */
import { glyph } from '../items'
import { at } from '../svg'
import { knob, star } from '../ui'
import { family, type Pictures } from './picture'

const signs = [
  ['btn_1', 'share'],
  ['btn_2', 'speaker'],
  ['btn_4', 'thumb-up'],
  ['btn_5', 'chart'],
]
export const Video: Pictures = {
  ...family(
    signs,
    ([file]) => `${file}.png`,
    ([, sign]) => ({ size: [56, 58], draw: () => at(28, 27, knob(25, glyph(sign, '#a37440', 31))) }),
  ),
  'btn_3.png': { size: [56, 58], draw: () => at(28, 27, knob(25, star(0, 1, 15, '#b5a68c'))) },
  'btn_6.png': { size: [56, 58], draw: () => at(28, 27, knob(25, star(0, 1, 15))) },
}
