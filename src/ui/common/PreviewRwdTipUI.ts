/*
 * Lays out a small tip for one reward: a 120 wide grid, centred on a 200 wide back, with the name
 * below.
 */
import { box, image, view } from '../../engine'
import { ink, words } from '../pieces'

export const PreviewRwdTipUI = view({ width: 200, height: 205 }, [
  image({ var: 'tipBack', skin: 'img/baseUI/tips_1.png', width: 200, height: 205 }),
  box({ var: 'propGrid', x: 40, y: 20, width: 120, height: 120 }),
  words('', { var: 'labName', y: 154, width: 200, align: 'center', color: ink.light }),
])
