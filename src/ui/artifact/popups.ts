/*
 * Lays out five artifact windows: the notice of a new artifact, the sheet of its values, the seals
 * to use, the choice of one to wear, and the map of five. Each is a separate tree with its own
 * field names. The attribute rows leave their filling to the same AttrCell class but give it
 * different parts, so that class meets rows with and without an imgType picture.
 */
import { box, html, image, list, panel, view } from '../../engine'
import { blueButton, celebration, closeButton, emptyNote, goldButton, ink, outlined, popup, stepper, title, words } from '../pieces'

/**
 * Each attribute here is one text for name and value together, not an AttrCell. The two texts span
 * 150 to 370 and 380 to 600, even about the middle at 375.
 */
export const ArtifactGetUI = celebration('common/Title_11.png', 520, [
  box({ var: 'artifactGrid', x: 275, y: 80, width: 200, height: 200 }),
  words('', { var: 'artifactName', y: 290, width: 750, align: 'center', fontSize: 32, color: '#ffe6a3' }),
  words('全体上阵英雄', { y: 338, width: 750, align: 'center', color: ink.light }),
  words('', { var: 'attrNameValue0', x: 150, y: 376, width: 220, align: 'center', fontSize: 28, color: '#9be36a' }),
  words('', { var: 'attrNameValue1', x: 380, y: 376, width: 220, align: 'center', fontSize: 28, color: '#9be36a' }),
  goldButton('确定', { var: 'btnClose', x: 375, y: 462 }),
])

const attribute = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 284, width: 250, height: 36, runtime: 'play/common/AttrCell' }, [
    words('', { name: 'labType', color: ink.light }),
    words('', { name: 'labValue', x: 76, color: '#9be36a' }),
  ])
const heading = (caption: string, y: number) => words(caption, { x: 28, y, color: '#ffd76a' })
/**
 * The digit is a string so that it can end the field names, and Number turns it into a row: '0'
 * gives y 372, '1' gives 408 and '2' gives 444, clear of the heading at 492.
 */
const special = <const N extends '0' | '1' | '2'>(line: N) =>
  [
    words('', { var: `levelTip${line}`, x: 28, y: 372 + Number(line) * 36 }),
    words('', { var: `levelSkillTip${line}`, x: 366, y: 372 + Number(line) * 36, width: 200, align: 'right' }),
  ] as const

export const ArtifactDataUI = view({ width: 594, height: 592, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/baseUI/tips_1.png', width: 594, height: 592 }),
  box({ var: 'artifactGrid', x: 24, y: 24, width: 120, height: 120 }),
  words('', { var: 'artifactName', x: 164, y: 34, fontSize: 32, color: ink.light }),
  html({ var: 'info', x: 28, y: 162, width: 538, fontSize: 24, leading: 6 }),
  heading('基础属性(升级属性强化效果)', 246),
  attribute('attr0', 28),
  attribute('attr1', 300),
  heading('特殊属性(升级技能强化效果)', 334),
  ...special('0'),
  ...special('1'),
  ...special('2'),
  heading('精炼效果(升级法宝精炼效果)', 492),
  words('', { var: 'refineTip3', x: 28, y: 530, color: ink.light }),
  words('', { var: 'levelRefineTip3', x: 366, y: 530, width: 200, align: 'right', color: ink.light }),
])

/**
 * Has the imgType picture that the row above lacks. The fixed y of 272 keeps the row on the plate,
 * which spans 226 to 326.
 */
const sealAttribute = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 272, width: 220, height: 40, runtime: 'play/common/AttrCell' }, [
    image({ name: 'imgType', y: 1 }),
    words('', { name: 'labType', x: 46, y: 4, fontSize: 26 }),
    words('', { name: 'labValue', x: 106, y: 4, fontSize: 26, color: ink.enough }),
  ])
export const ArtifactSealUI = popup('圣印', { width: 640, height: 606 }, [
  box({ var: 'shenYIngIcon', x: 48, y: 88, width: 120, height: 120 }),
  words('', { var: 'useNumLab', x: 192, y: 100, fontSize: 28, color: ink.dark }),
  words('来源：充值活动', { x: 192, y: 150 }),
  image({ skin: 'img/baseUI/bg5.png', x: 44, y: 226, width: 552, height: 100 }),
  words('当前属性', { y: 236, width: 640, align: 'center', color: ink.accent }),
  sealAttribute('attr0', 92),
  sealAttribute('attr1', 352),
  words('', { var: 'propNum', y: 348, width: 640, align: 'center', fontSize: 28, color: ink.dark }),
  stepper('subAndAdd', { x: 60, y: 396 }),
  goldButton('使用', { var: 'btnUse', x: 320, y: 522 }),
  closeButton(),
])

/**
 * Both buttons lie at 538, 86, so the cell has to show one of them. Their left edge is 538 - 70 =
 * 468, past the description panel's end at 456. The panel scrolls by itself when its text is
 * taller than 106. Four rows take 4 * 168 + 3 * 10 = 702 of the list's 710. The empty note and
 * btnGet come after the list to lie over it.
 */
export const ArtifactReplaceUI = popup('法宝更换', { width: 690, height: 860 }, [
  list(
    { var: 'artifactList', x: 35, y: 90, width: 620, height: 710, spaceY: 10, vScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 620, height: 168, runtime: 'play/artifact/ArtifactReplaceCell' }, [
      image({ name: 'paper', skin: 'img/baseUI/bg3.png', width: 620, height: 168 }),
      box({ name: 'artifactGrid', x: 20, y: 24, width: 120, height: 120 }),
      words('', { name: 'artifactName', x: 156, y: 18, fontSize: 28, color: ink.dark }),
      panel({ name: 'artifactPan', x: 156, y: 54, width: 300, height: 106, vScrollBarSkin: ' ' }, [
        html({ name: 'artifactDesc', width: 300, fontSize: 20, leading: 4 }),
      ]),
      goldButton('装配', { name: 'btnOk', x: 538, y: 86, width: 140, height: 66, labelSize: 28 }),
      blueButton('卸下', { name: 'btnCancle', x: 538, y: 86, width: 140, height: 66, labelSize: 28 }),
    ]),
  ),
  emptyNote('还没有解锁的法宝'),
  blueButton('前往解锁', { var: 'btnGet', x: 345, y: 660 }),
  closeButton(),
])

/** Five places under the stars, the oldest artifact highest. */
const place = <const N extends '0' | '1' | '2' | '3' | '4'>(n: N, x: number, y: number) =>
  [
    box({ var: `artifactGrid${n}`, x: x - 80, y: y - 80, width: 160, height: 160, mouseEnabled: true }),
    words('', { ...outlined, var: `name${n}`, x: x - 100, y: y + 88, width: 200, align: 'center', fontSize: 28 }),
  ] as const
/**
 * The numbers given to place are the middle of a picture: 375, 110 puts the 160 wide grid at 295,
 * 30 and its name at 275, 198. The lowest name starts at 848, within the box's 940.
 */
export const ArtifactAllUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ x: 215, y: 110, width: 320, height: 78 }, [
    image({ skin: 'img/baseUI/rise_2.png', width: 320 }),
    title('失落法宝', { width: 320, height: 66, fontSize: 40 }),
  ]),
  box({ centerY: 60, width: 750, height: 940 }, [
    ...place('0', 375, 110),
    ...place('1', 180, 330),
    ...place('2', 570, 400),
    ...place('3', 200, 640),
    ...place('4', 540, 760),
  ]),
  closeButton({ x: 706, y: 148 }),
])
