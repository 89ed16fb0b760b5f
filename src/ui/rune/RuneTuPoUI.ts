/*
 * Lays out the popups around a rune's breakthrough: the main one, the selection of runes to use
 * up, a tip about the result and a celebration of risen skills. In the main popup two secondary
 * settings flank the main one, and the target lies below. The player fills the secondary settings,
 * rays of light join them to the main one, and the button carries out the breakthrough.
 */
import { box, checkBox, html, image, list, script } from '../../engine'
import {
  celebration,
  closeButton,
  emptyNote,
  goldButton,
  ink,
  pictureButton,
  popup,
  redDot,
  section,
  skillLines,
  tip,
  tipPaper,
  words,
} from '../pieces'

/**
 * Side of a rune's box. A setting's frame is 128, so it shows 4 around the box.
 */
const SIZE = 120
/** A setting with its caption below; `x` and `y` are its middle. */
const setting = (x: number, y: number, caption: string) =>
  [
    image({ skin: 'img/grid/bg_Rune0.png', x: x - 64, y: y - 64, width: 128, height: 128 }),
    words(caption, { x: x - 80, y: y + 70, width: 160, align: 'center', color: ink.accent }),
  ] as const

/**
 * Frame and box share a middle: for `x` 150 the frame starts at 86 and the box at 90. The whole
 * box takes the tap, also while it is empty and shows `pro0` or `pro1`. The dot sticks out 6
 * beyond the corner.
 */
const secondary = <const P extends 0 | 1>(place: P, x: number, y: number) =>
  [
    ...setting(x, y, '副印'),
    box({ var: `boxSub${place}`, x: x - 60, y: y - 60, width: SIZE, height: SIZE, mouseEnabled: true }, [
      box({ var: `boxCtn${place}`, width: SIZE, height: SIZE }),
      image({ var: `pro${place}`, skin: 'img/baseUI/strip_1.png', centerX: 0, centerY: 0 }),
      redDot(`dotSub${place}`, { right: -6, top: -6 }),
      script('uiScript/ScaleClick'),
    ]),
  ] as const

/** Light that joins a secondary setting to the main one, once it is filled. */
const light = <const V extends string>(name: V, x: number, rotation: number) =>
  image({ var: name, skin: 'img/baseUI/ray.png', x, y: 300, width: 130, height: 40, anchorX: 0.5, anchorY: 0.5, rotation })

/**
 * The popup is symmetric about 345: the secondary settings stand 195 to either side and the rays
 * 99, turned by opposite angles. Moving a setting means moving its ray as well. `boxMain` is
 * placed by hand at the main setting's middle less 60, giving 285 and 130. `imgEnough` and
 * `boxTarget` share the middle 345, 544.
 */
export const RuneTuPoUI = popup('玺印突破', { width: 690, height: 940 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 76, width: 634, height: 640 }),
  ...secondary(0, 150, 370),
  ...secondary(1, 540, 370),
  ...setting(345, 190, '主印'),
  light('imgSub0', 246, -42),
  light('imgSub1', 444, 42),
  box({ var: 'boxMain', x: 285, y: 130, width: SIZE, height: SIZE }),
  image({ skin: 'img/baseUI/arrow_3.png', x: 345, y: 420, width: 72, height: 46, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
  image({ skin: 'img/grid/bg_Rune0.png', x: 281, y: 480, width: 128, height: 128 }),
  image({ var: 'imgEnough', skin: 'img/baseUI/mask_integral.png', x: 271, y: 470, width: 148, height: 148 }),
  box({ var: 'boxTarget', x: 285, y: 484, width: SIZE, height: SIZE, mouseEnabled: true }, [script('uiScript/ScaleClick')]),
  words('突破后将继承主印的玺印技能', { y: 630, width: 690, align: 'center', color: ink.dark }),
  words('真龙印强化满级后(15级)才可进行重铸！', { y: 668, width: 690, align: 'center', fontSize: 22 }),
  box({ var: 'boxCost', x: 225, y: 734, width: 240, height: 44, runtime: 'play/common/cell/CostCell' }, [
    words('消耗:', { height: 44, valign: 'middle' }),
    box({ name: 'boxWealth', x: 66, width: 44, height: 44 }),
    words('', { name: 'labCost', x: 118, height: 44, valign: 'middle', color: ink.dark }),
  ]),
  goldButton('突破', { var: 'btnTupo', x: 345, y: 840 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 626, y: 112 }),
  closeButton(),
])

/**
 * Four cells of 141 with gaps of 12 fill the width of 600, and three rows of 158 fill the height
 * of 498. The check box ignores the mouse, so a tap on it counts as a tap on its cell.
 */
export const RuneTupoSelectUI = popup('玺印选择', { width: 690, height: 742 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 80, width: 634, height: 526 }),
  list(
    {
      var: 'listCell',
      x: 45,
      y: 94,
      width: 600,
      height: 498,
      repeatX: 4,
      spaceX: 12,
      spaceY: 12,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
    },
    box({ width: 141, height: 158, runtime: 'play/rune/RuneTupoSelectCell' }, [
      box({ name: 'boxCtn', x: 10, y: 8, width: SIZE, height: SIZE }),
      words('', { name: 'labCP', y: 130, width: 141, align: 'center', fontSize: 20 }),
      checkBox({ name: 'cbSelect', skin: 'img/baseUI/radio1.png', stateNum: 2, right: 2, top: 2, mouseEnabled: false }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  emptyNote('没有可用的玺印'),
  goldButton('选择', { var: 'btnSelect', x: 345, y: 658 }),
  closeButton(),
])

const part = { x: 24, width: 546 }
/**
 * The attributes are fixed question marks without a `var`; what remains to be filled is
 * `listSkill`.
 */
export const RuneTupoTipUI = tip([
  words('类型：玺印', { x: 164, y: 84, color: ink.light }),
  tipPaper,
  section('基础属性', { ...part, var: 'boxAttr' }, [words('？？？', { x: 60, y: 48 }), words('？？？', { x: 320, y: 48 })]),
  section('玺印技能', { ...part, var: 'boxSkill' }, [skillLines({ var: 'listSkill', y: 42, width: 546 })]),
  box({ ...part, var: 'boxHelp', height: 116 }, [
    html({
      x: 12,
      width: 522,
      fontSize: 22,
      leading: 6,
      color: ink.body,
      innerHTML:
        '突破后真龙印可以继续强化升级，真龙印强化等级到指定等级，必定提升1条随机玺印技能等级。真龙强化到满级必将玺印技能等级提升到满级。',
    }),
  ]),
])

const skill = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, width: 200, height: 130, runtime: 'play/skill/SkillCell2' }, [
    box({ name: 'boxCtn', x: 55, width: 90, height: 92 }),
    words('', { name: 'labNameLv', y: 98, width: 200, align: 'center', color: ink.light }),
  ])
/**
 * The row is centred in 750 (125 + 500 + 125). Rows start at 80 and 230, 20 apart. Each has its
 * own box, so a single risen skill can be shown by hiding the other row.
 */
const rise = <const R extends 0 | 1>(row: R) =>
  box({ var: `box${row}`, x: 125, y: 80 + row * 150, width: 500, height: 130 }, [
    skill(`skill${row}Before`, 0),
    image({ skin: 'img/baseUI/arrow_3.png', x: 214, y: 28, width: 72, height: 46 }),
    skill(`skill${row}After`, 300),
  ])

/**
 * Row 0 yields `box0`, `skill0Before` and `skill0After`.
 */
export const RuneSkillUpUI = celebration('img/Refine/jnts.png', 430, [rise(0), rise(1)])
