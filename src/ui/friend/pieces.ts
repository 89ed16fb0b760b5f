import { box, image, label, type LayoutNode } from '../../engine'
import { ink, row, words } from '../pieces'

/** Somebody with his power and whether he is there; what can be done about him stands at the right. */
export const person = <const R extends string>(runtime: R, buttons: readonly LayoutNode[], width = 596) =>
  row({ width, height: 130, runtime }, [
    box({ name: 'head', x: 16, y: 14, width: 100, height: 100 }),
    label({ name: 'playerName', x: 132, y: 20, fontSize: 26, color: ink.dark }),
    words('', { name: 'playerZhanLi', x: 132, y: 56, fontSize: 22 }),
    label({ name: 'onlineLab', x: 132, y: 88, fontSize: 22, color: ink.enough }),
    ...buttons,
  ])

/** The red number beside a tab. */
export const badge = <const B extends string, const L extends string>(field: B, num: L, y: number) =>
  box({ var: field, x: 716, y, width: 36, height: 36, visible: false, mouseEnabled: false }, [
    image({ skin: 'img/baseUI/dian0.png', width: 36, height: 36 }),
    label({ var: num, width: 36, height: 35, align: 'center', valign: 'middle', fontSize: 18, color: ink.light }),
  ])
