import { image } from '../../engine'
import { blueButton, goldButton, ink, picker, pickerRow, words } from '../pieces'

const piece = <const V extends string = ''>(props: { var?: V; x?: number; y?: number }) =>
  pickerRow({ ...props, runtime: 'play/hero/HeroEquipOnCell' }, [
    words('', { name: 'labName', x: 154, y: 18, fontSize: 28, color: ink.dark }),
    words('', { name: 'labCP', x: 154, y: 58, color: ink.accent }),
    image({ name: 'imgType', x: 152, y: 94 }),
    words('', { name: 'baseType', x: 196, y: 98 }),
    words('', { name: 'baseValue', x: 260, y: 98, color: ink.dark }),
    words('', { name: 'campValue', x: 330, y: 98 }),
    goldButton('选择', { name: 'btnOn', x: 530, y: 78, width: 164, height: 70, labelSize: 30 }),
    blueButton('卸下', { name: 'btnOff', x: 530, y: 78, width: 164, height: 70, labelSize: 30 }),
    image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 596, y: 34 }),
  ])

export const HeroEquipOnUI = picker('装备更换', 'listEquip', piece({}), [piece({ var: 'boxCur', x: 35, y: 90 })])
