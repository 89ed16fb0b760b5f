/*
 * Shows the drawn fonts, colours, inputs, choices, scrolling lists and moving pieces, each group
 * on its own tray. Small helpers turn a number or a name into placed nodes, and the view spreads
 * or nests them. Two lists share the parts of a row and three share one cell, so a change to such
 * a part shows in each of them. Lists and texts that need data have a var and start empty.
 */
import { box, button, html, image, label, list, panel, radio, radioGroup, script, tab, textInput, view } from '../../engine'
import { blueButton, closeButton, goldButton, ink, words } from '../pieces'
import { sheet, tray } from './sheet'

/**
 * Places a caption by the corner of its tray.
 */
const heading = (text: string, x: number, y: number) => words(text, { x, y, fontSize: 22, color: ink.accent })

/**
 * Pairs of a font and the text to show in it; one font is given by the path of its picture. The
 * return type on map keeps each result a pair and not a string[]. The view sets them four to a
 * row, 166 by 38 apart: the last of the 19, at index 18, goes to column 2 and row 4, so x is 20 +
 * 332 = 352 and y is 40 + 152 = 192. A twenty-first would start a row at 230, and the tray ends at
 * 236.
 */
const drawn: [font: string, text: string][] = [
  ...['cp_num', 'VIP1_num', 'vip_num', 'person_num', 'Sanctuary_num', 'rc_num', 'activity_num', 'fcup_num', 'fcup1_num'].map(
    (font): [string, string] => [font, '1234567'],
  ),
  ...['Artifact_num', 'daily_num', 'gift_num', 'absorb_num', 'hurt_num', 'crit_num', 'img/herocut/Num0.png'].map(
    (font): [string, string] => [font, '1234567'],
  ),
  ['huihe_num', '第12/15回合'],
  ['yellow_num', '挑战下一层'],
  ['btn_num', '申请加入'],
]

/**
 * Gives the ground and the input as a pair, to be spread into a tray. The props come first and the
 * fixed values after them, so a caller cannot change the place, size or colour through props. The
 * input is 12 narrower on each side and 4 lower and higher: inputName at y 36 with height 46 has
 * its input at 40, 38 high.
 */
const field = <const V extends string>(name: V, y: number, height: number, props: Parameters<typeof textInput>[0]) =>
  [
    image({ skin: 'img/baseUI/bg3.png', x: 16, y, width: 308, height }),
    textInput({ ...props, var: name, x: 28, y: y + 4, width: 284, height: height - 8, fontSize: 22, color: ink.dark }),
  ] as const

/**
 * The number gives both the name and the place: 2 becomes item2 at x 200. A group looks its
 * children up as item0, item1 and so on, so the numbers must start at 0 and leave no gap.
 */
const choice = (i: number, caption: string) =>
  radio({ name: `item${i}`, x: i * 100, skin: 'img/baseUI/radio1.png', label: caption, labelSize: 22, labelPadding: '6' })

/** The chosen one is red. */
const page = (i: number, caption: string) =>
  button({
    name: `item${i}`,
    skin: 'img/baseUI/btn1.png',
    width: 100,
    height: 50,
    label: caption,
    labelSize: 22,
    labelColors: `${ink.gold},${ink.gold},#db1b0d`,
  })

/**
 * Tied to the edges, so it follows the cell if that grows. The 4 left free at the bottom separate
 * the rows, as neither list sets a spaceY: of a cell 44 high, 40 are covered.
 */
const ground = image({ skin: 'img/baseUI/di_num.png', left: 0, right: 0, top: 0, bottom: 4 })
/**
 * Comes after the ground in both templates, otherwise the ground would hide it.
 */
const line = words('', { name: 'labAttr', x: 14, y: 8, fontSize: 20, color: ink.dark })

/**
 * Without spaceX, listCenter shows two whole cells in its 250, since a third would end at 252. In
 * listRight the spaceX of -10 makes each step 74, so three cells end at 84 + 74 + 74 = 232 and
 * fit.
 */
const reward = box({ width: 84, height: 84, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: 84, height: 84 })])

/** Every drawn font and colour, what can be typed, chosen and scrolled, and what moves by itself. */
export const yanse3UI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  ...sheet,
  tray(30, 30, 690, 236, [
    heading('字体', 16, 6),
    ...drawn.map(([font, text], i) =>
      label({ font, text, fontSize: 26, x: 20 + (i % 4) * 166, y: 40 + Math.floor(i / 4) * 38, runtime: 'uiScript/BMLabel' }),
    ),
  ]),
  tray(30, 276, 690, 216, [
    heading('颜色', 16, 6),
    list({ var: 'listColor', x: 20, y: 38, repeatX: 4 }, box({ width: 164, height: 21 }, [words('', { name: 'lab', fontSize: 13 })])),
  ]),
  tray(30, 502, 340, 286, [
    heading('输入', 16, 6),
    ...field('inputName', 36, 46, { prompt: '六个字以内', maxChars: 6 }),
    ...field('inputCount', 86, 46, { prompt: '只有数字', restrict: '0123456789' }),
    ...field('inputPassword', 136, 46, { prompt: '密码', type: 'password' }),
    ...field('inputLetter', 186, 86, { prompt: '可以写很多行', multiline: true, padding: '8,0,0,0' }),
  ]),
  tray(380, 502, 340, 286, [
    heading('选择', 16, 6),
    radioGroup({ var: 'groupSize', x: 16, y: 38, selectedIndex: 1 }, [choice(0, '大'), choice(1, '中'), choice(2, '小')]),
    tab({ var: 'tabPage', x: 16, y: 84, space: 4, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
      page(0, '准'),
      page(1, '也准'),
      page(2, '不准'),
    ]),
    blueButton('灰', { x: 90, y: 164, width: 140, height: 54, gray: true }),
    goldButton('禁', { x: 246, y: 164, width: 140, height: 54, disabled: true }),
    panel({ x: 16, y: 196, width: 308, height: 76, vScrollBarSkin: ' ' }, [
      html({ var: 'htmlLong', width: 300, fontSize: 20, leading: 4, color: ink.body }),
    ]),
  ]),
  tray(30, 798, 340, 250, [
    heading('五百行', 16, 6),
    list(
      { var: 'listLong', x: 16, y: 36, width: 308, height: 200, vScrollBarSkin: ' ' },
      box({ width: 308, height: 44, runtime: 'play/common/AttrCell2' }, [ground, line]),
    ),
  ]),
  tray(380, 798, 340, 250, [
    heading('点击展开', 16, 6),
    list(
      { var: 'listExpand', x: 16, y: 36, width: 308, height: 200, vScrollBarSkin: ' ', runtime: 'play/common/ExpandList' },
      box({ width: 308, height: 44, runtime: 'play/common/AttrCell2' }, [ground, line]),
    ),
  ]),
  tray(30, 1058, 690, 246, [
    heading('动作', 16, 6),
    image({ skin: 'common/bg_ViFa2.png', x: 80, y: 90, width: 130, height: 130, anchorX: 0.5, anchorY: 0.5 }, [script('uiScript/Revolve')]),
    image({ skin: 'img/baseUI/Arrow_4.png', x: 66, y: 76 }, [script('uiScript/Movement', { speed: 600, distance: 5 })]),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 160, y: 40, width: 500 }),
    image({ var: 'progSteps', skin: 'img/baseUI/Progress4.png', x: 165, y: 45, width: 490, runtime: 'uiScript/CustomProgBar' }),
    box({ var: 'boxSteps', x: 165, y: 72 }),
    list({ var: 'listCenter', x: 150, y: 128, width: 250, height: 84, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' }, reward),
    list({ var: 'listRight', x: 410, y: 128, width: 250, height: 84, spaceX: -10, repeatY: 1, runtime: 'uiScript/RightList' }, reward),
    list({ var: 'listEffect', x: 16, y: 156, repeatX: 1, runtime: 'uiScript/EffectShowList' }, reward),
  ]),
  closeButton({ x: 720, y: 30 }),
])
