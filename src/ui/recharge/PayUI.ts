/*
 * Shows the VIP header above a grid of payment cells, which scrolls by itself while the header
 * stays.
 */
import { box, image, list, view } from '../../engine'
import { goldButton, ink, row, words } from '../pieces'
import { vipHeader } from './pieces'

/**
 * The button is placed by its middle, so 115 centres it in the 230 of the cell.
 */
const tier = row({ width: 230, height: 292, runtime: 'play/recharge/pay/PayCell' }, [
  image({ name: 'icon', x: 30, y: 18 }),
  box({ name: 'moneyType', x: 48, y: 152, width: 48, height: 48 }),
  words('', { name: 'labNum', x: 102, y: 152, height: 48, valign: 'middle', fontSize: 32, color: ink.dark }),
  image({ name: 'imgFirst', skin: 'img/recharge/sign.png', x: 2, y: 2 }),
  goldButton('', { name: 'btnBuy', x: 115, y: 242, width: 186, height: 70 }),
])

/**
 * Three cells fill a line: 3 * 230 + 2 * 10 = 710. The list starts 12 below the header, which is
 * 158 high.
 */
export const PayUI = view({ width: 750, top: 0, bottom: 0 }, [
  vipHeader,
  list({ var: 'listCell', x: 20, width: 710, top: 170, bottom: 0, repeatX: 3, spaceX: 10, spaceY: 10, vScrollBarSkin: ' ' }, tier),
])
