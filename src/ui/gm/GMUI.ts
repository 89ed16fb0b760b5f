/*
 * Lays out a tool popup in three steps: pick a type, pick a command, then fill in its inputs and
 * run it. The three views share `page` as their place, and only the first starts visible.
 */
import { box, image, list, panel, textInput } from '../../engine'
import { blueButton, goldButton, ink, popup, words } from '../pieces'

/** Where the three views stand, which take turns. */
const page = { x: 55, y: 90, width: 640, height: 820 }
/**
 * Three cells of 204 and two gaps of 14 make exactly 640, so a change to one of these numbers
 * needs another to follow.
 */
const grid = { width: 640, repeatX: 3, spaceX: 14, spaceY: 16, vScrollBarSkin: ' ' }
/**
 * Both lists use this cell and differ in runtime and button name. The button's 102, 40 is the
 * middle of the 204 by 80 box.
 */
const cell = <const R extends string>(path: R, name: string) =>
  box({ width: 204, height: 80, runtime: path }, [blueButton('', { name, x: 102, y: 40, labelSize: 26 })])

/** An input of a command, with its caption; the panel holds as many as the command asks for. */
export const paramBox = box({ width: 300, height: 140 }, [
  words('', { name: 'labParam', width: 300, height: 40, color: ink.dark }),
  image({ skin: 'img/baseUI/bg3.png', y: 48, width: 290, height: 64 }),
  textInput({ name: 'input', x: 16, y: 48, width: 258, height: 64, fontSize: 26, color: ink.dark }),
])

/**
 * `listMenu` stops at 710 to leave the foot to its back button. `panelParam` is as high as one
 * `paramBox`, 140, and its 640 takes two of them side by side before it has to scroll.
 */
export const GMUI = popup('GM工具简陋型', { width: 750, height: 975 }, [
  list({ var: 'listType', ...page, ...grid }, cell('play/gm/GMCell1', 'btnType')),
  box({ var: 'boxMenu', ...page, visible: false }, [
    list({ var: 'listMenu', ...grid, height: 710 }, cell('play/gm/GMCell', 'btnCmd')),
    goldButton('返回', { var: 'btnTypeBack', x: 320, y: 770 }),
  ]),
  box({ var: 'boxDetail', ...page, visible: false }, [
    words('', { var: 'labName', width: 640, fontSize: 34, color: ink.accent, align: 'center' }),
    words('', { var: 'labDesc', y: 64, width: 640, height: 150, wordWrap: true, leading: 6 }),
    panel({ var: 'panelParam', y: 240, width: 640, height: 140, hScrollBarSkin: ' ' }),
    goldButton('执行', { var: 'btnHandle', x: 460, y: 770 }),
    blueButton('返回', { var: 'btnMenuBack', x: 180, y: 770 }),
  ]),
])
