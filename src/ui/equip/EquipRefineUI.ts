/*
 * Builds the appraisal popup, with the basic attributes on the left, the appraised ones on the
 * right and an arrow between them. The number of pieces and the block with cost, button and hint
 * are two separate boxes, so either can be hidden or moved as a whole.
 */
import { box, html, image } from '../../engine'
import { closeButton, goldButton, ink, namedCosts, pictureButton, popup, stepper, words } from '../pieces'

/**
 * Here x is the left edge of a column 240 wide, and the box of 120 is centred in it by adding 60:
 * for 350 it runs from 410 to 530. The index ends each var name, giving box1, lab1 and labAttr1,
 * and turns the right value to the colour ink.enough. The tuple made by as const keeps those
 * literal names in the type when it is spread.
 */
const side = <const I extends '0' | '1'>(index: I, x: number, heading: string) =>
  [
    box({ var: `box${index}`, x: x + 60, y: 92, width: 120, height: 120 }),
    words('', { var: `lab${index}`, x, y: 220, width: 240, align: 'center', fontSize: 26 }),
    words(heading, { x, y: 272, width: 240, align: 'center', color: ink.accent }),
    words('', {
      var: `labAttr${index}`,
      x,
      y: 306,
      width: 240,
      align: 'center',
      fontSize: 26,
      color: index === '1' ? ink.enough : ink.dark,
    }),
  ] as const

/** Lower by the count where only one piece can be appraised; see the manager. */
export const EquipRefineUI = popup('装备鉴定', { width: 640, height: 740 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 262, width: 560, height: 88 }),
  ...side('0', 50, '基础属性'),
  image({ skin: 'img/baseUI/arrow_3.png', x: 284, y: 130, width: 72, height: 46 }),
  ...side('1', 350, '鉴定属性'),
  image({ var: 'imgArrow1', skin: 'img/baseUI/arrow_3.png', x: 300, y: 302, width: 42, height: 28 }),
  box({ var: 'boxNum', x: 60, y: 366, width: 520, height: 104 }, [
    words('精炼数量:', { fontSize: 26 }),
    words('', { var: 'labNum', x: 122, fontSize: 26, color: ink.dark }),
    stepper('subAdd', { y: 44 }),
  ]),
  box({ var: 'boxBtm', y: 484, width: 640, height: 210 }, [
    namedCosts('listCost', { x: 40, width: 560 }),
    goldButton('鉴定', { var: 'btnRefine', x: 320, y: 104 }),
    html({
      x: 60,
      y: 156,
      width: 520,
      fontSize: 22,
      align: 'center',
      color: ink.body,
      innerHTML:
        '鉴定有较低几率获得<span style="color:#a24a0a">种族印记</span>，印记可提升<span style="color:#398f00">25%</span>装备基础属性',
    }),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 590, y: 100 }),
  closeButton(),
])
