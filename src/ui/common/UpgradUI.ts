import { box, image, label, list } from '../../engine'
import { celebration, ink, words } from '../pieces'

const GAINED = '#9be36a'
const arrow = (x: number, y: number, name = '') => image({ name, skin: 'img/baseUI/arrow_3.png', x, y, width: 44, height: 28 })
const attribute = box({ width: 560, height: 46, runtime: 'play/common/AttrCell' }, [
  words('', { name: 'labType', width: 190, fontSize: 28, color: ink.light }),
  words('', { name: 'labValue', x: 190, width: 130, fontSize: 28, align: 'right', color: ink.light }),
  arrow(346, 5, 'imgGrow'),
  words('', { name: 'labNextValue', x: 416, width: 140, fontSize: 28, bold: true, color: GAINED }),
])

export const UpgradUI = celebration('common/Title_1.png', 346, [
  label({ var: 'title', y: 70, width: 750, fontSize: 30, bold: true, align: 'center', color: '#ffe6a3' }),
  words('等级:', { x: 95, y: 128, fontSize: 28, color: ink.light }),
  words('', { var: 'preLevel', x: 285, y: 128, width: 130, fontSize: 28, align: 'right', color: ink.light }),
  arrow(441, 133),
  words('', { var: 'curLevel', x: 511, y: 128, width: 140, fontSize: 28, bold: true, color: GAINED }),
  list({ var: 'listAttr', x: 95, y: 178, width: 560, height: 138, vScrollBarSkin: ' ' }, attribute),
])
