/*
 * Lays out a centred 736 by 898 panel with three boxes side by side, each with an amount, a stamp,
 * a remaining count and a button below it. The first button is gold and free, the other two are
 * blue and show a price. The index of a box picks its column and also ends its var names, so
 * getMoney1, sellOut1, surplusNum1 and btnGet1 belong together.
 */
import { box, image, view } from '../../engine'
import { blueButton, contestWay, goldButton, ink, pictureButton, words } from '../pieces'

/**
 * Left edges of the boxes, 222 px apart; a box is 212 wide, so 10 px stay free. A button adds half
 * a box, 106, to stand below its middle: 40 + 106 = 146.
 */
const at = [40, 262, 484] as const
const button = { y: 732, width: 180, height: 70 }

/** What a box holds, how often it can still be used, and the stamp for when it can't. */
const field = <const I extends 0 | 1 | 2>(i: I) =>
  box({ x: at[i], y: 634, width: 212, height: 190, mouseThrough: true }, [
    image({ skin: 'img/Gold/bg.png', x: 16, y: 10, width: 180 }),
    words('', {
      var: `getMoney${i}`,
      x: 62,
      y: 10,
      width: 124,
      height: 44,
      align: 'center',
      valign: 'middle',
      fontSize: 26,
      color: ink.light,
    }),
    image({ var: `sellOut${i}`, skin: 'img/Gold/get.png', x: 31, y: 53 }),
    words('剩余:', { x: 68, y: 146, fontSize: 22 }),
    words('', { var: `surplusNum${i}`, x: 126, y: 146, fontSize: 22, color: ink.dark }),
  ])

/**
 * The label is empty because the children draw the price, centred by 34 + 112 + 34 = 180.
 * moneyType and moneyValue are names and repeat in both buttons; the two vars must differ.
 */
const paid = <const B extends string, const M extends string>(name: B, money: M, x: number) =>
  blueButton('', { ...button, var: name, x }, [
    box({ var: money, x: 34, y: 10, width: 112, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'moneyType', width: 44, height: 44 }),
      words('', { name: 'moneyValue', x: 50, height: 44, valign: 'middle', fontSize: 30, color: ink.blue }),
    ]),
  ])

/** Its picture has the title, the tree and three fields. */
export const GoldUI = view({ width: 736, height: 898, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/Gold/tree.png' }),
  field(0),
  field(1),
  field(2),
  goldButton('免费', { ...button, var: 'btnGet0', x: at[0] + 106, labelSize: 30 }),
  paid('btnGet1', 'btnMoney1', at[1] + 106),
  paid('btnGet2', 'btnMoney2', at[2] + 106),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 70, y: 852 }),
  words('刷新时间:', { x: 250, y: 836, fontSize: 24 }),
  words('', { var: 'cdTimeLab', x: 370, y: 836, fontSize: 24, color: ink.enough }),
  contestWay('btnActGold', 1015, { x: 74, y: 210 }),
  pictureButton('img/Gold/close.png', { var: 'btnClose', x: 708, y: 172 }),
])
