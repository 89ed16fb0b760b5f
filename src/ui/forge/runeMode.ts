/*
 * Lays out the rune mode: five slots in a ring around the result, a reward meter at the left, the
 * cost with the buttons below, and the runes to choose from on the paper. The list spreads CHOICE
 * first and then sets `bottom` and `selectEnable` again; that order matters, as the later values
 * win. With the list's own selection off, a chosen rune is marked by the imgSelect in its cell.
 */
import { box, image, list, script } from '../../engine'
import { blueButton, emptyNote, goldButton, ink, outlined, pictureButton, words } from '../pieces'
import { CHOICE, mode } from './pieces'

/**
 * The side of a slot, and the one number to change for its size; the centres in the ring stay put.
 * The tightest pair is the result and a lower slot, 87 apart across and 120 down, so beyond 120
 * the slots would overlap.
 */
const SLOT = 100
/**
 * Takes the centre and works out the corner: 375, 214 gives a box at 325, 164. That lets the ring
 * be written as points about 148 from the result, for example 141 across and 46 up for fwProp2.
 * Clockwise from the top they are fwProp1, 2, 3, 4 and then 0. imgProp ignores the mouse, so a tap
 * on the icon goes to the slot.
 */
const slot = <const V extends string>(name: V, x: number, y: number) =>
  box({ var: name, x: x - SLOT / 2, y: y - SLOT / 2, width: SLOT, height: SLOT, runtime: 'play/forge/ForgeAddCell' }, [
    script('uiScript/ScaleClick'),
    image({ skin: 'img/grid/bg_Rune0.png', width: SLOT, height: SLOT }),
    box({ name: 'imgProp', width: SLOT, height: SLOT, mouseEnabled: false }),
    image({ name: 'selectedImg', skin: 'img/baseUI/mask_integral.png', x: -6, y: -4, width: SLOT + 12, height: SLOT + 12 }),
  ])

/** Runes of one kind stand about what they may become. */
export const runeMode = mode(
  'fwBox',
  [
    slot('fwTarget', 375, 214),
    slot('fwProp1', 375, 66),
    slot('fwProp2', 516, 168),
    slot('fwProp3', 462, 334),
    slot('fwProp4', 288, 334),
    slot('fwProp0', 234, 168),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 690, y: 70 }),
    pictureButton('img/baseUI/loupe.png', { var: 'fwBtnSkillPreview', x: 690, y: 150, width: 56, height: 56 }),
    box({ var: 'fwSmeltBox', x: 20, y: 40, width: 110, height: 140, mouseEnabled: true }, [
      script('uiScript/ScaleClick'),
      image({ skin: 'img/forge/ringBack.png', x: 5 }),
      box({ var: 'fwSmeltCirBox', x: 5, width: 100, height: 100, runtime: 'play/common/item/ProgCirBox' }, [
        image({ name: 'pro', skin: 'img/forge/ring.png' }),
        words('积分:', { ...outlined, width: 100, y: 24, align: 'center', fontSize: 20 }),
        words('', { ...outlined, name: 'lab', width: 100, y: 48, align: 'center', fontSize: 24 }),
      ]),
      image({ var: 'fwSmeltOkImg', skin: 'img/baseUI/mask_integral.png', x: -2, y: -6, width: 114, height: 114 }),
      words('熔炼奖励', { ...outlined, width: 110, y: 106, align: 'center', fontSize: 22 }),
    ]),
    box({ var: 'fwCostBox', x: 145, y: 396, width: 460, height: 44 }, [
      image({ skin: 'img/baseUI/bg_time1.png', width: 460, height: 44 }),
      box({ var: 'fwMoneyBox', x: 24, width: 220, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
        words('消耗', { ...outlined, height: 44, valign: 'middle' }),
        box({ name: 'moneyType', x: 56, width: 44, height: 44 }),
        words('', { ...outlined, name: 'moneyValue', x: 104, height: 44, valign: 'middle' }),
      ]),
      words('', { ...outlined, var: 'fwForgeTip', x: 230, width: 206, height: 44, align: 'right', valign: 'middle' }),
    ]),
    blueButton('一键添加', { var: 'fwBtnOneKey', x: 240, y: 488, height: 68 }),
    goldButton('合成', { var: 'fwBtnForge', x: 510, y: 488, height: 68 }),
  ],
  [
    words('同类低阶玺印可合成高级玺印', { y: 34, width: 750, align: 'center', fontSize: 26, color: ink.dark }),
    list(
      { ...CHOICE, bottom: 26, var: 'fwRuneList', selectEnable: false, runtime: 'uiScript/FieldList' },
      box({ width: 138, height: 132, runtime: 'play/forge/ForgeRuneSelectedCell' }, [
        script('uiScript/ScaleClick'),
        box({ name: 'boxCtn', x: 9, y: 8, width: 120, height: 120 }),
        image({ name: 'imgSelect', skin: 'img/baseUI/mask.png', x: 9, y: 8, width: 120, height: 120 }, [
          image({ skin: 'img/baseUI/gou.png', centerX: 0, centerY: 0 }),
        ]),
      ]),
    ),
    emptyNote('没有可合成的玺印'),
  ],
)
