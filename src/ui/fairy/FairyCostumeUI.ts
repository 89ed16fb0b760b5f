/*
 * Lays out three dialogs for a fairy: one sets its present stars beside the next and shows the
 * price of the step, and two break it up, with or without choosing a count. Fixed captions stand
 * here, while the empty texts wait for values at run time. The `var` and `name` strings are what
 * tie the parts to the code that fills them, so renaming one here means renaming it there too.
 */
import { box, html, image, panel } from '../../engine'
import {
  attributeLines,
  blueButton,
  closeButton,
  comparison,
  costs,
  countPopup,
  goldButton,
  ink,
  pictureButton,
  popup,
  rewards,
  section,
  sides,
  words,
} from '../pieces'

/**
 * `star` sets its box 8 to the right of the column's x, so taking 16 off the width leaves a margin
 * of 8 on both sides.
 */
const INNER = sides.width - 16

/** The fairy with so many stars: what it gives, and the skill that it has or will have. */
const star = <const V extends string>(name: V, x: number) =>
  box({ var: name, x: x + 8, y: 260, width: INNER, height: 380, runtime: 'play/fairy/FairyStarCell' }, [
    section('基础属性', { name: 'boxAttr', width: INNER }, [attributeLines({ name: 'listAttr', y: 46, width: INNER })]),
    section('仙器技能', { name: 'boxSkill', y: 140, width: INNER }, [
      box({ name: 'boxCtn', x: 8, y: 52, width: 80, height: 82 }),
      words('', { name: 'labName', x: 98, y: 56, width: 180, fontSize: 22, color: ink.dark }),
      words('', { name: 'labEnabled', x: 98, y: 92, fontSize: 22 }),
      panel({ name: 'panelDesc', x: 8, y: 146, width: INNER - 16, height: 92, vScrollBarSkin: ' ' }, [
        html({ name: 'labDesc', width: INNER - 16, fontSize: 22, leading: 6 }),
      ]),
    ]),
    words('已经满级', { name: 'maxLvTip', y: 150, width: INNER, align: 'center', fontSize: 30, color: ink.accent }),
  ])

/**
 * One function makes both halves, so the parts inside them have a `name` and no `var`: the same
 * names occur in box0 and in box1. The block boxCostAndBtn takes y 664 to 814, and costMaxLvTip at
 * 706 lies within it. The two are alternatives, and showing both would put the text across the
 * costs.
 */
export const FairyCostumeUI = popup('仙器升星', { width: 690, height: 846 }, [
  box({ var: 'boxCtn', x: 285, y: 52, width: 120, height: 120 }),
  words('', { var: 'labName', y: 174, width: 690, align: 'center', fontSize: 26, color: ink.dark }),
  ...comparison(['当前属性', '升星属性'], { y: 212, height: 440 }),
  star('box0', sides.left),
  star('box1', sides.right),
  box({ var: 'boxCostAndBtn', y: 664, width: 690, height: 150 }, [
    costs('listCost', { x: 45, width: 600 }),
    box({ var: 'costMoneyBox', x: 60, y: 66, width: 260, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
      words('消耗：', { height: 44, valign: 'middle' }),
      box({ name: 'moneyType', x: 76, width: 44, height: 44 }),
      words('', { name: 'moneyValue', x: 124, height: 44, valign: 'middle', color: ink.dark }),
    ]),
    goldButton('升星', { var: 'btnLevelUp', x: 480, y: 92 }),
  ]),
  words('已经满级', { var: 'costMaxLvTip', y: 706, width: 690, align: 'center', fontSize: 30, color: ink.accent }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 636, y: 100 }),
  closeButton(),
])

/**
 * `as const` keeps this a tuple with the exact type of each part, where a plain array would widen
 * to a union of them. FairyCostume2UI has the same heading, reward list and help button under the
 * same names, but sets the first two higher.
 */
const back = [
  words('分解可获得以下物品', { y: 372, width: 640, align: 'center', color: ink.accent }),
  rewards('backList', { x: 60, y: 410, width: 520 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 588, y: 100 }),
] as const

export const FairyCostume1UI = countPopup('分解提示', '选择数量:', '分解', back, 184)

/**
 * Buttons are placed by their centres, so 190 and 450 stand equally far from the middle of the 640
 * width. The panel runs from y 216 to 442 and must hold the heading, the rewards (270 to 390) and
 * resolveTip at 402.
 */
export const FairyCostume2UI = popup('分解提示', { width: 640, height: 576 }, [
  box({ var: 'boxCtn', x: 48, y: 80, width: 120, height: 120 }),
  words('', { var: 'labName', x: 192, y: 96, width: 400, fontSize: 30 }),
  words('', { var: 'labDesc', x: 192, y: 146, width: 400 }),
  image({ skin: 'img/baseUI/bg3.png', x: 44, y: 216, width: 552, height: 226 }),
  words('分解可获得以下物品', { y: 232, width: 640, align: 'center', color: ink.accent }),
  rewards('backList', { x: 60, y: 270, width: 520 }),
  words('', { var: 'resolveTip', y: 402, width: 640, align: 'center', fontSize: 22, color: '#db1b0d' }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 588, y: 100 }),
  blueButton('取消', { var: 'btnCancel', x: 190, y: 494 }),
  goldButton('分解', { var: 'btnSure', x: 450, y: 494 }),
  closeButton(),
])
