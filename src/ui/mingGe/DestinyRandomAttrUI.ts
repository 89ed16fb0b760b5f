/*
 * Builds the popup that rerolls a soul's random attributes: the rows before, with locks and the
 * price of locking, and the rows after, with buttons to roll and to save. Both lists use the same
 * cell layout, made by place, and differ in the lock alone. Each cell carries three faces in one
 * spot, for an attribute, for none and for one not yet known.
 */
import { box, checkBox, image, list } from '../../engine'
import { blueButton, closeButton, goldButton, ink, namedCosts, pictureButton, popup, words } from '../pieces'

/**
 * An alternative face for a cell, as large as boxAttr and laid over it. Since none of the three
 * starts hidden, the cell has to leave just one visible, or their texts overlap.
 */
const note = (name: string, left: string, right: string) =>
  box({ name, width: 594, height: 76 }, [
    words(left, { x: 120, height: 74, valign: 'middle' }),
    words(right, { x: 330, height: 74, valign: 'middle' }),
  ])

/** A place for an attribute; those that the soul has can be locked. */
const place = (child: readonly ReturnType<typeof checkBox>[]) =>
  box({ width: 594, height: 80, runtime: 'play/mingGe/MGRandomAttrCell1' }, [
    image({ skin: 'img/baseUI/bg3.png', width: 594, height: 76 }),
    box({ name: 'boxAttr', width: 594, height: 76 }, [
      image({ name: 'imgType', x: 16, y: 21, width: 34, height: 34 }),
      words('', { name: 'labType', x: 58, height: 74, valign: 'middle' }),
      image({ skin: 'img/baseUI/Progress4bg.png', x: 164, y: 27, width: 220, height: 22 }),
      image({ name: 'progBar', skin: 'img/baseUI/Progress4.png', x: 169, y: 32, width: 210, height: 12, runtime: 'uiScript/ProgBar' }),
      words('', { name: 'labValue', x: 394, height: 74, valign: 'middle', fontSize: 22, color: ink.dark }),
      words('(max)', { name: 'labMax', x: 164, y: 48, width: 220, align: 'center', fontSize: 20, color: '#c07a12' }),
      ...child,
    ]),
    note('boxNull', '----', '----'),
    note('boxUn', '随机属性：', '？？？'),
  ])
/**
 * Goes into the cells of listAttr0 but not into those of listAttr1, though both use the same cell
 * class. That class must therefore cope with a cell that has no cbLock.
 */
const lock = checkBox({
  name: 'cbLock',
  skin: 'img/baseUI/radio1.png',
  stateNum: 2,
  x: 458,
  y: 22,
  label: '锁定属性',
  labelSize: 20,
  labelColors: ink.body,
})

/**
 * There is room for two rows in each list: rows are 80 high, so listAttr0 runs from 222 to 382,
 * ahead of the caption at 396, and listAttr1 from 432 to 592, ahead of the remark at 600. A third
 * row would run into those texts. In a cell the bar sits 5 inside its track on all sides: 164 + 5
 * = 169 and 220 - 10 = 210.
 */
export const DestinyRandomAttrUI = popup('兽魂洗练', { width: 690, height: 830 }, [
  box({ var: 'boxCtn', x: 40, y: 56, width: 108, height: 108 }),
  words('', { var: 'labName', x: 170, y: 66, fontSize: 28, color: ink.dark }),
  words('', { var: 'labTimes', x: 170, y: 112 }),
  words('随机属性[洗炼前]', { x: 48, y: 184, color: ink.accent }),
  box({ var: 'boxLockCost', x: 420, y: 176, width: 230, height: 44 }, [
    words('锁定花费', { height: 44, valign: 'middle' }),
    box({ var: 'boxLock', x: 104, width: 44, height: 44 }),
    words('', { var: 'labLock', x: 154, height: 44, valign: 'middle', color: ink.dark }),
  ]),
  list({ var: 'listAttr0', x: 48, y: 222, repeatX: 1 }, place([lock])),
  words('随机属性[洗炼后]', { x: 48, y: 396, color: ink.accent }),
  list({ var: 'listAttr1', x: 48, y: 432, repeatX: 1 }, place([])),
  words('(已洗炼至最大的属性不会下降,但在不锁定的情况下会改变类型)', { y: 600, width: 690, align: 'center', fontSize: 20 }),
  namedCosts('listCost', { x: 30, y: 644, width: 630 }),
  goldButton('洗炼', { var: 'btnRandom', x: 345, y: 750 }),
  blueButton('保存', { var: 'btnSave', x: 550, y: 750 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 630, y: 90 }),
  closeButton(),
])
