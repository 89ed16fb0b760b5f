/*
 * Builds the tip for one piece of equipment: head, base attributes, set bonuses, camp bonus and
 * the buttons for what can be done with it. The paper comes before the attribute texts so that
 * they are drawn on it.
 */
import { box } from '../../engine'
import { handles, ink, redDot, tip, tipPaper, words } from '../pieces'

/**
 * Shared by the lines on the paper; it is spread first, so a line can still override it.
 */
const line = { x: 36, fontSize: 24 } as const
/**
 * The count also sets the row: 2, 3 and 4 give y 38, 72 and 106, the last ending exactly at
 * boxSuit's height of 140.
 */
const step = <const N extends string>(name: N, count: number) =>
  box({ var: name, y: 4 + count * 34 - 34, width: 546, height: 34 }, [
    words('', { name: 'labType', x: 12 }),
    words('', { name: 'labValue', x: 12 }),
    words(`(${count}件激活)`, { name: 'labNum', x: 330, width: 200, align: 'right' }),
  ])

/**
 * The three base texts all start at x 36 and y 206, so they overlap until they are moved apart.
 */
export const EquipDetailUI = tip([
  words('', { var: 'labType', x: 164, y: 40 }),
  words('评分:', { x: 164, y: 80, color: ink.light }),
  words('', { var: 'labCP', x: 226, y: 80, color: '#ffd76a' }),
  words('', { var: 'labCampAdd', x: 164, y: 112, color: ink.light }),
  tipPaper,
  words('[基础属性]', { ...line, y: 172, color: ink.dark }),
  words('', { ...line, var: 'baseType', y: 206 }),
  words('', { ...line, var: 'baseValue', y: 206 }),
  words('', { ...line, var: 'campValue', y: 206 }),
  box({ var: 'boxSuit', x: 24, width: 546, height: 140 }, [
    words('', { var: 'labSuit', x: 12, color: ink.dark }),
    step('boxSuit2', 2),
    step('boxSuit3', 3),
    step('boxSuit4', 4),
  ]),
  box({ var: 'boxCamp', x: 24, width: 546, height: 94 }, [
    words('[种族加成]', { x: 12, color: ink.dark }),
    words('', { var: 'labCamp', x: 12, y: 34, width: 522, wordWrap: true, leading: 4 }),
  ]),
  handles(
    'boxOprate',
    { btnSell: '出售', btnOff: '卸下', btnOn: '穿戴', btnExchange: '更换', btnRefine: '鉴定', btnRecast: '重铸', btnMark: '拓印' },
    'btnOn',
  ),
  redDot('imgDotEquip', { right: -4, top: -6 }),
])
