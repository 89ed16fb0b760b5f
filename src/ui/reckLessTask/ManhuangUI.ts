/*
 * Builds a volume view from hero cells and adds an underlined text that is pressed like a button
 * to choose a buff.
 */
import { script, text } from '../../engine'
import { ink, volume } from '../pieces'

export const ManhuangUI = volume('play/reckLessTask/ReckLessTaskHeroCell', [
  text(
    {
      var: 'chooseBuff',
      text: '选择Buff',
      x: 485,
      y: 186,
      width: 230,
      height: 44,
      align: 'center',
      valign: 'middle',
      fontSize: 26,
      color: ink.blue,
      underline: true,
    },
    [script('uiScript/ScaleClick')],
  ),
])
