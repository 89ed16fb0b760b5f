/*
 * Builds the picker for changing a piece of equipment, using one row layout both for the list and
 * for a single row that stands apart from it.
 */
import { image } from '../../engine'
import { blueButton, goldButton, ink, pick, pickDot, picker, pickerRow, words } from '../pieces'

/**
 * `V` defaults to '', so the list template needs no `var`. btnOn and btnOff both take their place
 * from `pick`, so only one of them should be visible in a row.
 */
const piece = <const V extends string = ''>(props: { var?: V; x?: number; y?: number }) =>
  pickerRow({ ...props, runtime: 'play/hero/HeroEquipOnCell' }, [
    words('', { name: 'labName', x: 154, y: 18, fontSize: 28, color: ink.dark }),
    words('', { name: 'labCP', x: 154, y: 58, color: ink.accent }),
    image({ name: 'imgType', x: 152, y: 94 }),
    words('', { name: 'baseType', x: 196, y: 98 }),
    words('', { name: 'baseValue', x: 260, y: 98, color: ink.dark }),
    words('', { name: 'campValue', x: 330, y: 98 }),
    goldButton('选择', { ...pick, name: 'btnOn' }),
    blueButton('卸下', { ...pick, name: 'btnOff' }),
    pickDot,
  ])

/**
 * boxCur is made by the same function as the list rows, so a change to `piece` alters both.
 */
export const HeroEquipOnUI = picker('装备更换', 'listEquip', piece({}), [piece({ var: 'boxCur', x: 35, y: 90 })])
