/*
 * Lays out two popups that show an item above a list of ways, each with a button that leads there.
 * Both come from one layout and differ in the caption, the names of two fields and the class that
 * drives the cells.
 */
import { box, html, image, list, panel } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * `openLab` and `gotoBtn` overlap at the right, so a cell should show only one of them. The title
 * ends at 298, just short of the tag at 308.
 */
const way = <const R extends string>(runtime: R) =>
  box({ width: 560, height: 116, runtime }, [
    image({ skin: 'img/baseUI/bg3.png', width: 560, height: 116 }),
    image({ name: 'recommendTag', skin: 'img/daily/tj.png', x: 308, y: 22 }),
    words('', { name: 'title', x: 28, y: 20, width: 270, height: 36, fontSize: 28, color: ink.dark }),
    words('', { name: 'info', x: 28, y: 62, width: 340, height: 30, fontSize: 22 }),
    words('', { name: 'openLab', x: 370, width: 166, height: 112, align: 'right', valign: 'middle', fontSize: 22, color: ink.accent }),
    goldButton('前往', { name: 'gotoBtn', x: 462, y: 58, width: 150, height: 64, labelSize: 28 }),
  ])

/** An item, and where it leads; as high as its ways, see the manager. */
const ways = <const D extends string, const L extends string, const R extends string>(caption: string, desc: D, list_: L, runtime: R) =>
  popup(caption, { width: 640, height: 760 }, [
    box({ var: 'boxCtn', x: 40, y: 92, width: 120, height: 120 }),
    words('', { var: 'labName', x: 184, y: 98, width: 400, fontSize: 30 }),
    panel({ var: 'htmlPan', x: 184, y: 144, width: 400, height: 68, vScrollBarSkin: ' ' }, [
      html({ var: desc, width: 400, fontSize: 22, leading: 6 }),
    ]),
    list({ var: list_, x: 40, y: 236, width: 560, height: 470, spaceY: 8, vScrollBarSkin: ' ' }, way(runtime)),
    closeButton(),
  ])

/**
 * The names of the fields are passed in because the two screens differ in them: the description is
 * `htmlDesc` here and `labDesc` below, so code written for one does not fit the other.
 */
export const PropGetInfoUI = ways('获取途径', 'htmlDesc', 'propGetList', 'play/prop/PropGetInfoCell')
export const BagPropUseUI = ways('使用途径', 'labDesc', 'listCell', 'play/prop/PropUseInfoCell')
