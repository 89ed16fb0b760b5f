/*
 * Builds the popups for selling equipment: one piece or several of its kind, a whole batch chosen
 * by quality and stars, and the confirmation that lists what the sale brings. The number row and
 * the two groups of check boxes have scripts of their own, which work on the named children; the
 * popups reach the other parts by var.
 */
import { box, checkBox, image, list } from '../../engine'
import { blueButton, closeButton, goldButton, ink, pictureButton, popup, words } from '../pieces'

/**
 * The two buttons and the number carry both a var, for the popup, and a name, for the script of
 * the row, so renaming one does not replace the other. The row is symmetrical about 120: the
 * buttons stand at 26 and 214, the number between 66 and 174. labM0 is aligned left, so a longer
 * amount grows away from the icon.
 */
export const EquipSellUI = popup('出售', { width: 560, height: 486 }, [
  box({ var: 'boxCtn', x: 220, y: 84, width: 120, height: 120 }),
  words('', { var: 'labName', y: 212, width: 560, align: 'center', fontSize: 28 }),
  box({ var: 'subAdd', x: 160, y: 252, width: 240, height: 52, runtime: 'play/shop/SubAndAdd' }, [
    pictureButton('img/baseUI/strip_2.png', { var: 'btnMinus', name: 'btnSub', x: 26, y: 26 }),
    image({ skin: 'img/baseUI/di_num.png', x: 66, y: 6, width: 108, height: 40 }),
    words('', {
      var: 'labNum',
      name: 'numLab',
      x: 66,
      width: 108,
      height: 52,
      align: 'center',
      valign: 'middle',
      fontSize: 30,
      color: ink.dark,
    }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnPlus', name: 'btnAdd', x: 214, y: 26 }),
  ]),
  box({ var: 'boxSellItem', x: 204, y: 314, width: 44, height: 44 }),
  words('', { var: 'labM0', x: 256, y: 314, height: 44, valign: 'middle', fontSize: 28, color: ink.dark }),
  goldButton('出售', { var: 'btnSell', x: 280, y: 400 }),
  closeButton(),
])

/**
 * One look for the 全选 box and the boxes in both groups. A stateNum of 2 means that the skin
 * picture holds two states, and a new picture has to be cut the same way.
 */
const check = { skin: 'img/baseUI/radio1.png', stateNum: 2, labelSize: 26, labelColors: ink.body, labelPadding: '8' } as const
/** Six boxes in two rows, each for itself. */
const checks = <const V extends string>(name: V, captions: string[], y: number) =>
  box(
    { var: name, x: 76, y, width: 500, height: 124, runtime: 'play/common/CheckBoxs' },
    captions.map((label, i) => checkBox({ ...check, name: `item${i}`, label, x: (i % 3) * 170, y: Math.floor(i / 3) * 64 })),
  )
/**
 * The background comes first so that the caption is drawn on it; both are 40 high, which keeps the
 * text in the middle.
 */
const heading = (caption: string, y: number) =>
  box({ x: 40, y, width: 560, height: 40 }, [
    image({ skin: 'img/baseUI/di_title1.png', width: 560 }),
    words(caption, { x: 20, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])

/**
 * A caption's index decides its name and place: 橙色 has index 4 and becomes item4 at x 170, y 64,
 * in the second row. Reordering captions therefore changes which item each one stands for. A group
 * starts 60 below its heading and is 124 high, so the first ends at 328 and leaves 10 before the
 * next heading.
 */
export const BagZBplchushouUI = popup('批量出售', { width: 640, height: 662 }, [
  words('请选择一键出售条件：', { x: 48, y: 92, fontSize: 26 }),
  checkBox({ ...check, var: 'btnAll', label: '全选', x: 472, y: 90 }),
  heading('装备品质', 144),
  checks('qualityChecks', ['白色', '绿色', '蓝色', '紫色', '橙色', '红色'], 204),
  heading('装备星级', 338),
  checks('starChecks', ['1星', '2星', '3星', '4星', '5星', '6星'], 398),
  blueButton('取消', { var: 'btnCancel', x: 190, y: 580 }),
  goldButton('一键出售', { var: 'btnSure', x: 450, y: 580 }),
  closeButton(),
])

/**
 * Three cells of 150 take 450 of the list's 540 pixels, while a fourth would need 600. The warning
 * in tipLab is visible from the start, so it has to be hidden for a sale without orange or red
 * pieces.
 */
export const BagZBchushouUI = popup('装备出售', { width: 640, height: 512 }, [
  words('', { var: 'numLab', y: 96, width: 640, align: 'center', fontSize: 26 }),
  list(
    { var: 'prizeList', x: 50, y: 150, width: 540, height: 160, repeatY: 1, runtime: 'uiScript/CenterList' },
    box({ width: 150, height: 160, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
      words('', { name: 'labName', y: 126, width: 150, align: 'center' }),
    ]),
  ),
  words('(注意:本次出售包含橙色或红色装备！)', { var: 'tipLab', y: 330, width: 640, align: 'center', color: '#db1b0d' }),
  blueButton('取消', { var: 'btnCancel', x: 190, y: 430 }),
  goldButton('出售', { var: 'btnSure', x: 450, y: 430 }),
  closeButton(),
])
