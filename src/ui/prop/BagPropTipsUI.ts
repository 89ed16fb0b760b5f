/*
 * Lays out the tip of an item in the bag, with its type, the time it has left, its description and
 * what can be done to it.
 */
import { html, image } from '../../engine'
import { handles, ink, tip, words } from '../pieces'

/**
 * `imgTime` and `labTime` are siblings, so both must be hidden for an item without a time. The
 * buttons are made in the order of their keys.
 */
export const BagPropTipsUI = tip([
  words('', { var: 'labTypeDesc', x: 164, y: 80, color: ink.light }),
  image({ var: 'imgTime', skin: 'img/baseUI/time.png', x: 160, y: 112, width: 270 }),
  words('', { var: 'labTime', x: 204, y: 112, height: 35, valign: 'middle', fontSize: 20, color: '#a9f07e' }),
  html({ var: 'htmlDesc', x: 32, width: 530 }),
  handles('boxHandle', { btnSell: '出售', btnGet: '来源', btnUse: '使用' }, 'btnUse'),
])
