/*
 * Shows the shared cells side by side on trays. The templates are declared first and handed to
 * lists, which repeat them; their texts are mostly empty here and have to be filled at run time.
 * Inside a template the parts carry a name and not a var, because a list makes many copies and
 * each part must be found within its own cell. The lists, boxes and labels to be filled from
 * outside carry a var.
 */
import { box, checkBox, html, image, label, list, script, view } from '../../engine'
import { closeButton, ink, words } from '../pieces'
import { sheet, tray } from './sheet'

/**
 * The caption of a part; x and y count from the corner of the tray that holds it.
 */
const heading = (text: string, x: number, y: number) => words(text, { x, y, fontSize: 22, color: ink.accent })

/**
 * Six cells of 100 and five gaps of 14 make the 670 of the list, and three rows (3 * 130 + 2 * 6 =
 * 402) end at 442, just above the icons at 450. The name is wider than its cell by 10 on each
 * side, so that it stays centred; with a gap of 14, two names that use their full 120 overlap by
 * 6.
 */
const item = box({ width: 100, height: 130, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', width: 100, height: 100 }),
  words('', { name: 'labName', x: -10, y: 102, width: 120, align: 'center', fontSize: 18 }),
])

/**
 * The labCost sits inside imgCostBg, so it moves and hides with it. No width is set for that
 * ground here, while btnAdd has a fixed place at 250; a wider ground would run under the button.
 * From y 38 a tray of 216 has room for three whole rows of 46.
 */
const cost = box({ width: 316, height: 46, runtime: 'play/common/cell/CostCell' }, [
  box({ name: 'boxWealth', width: 44, height: 44 }),
  image({ name: 'imgCostBg', skin: 'img/baseUI/di_num.png', x: 50, y: 4, height: 36 }, [
    words('', { name: 'labCost', height: 36, valign: 'middle', color: ink.dark }),
  ]),
  image({ name: 'btnAdd', skin: 'img/baseUI/strip_1.png', x: 250, width: 42, height: 44 }, [script('uiScript/ScaleClick')]),
])

/**
 * Two columns of 160 from x 14 end at 334, within the tray's 340. Between the type at 36 and the
 * value at 97 there are 61, enough for three full-width characters of 18 (54) but not for four
 * (72). Two rows from y 42 end at 122, above the picture at 160.
 */
const attribute = box({ width: 160, height: 40, runtime: 'play/common/AttrCell' }, [
  image({ name: 'imgType', width: 34, height: 34 }),
  words('', { name: 'labType', x: 36, y: 7, fontSize: 18 }),
  words('', { name: 'labValue', x: 97, y: 7, fontSize: 18, color: ink.dark }),
])

/**
 * The fill is 5 smaller than its ground on each side: 5 + 190 + 5 = 200 and 5 + 16 + 5 = 26, so
 * changing one size means changing the other. The label comes last, to be drawn over the fill. The
 * bars have names and no var, so they are found through boxBars.
 */
const bar = (name: string, y: number) =>
  box({ name, x: 16, y, width: 200, height: 26, runtime: 'play/common/ProgBarBox' }, [
    image({ skin: 'img/baseUI/Progress4bg.png', width: 200, height: 26 }),
    image({ name: 'pro', skin: 'img/baseUI/Progress4.png', x: 5, y: 5, width: 190, height: 16, runtime: 'uiScript/ProgBar' }),
    label({ name: 'lab', width: 200, height: 26, align: 'center', valign: 'middle', fontSize: 18, color: ink.light, stroke: 4 }),
  ])

/** Every kind of icon, the shared cells with much, little and no data, and how values, times and texts read. */
export const yanse2UI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  ...sheet,
  list({ var: 'listItem', x: 40, y: 40, width: 670, repeatX: 6, spaceX: 14, spaceY: 6 }, item),
  box({ var: 'boxIcons', x: 40, y: 450, width: 670, height: 100 }),
  tray(30, 560, 340, 216, [heading('消耗', 16, 8), list({ var: 'listCost', x: 14, y: 38, repeatX: 1, spaceY: 0 }, cost)]),
  tray(380, 560, 340, 216, [
    heading('属性与战力', 16, 8),
    list({ var: 'listAttr', x: 14, y: 42, repeatX: 2, spaceY: 0 }, attribute),
    image({ skin: 'img/baseUI/Icon_7.png', x: 20, y: 160 }),
    label({ var: 'labCP', font: 'cp_num', x: 140, y: 160, height: 46, valign: 'middle', fontSize: 30, runtime: 'uiScript/BMLabel' }),
  ]),
  tray(30, 786, 340, 250, [
    heading('进度', 16, 8),
    box({ var: 'boxBars', width: 230, height: 160 }, [bar('rich', 42), bar('poor', 76), bar('missing', 110)]),
    box({ var: 'boxRing', x: 236, y: 40, width: 88, height: 88, runtime: 'play/common/item/ProgCirBox' }, [
      image({ name: 'pro', skin: 'img/baseUI/mask_integral.png' }),
      words('', { name: 'lab', width: 88, height: 88, align: 'center', valign: 'middle', fontSize: 22, color: ink.dark }),
    ]),
    list(
      { var: 'listChest', x: 14, y: 152, repeatX: 3 },
      box({ width: 104, height: 92, runtime: 'play/common/Chest' }, [
        image({ name: 'close', skin: 'img/baseUI/chest_1.png' }),
        image({ name: 'open', skin: 'img/baseUI/chest_2.png' }),
        image({ name: 'got', skin: 'img/baseUI/get.png', x: 8, y: 14 }),
        script('uiScript/ScaleClick'),
      ]),
    ),
  ]),
  tray(380, 786, 340, 250, [
    heading('选择', 16, 8),
    list(
      { var: 'listCamp', x: 14, y: 60, repeatX: 6, spaceX: 4, selectEnable: true },
      box({ width: 48, height: 54, runtime: 'play/common/cell/CampCell' }, [
        image({ name: 'imgCamp', width: 48, height: 48 }),
        image({ name: 'selectBox', skin: 'img/baseUI/gou.png', x: 20, y: 26, width: 32, height: 28 }),
      ]),
    ),
    box({ var: 'boxChecks', x: 16, y: 150, runtime: 'play/common/CheckBoxs', selectedIndex: 0 }, [
      checkBox({ name: 'item0', skin: 'img/baseUI/radio1.png', stateNum: 2, label: '选中', labelSize: 22, labelPadding: '6' }),
      checkBox({ name: 'item1', skin: 'img/baseUI/radio1.png', stateNum: 2, x: 130, label: '未选', labelSize: 22, labelPadding: '6' }),
    ]),
  ]),
  tray(30, 1046, 690, 234, [
    words('', { var: 'labTimes', x: 16, y: 14, width: 300, fontSize: 22, leading: 8 }),
    heading('倒计时', 330, 14),
    words('', { var: 'labDown', x: 406, y: 14, fontSize: 22, color: '#398f00' }),
    heading('挂机', 524, 14),
    words('', { var: 'labUp', x: 578, y: 14, fontSize: 22, color: '#398f00' }),
    html({ var: 'htmlText', x: 330, y: 52, width: 340, fontSize: 22, leading: 8 }),
  ]),
  closeButton({ x: 720, y: 30 }),
])
