/*
 * Lays out the popup that rerolls a rune, with the present rune on the left and the outcome on the
 * right. Until there is an outcome, the right column can show random placeholders, which lie
 * exactly where the real attributes and skills would be. Below come the cost, a luck bar, an
 * optional lucky item and the buttons.
 */
import { box, checkBox, html, image, list, panel } from '../../engine'
import {
  attributeLines,
  blueButton,
  closeButton,
  comparison,
  goldButton,
  ink,
  namedCosts,
  outlined,
  pictureButton,
  popup,
  section,
  sides,
  timeLeft,
  words,
} from '../pieces'

/**
 * Both columns and the placeholders are measured from `TOP`, so they move together.
 */
const TOP = 220,
  INNER = sides.width - 16

/**
 * The description scrolls in a window 46 high. Its text is as wide as the window, so it wraps and
 * grows downwards only.
 */
const skills = <const V extends string>(name: V) =>
  list(
    { var: name, y: 44, repeatX: 1 },
    box({ width: INNER, height: 86, runtime: 'play/skill/SkillCell3' }, [
      box({ name: 'boxCtn', x: 4, y: 6, width: 72, height: 74 }),
      words('', { name: 'colorName', x: 86, y: 6, fontSize: 22 }),
      panel({ name: 'panelDesc', x: 86, y: 36, width: INNER - 90, height: 46, vScrollBarSkin: ' ' }, [
        html({ name: 'labDesc', width: INNER - 90, fontSize: 20 }),
      ]),
    ]),
  )

/**
 * The lists carry a `var` but the sections don't, so the headings stay when a list is hidden.
 * Column 1 yields `list1Attr` and `list1Skill`.
 */
const column = <const N extends 0 | 1>(index: N, x: number) =>
  [
    section('基础属性', { x: x + 8, y: TOP, width: INNER }, [attributeLines({ var: `list${index}Attr`, y: 44, width: INNER })]),
    section('玺印技能', { x: x + 8, y: TOP + 128, width: INNER }, [skills(`list${index}Skill`)]),
  ] as const

/**
 * Keeps the size and icon place of a row in `skills`, so that nothing shifts when the real skill
 * replaces it.
 */
const unknownSkill = box({ width: INNER, height: 86 }, [
  image({ skin: 'img/grid/bg_skill.png', x: 4, y: 6, width: 72, height: 74 }),
  words('?', { x: 4, y: 6, width: 72, height: 72, align: 'center', valign: 'middle', fontSize: 44, color: ink.light }),
  words('随机技能', { x: 90, y: 28 }),
])

/**
 * `list1Random` starts at `TOP` + 172, which is the skill section's offset of 128 plus the list's
 * own 44; change one and the others must follow. `labLuckTimes` and `luckOkTipLab` share one place
 * on the bar, so just one of them should show. The bar's filling is 600 wide in a frame of 610, 5
 * in from each end. `boxLuckEffect` sits at the bar's middle, 305, and lets taps through.
 */
export const RuneReforgeUI = popup('玺印重铸', { width: 690, height: 1012 }, [
  box({ var: 'boxCtn', x: 40, y: 50, width: 104, height: 104 }),
  words('', { var: 'labName', x: 166, y: 84, fontSize: 28, color: ink.dark }),
  pictureButton('img/baseUI/tab_reward.png', { var: 'btnWeek', x: 540, y: 104 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 630, y: 100 }),
  ...comparison(['重铸前', '重铸后'], { y: 166, height: 522 }),
  ...column(0, sides.left),
  ...column(1, sides.right),
  words('随机属性', { var: 'lab1Random', x: sides.right, y: TOP + 70, width: sides.width, align: 'center' }),
  list({ var: 'list1Random', x: sides.right + 8, y: TOP + 172, repeatX: 1 }, unknownSkill),
  box({ var: 'discountTipBox', x: 40, y: 692, width: 180, height: 60 }, [
    image({ skin: 'img/baseUI/discount.png', y: -10, width: 84, height: 84 }),
    words('', { ...outlined, var: 'discountTipLab', y: -10, width: 84, height: 84, align: 'center', valign: 'middle', fontSize: 20 }),
  ]),
  box({ var: 'discountTimeBox', x: 330, y: 704, width: 330, height: 40 }, [timeLeft('discountCdTime', '折扣倒计时:', {})]),
  box({ var: 'boxLower', y: 700, width: 690, height: 290 }, [
    namedCosts('listCost', { x: 30, width: 630 }),
    box({ var: 'boxLuck', x: 40, y: 56, width: 610, height: 80 }, [
      words('', { var: 'labLuckDesc', fontSize: 22, color: ink.accent }),
      words('查看技能', { var: 'linkSkillPreivew', x: 520, fontSize: 22, color: ink.blue, underline: true }),
      image({ skin: 'img/baseUI/Progress4bg.png', y: 38, width: 610 }),
      image({ var: 'progLuck', skin: 'img/baseUI/Progress4.png', x: 5, y: 43, width: 600, runtime: 'uiScript/ProgBar' }),
      words('', { ...outlined, var: 'labLuckTimes', y: 34, width: 610, align: 'center', fontSize: 22 }),
      box({ var: 'boxLuckEffect', x: 305, y: 48, mouseEnabled: false }),
      words('幸运重铸', { ...outlined, var: 'luckOkTipLab', y: 34, width: 610, align: 'center', fontSize: 22 }),
    ]),
    box({ var: 'propBox', x: 205, y: 132, width: 300, height: 48 }, [
      checkBox({ var: 'btnProp', skin: 'img/baseUI/radio1.png', stateNum: 2, y: 4 }),
      box({ var: 'propMoneyBox', x: 56, width: 240, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
        words('幸运重铸', { height: 44, valign: 'middle', fontSize: 22 }),
        box({ name: 'moneyType', x: 100, width: 44, height: 44 }),
        words('', { name: 'moneyValue', x: 150, height: 44, valign: 'middle', color: ink.dark }),
      ]),
    ]),
    box({ var: 'btnBox', y: 184, width: 690, height: 90 }, [
      goldButton('重铸', { var: 'btnReforge', x: 345, y: 44 }),
      blueButton('保存', { var: 'btnSave', x: 550, y: 44 }),
    ]),
  ]),
  closeButton(),
])
