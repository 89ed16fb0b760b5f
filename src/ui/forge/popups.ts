/*
 * Lays out the windows that open around the forge: confirming a batch, picking what goes in,
 * looking at a rune, collecting a reward and reading the record of what was made. The lists
 * describe one cell, which is repeated for the entries, so parts of a cell carry a `name` while
 * parts that occur once carry a `var`. The two record windows share `records` for the frame and
 * `when` for the time, and differ in their headings and cells.
 */
import { box, html, image, list, type LayoutNode, radio, script } from '../../engine'
import { blueButton, closeButton, emptyNote, emptyNoteOf, goldButton, handles, icon, ink, popup, tip, words } from '../pieces'

/**
 * The list sits inside its background by 10 at the sides and 12 above and below. Five icons of 108
 * with four gaps of 12 take 588 of its 600, so a wider icon or gap soon costs a column.
 */
export const ForgeSynthesisUI = popup('一键合成', { width: 690, height: 576 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 35, y: 140, width: 620, height: 296 }),
  list({ var: 'propList', x: 45, y: 152, width: 600, height: 272, repeatX: 5, spaceX: 12, spaceY: 12, vScrollBarSkin: ' ' }, icon(108)),
  words('是否消耗', { x: 70, y: 86, height: 44, valign: 'middle' }),
  box({ var: 'moneyIcon', x: 172, y: 86, width: 44, height: 44 }),
  words('', { var: 'moneyNum', x: 222, y: 86, height: 44, valign: 'middle' }),
  blueButton('取消', { var: 'btnCancel', x: 215, y: 486 }),
  goldButton('确定', { var: 'btnSure', x: 475, y: 486 }),
  closeButton(),
])

/**
 * Four cells of 138 fill the 552 width exactly, which is why there is no spacing. imgSelect covers
 * the same 120 x 120 as the icon and carries the tick as its child, so hiding it removes both the
 * shade and the tick.
 */
export const JLDZMaterialUI = popup('选择材料', { width: 640, height: 636 }, [
  list(
    { var: 'listCell', x: 44, y: 92, width: 552, height: 400, repeatX: 4, vScrollBarSkin: ' ', runtime: 'uiScript/FieldList' },
    box({ width: 138, height: 132, runtime: 'play/forge/JLDZMaterialCell' }, [
      script('uiScript/ScaleClick'),
      box({ name: 'boxCtn', x: 9, y: 6, width: 120, height: 120 }),
      image({ name: 'imgSelect', skin: 'img/baseUI/mask.png', x: 9, y: 6, width: 120, height: 120 }, [
        image({ skin: 'img/baseUI/gou.png', centerX: 0, centerY: 0 }),
      ]),
    ]),
  ),
  emptyNoteOf('boxNone', '没有可用的材料', { x: 90, y: 150 }),
  goldButton('选择', { var: 'btnSelect', x: 320, y: 548 }),
  closeButton(),
])

/**
 * Three attributes fit in the single row: 3 x 170 + 2 x 10 = 530. boxSkill has no height of its
 * own here, and its background is tied to top 34 and bottom 0, so it stretches with the box. Two
 * skills, for example, reach down to 38 + 2 x 112 = 262.
 */
export const ForgeRuneTipUI = tip([
  words('评分:', { x: 164, y: 84, color: ink.light }),
  words('', { var: 'labCP', x: 226, y: 84, color: '#ffd76a' }),
  words('基础属性', { x: 32, y: 166, color: '#ffd76a' }),
  list(
    { var: 'listAttr', x: 32, y: 200, width: 530, height: 34, repeatY: 1, spaceX: 10 },
    box({ width: 170, height: 34, runtime: 'play/common/AttrCell' }, [
      words('', { name: 'labType', color: ink.light }),
      words('', { name: 'labValue', x: 88, color: '#9be36a' }),
    ]),
  ),
  box({ var: 'boxSkill', x: 24, width: 546 }, [
    words('玺印技能', { x: 8, color: '#ffd76a' }),
    image({ skin: 'img/baseUI/bg3.png', width: 546, top: 34, bottom: 0 }),
    list(
      { var: 'listSkill', y: 38, width: 546 },
      box({ width: 546, height: 112, runtime: 'play/skill/SkillCell2' }, [
        box({ name: 'boxCtn', x: 12, y: 8, width: 90, height: 92 }),
        words('', { name: 'labName', x: 118, y: 14, color: ink.dark }),
        html({ name: 'labDesc', x: 118, y: 48, width: 412, fontSize: 20 }),
      ]),
    ),
  ]),
  handles('boxHandle', { btnCancel: '卸下', btnForge: '添加' }, 'btnForge'),
])

/**
 * Every cell has its own radio button and no group joins them, so the layout itself does not limit
 * how many are on; chooseNumLab is there to tell the count.
 */
export const ForgeRuneChoseUI = popup('玺印选择', { width: 640, height: 724 }, [
  list(
    { var: 'propList', x: 44, y: 92, width: 552, height: 470, repeatX: 4, vScrollBarSkin: ' ' },
    box({ width: 138, height: 168, runtime: 'play/forge/ForgeRuneChooseCell' }, [
      box({ name: 'runeGrid', x: 14, y: 4, width: 110, height: 110 }),
      radio({ name: 'chooseRadio', skin: 'img/baseUI/radio1.png', x: 51, y: 122 }),
    ]),
  ),
  emptyNote('没有可合成的玺印', { x: 90, y: 180 }),
  words('', { var: 'chooseNumLab', y: 572, width: 640, align: 'center', color: ink.dark }),
  goldButton('确定', { var: 'btnSure', x: 320, y: 640 }),
])

/**
 * The width of 560 is below 714, so `popup` works out max(0, -77) = 0 and the paper spans the
 * whole view. The rune and the button are both centred on 280.
 */
export const ForgeRunePointUI = popup('熔炼奖励', { width: 560, height: 440 }, [
  words('', { var: 'tipLab', y: 96, width: 560, align: 'center', fontSize: 24 }),
  box({ var: 'runeGrid', x: 215, y: 148, width: 130, height: 130 }),
  goldButton('领取', { var: 'btnGet', x: 280, y: 354 }),
  closeButton(),
])

/**
 * The day above the hour, both centred in a column 150 wide. `x` counts from the left edge of the
 * cell, not of the popup.
 */
const when = (x: number) =>
  [
    words('', { name: 'timeDayStr', x, y: 28, width: 150, align: 'center', fontSize: 22 }),
    words('', { name: 'timeHourStr', x, y: 62, width: 150, align: 'center', fontSize: 22 }),
  ] as const
/** What was made, and when. */
const records = <const C extends LayoutNode>(heads: [caption: string, x: number, width: number][], cell: C) =>
  popup('合成记录', { width: 690, height: 836 }, [
    image({ skin: 'img/baseUI/di_title1.png', x: 35, y: 86, width: 620 }),
    ...heads.map(([caption, x, width]) => words(caption, { x, y: 90, width, align: 'center', color: ink.dark })),
    list({ var: 'recordList', x: 35, y: 136, width: 620, height: 554, spaceY: 8, vScrollBarSkin: ' ' }, cell),
    emptyNote('还没有合成过'),
    goldButton('确定', { var: 'btnSure', x: 345, y: 750 }),
    closeButton(),
  ] as const)

/**
 * Headings are placed in the popup but cells in the list, which starts at x 35. The time at 456
 * therefore lands at 491, under the heading at 490. Move a heading and its cell part together.
 */
export const ForgeRecordUI = records(
  [['合成物品', 60, 240], ['消耗金币', 320, 160], ['合成时间', 490, 150]], // biome-ignore format: one line reads better
  box({ width: 620, height: 116, runtime: 'play/forge/ForgeRecordCell' }, [
    image({ skin: 'img/baseUI/bg3.png', width: 620, height: 116 }),
    box({ name: 'listBox', x: 16, y: 12, width: 266, height: 92 }, [
      list({ name: 'propList', width: 266, height: 92, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ' }, icon(92)),
    ]),
    box({ name: 'moneyGrid', x: 296, y: 36, width: 44, height: 44 }),
    words('', { name: 'moneyNum', x: 346, y: 36, height: 44, valign: 'middle' }),
    ...when(456),
  ]),
)

/**
 * With no cost column the items get more room. Their list is centred at 35 + 40 + 165 = 240, the
 * middle of the heading that runs from 80 to 400.
 */
export const ForgeFairyRecordUI = records(
  [['合成物品', 80, 320], ['合成时间', 450, 150]], // biome-ignore format: one line reads better
  box({ width: 620, height: 116, runtime: 'play/forge/ForgeFairyRecordCell' }, [
    image({ skin: 'img/baseUI/bg3.png', width: 620, height: 116 }),
    box({ name: 'listBox', x: 40, y: 12, width: 330, height: 92 }, [
      list({ name: 'propList', width: 330, height: 92, repeatY: 1, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' }, icon(92)),
    ]),
    ...when(416),
  ]),
)
