/*
 * Draws one fixed sample screen where reusable pieces can be seen next to each other, with
 * captions, figures and pictures given as literals. Small builders turn a few arguments into
 * layout nodes, and the view sets these on trays, so their coordinates count from the tray and not
 * from the screen. Parts wanted singly carry a var, while parts that recur inside repeated boxes
 * carry a plain name; that is how labName can stand in each podium place and also be the var of
 * the hero's name.
 */
import { box, button, image, label, list, script, tab, view } from '../../engine'
import { blueButton, closeButton, goldButton, ink, pictureButton, title, words } from '../pieces'
import { sheet, tray } from './sheet'

/**
 * Spread into the captions of the locked slots. It is local to this sample: other screens take
 * their outlined from pieces, so a change here does not reach them.
 */
const outlined = { color: ink.light, stroke: 4, strokeColor: '#33242a' }

/**
 * The icon number goes straight into the picture's file name, so 9 loads Att_9.png. Rows are 42
 * high and placed 46 apart (18, 64, 110), which leaves 4 between them and ends the last at 152 in
 * a tray of 170. The first row is written out by hand because it needs a var, has no gain and
 * starts its value at 112 instead of 134.
 */
const attribute = (y: number, icon: number, type: string, value: string, gain: string) =>
  box({ x: 20, y, width: 310, height: 42, runtime: 'play/common/AttrCell' }, [
    image({ name: 'imgType', skin: `img/herocut/Att_${icon}.png` }),
    words(type, { name: 'labType', x: 48, height: 40, valign: 'middle' }),
    words(value, { name: 'labValue', x: 134, height: 40, valign: 'middle', fontSize: 28, color: ink.dark }),
    words(gain, { x: 230, height: 40, valign: 'middle', color: '#398f00' }),
  ])

/** A caption in drawn letters on a button. */
const drawn = (caption: string, font: string, skin: string, x: number, width: number) =>
  image({ skin: `img/baseUI/${skin}.png`, x, y: 96, width, height: 60 }, [
    label({ text: caption, font, fontSize: 22, centerX: 0, centerY: -3, runtime: 'uiScript/BMLabel' }),
  ])

/**
 * The var counts from 0 but the medal from 1, so rank0 is given Medal_1.png. The calls run second,
 * first, third from left to right, and the first place stands 30 higher (y 10 against 40). Boxes
 * are 150 wide at steps of 149, so a wider box would push neighbours over each other.
 */
const winner = <const V extends string>(name: V, rank: number, x: number, y: number) =>
  box({ var: name, x, y, width: 150, height: 146 }, [
    image({ skin: `img/baseUI/Medal_${rank}.png`, x: 35 }),
    words('小花儿小花儿', { name: 'labName', y: 88, width: 150, align: 'center', fontSize: 22, color: ink.dark }),
    words('356关', { name: 'labStage', y: 116, width: 150, align: 'center', fontSize: 20 }),
  ])

/**
 * With the anchor in the middle, x is the centre of the text whatever its length: x 100 centres it
 * in the button box of width 200. The click script sits beside the link in that box, so it belongs
 * to the box and not to the words.
 */
const link = <const V extends string>(name: V, x: number, y: number) =>
  words('点击查看详情', { var: name, x, y, fontSize: 22, color: '#2c6ca7', underline: true, anchorX: 0.5 })

/**
 * Names follow the order of the tabs from item0 to item3, but the picture is passed separately
 * because it does not follow the index: tab 1 shows btn3 and tab 2 shows btn2. Button and dot have
 * type parameters of their own, so both literal names survive in the type of the layout. The dot
 * is a child of the button and moves with it.
 */
const heroTab = <const B extends string, const D extends string>(i: number, picture: string, btn: B, dot: D) =>
  button({ var: btn, name: `item${i}`, skin: `img/herocut/${picture}.png`, stateNum: 2, width: 60, height: 112 }, [
    image({ var: dot, skin: 'img/baseUI/dian0.png', x: 38, y: -4 }),
  ])

/**
 * Lock and caption are both centred on the width of 110, so x alone moves the slot. The style is
 * spread last and would win over a color or stroke written before it; the font size stays because
 * outlined has none.
 */
const locked = (caption: string, x: number) =>
  image({ skin: 'img/grid/bg_qua0.png', x, y: 56, width: 110, height: 110 }, [
    image({ skin: 'img/baseUI/suo1.png', centerX: 0, y: 14 }),
    label({ text: caption, y: 80, width: 110, align: 'center', fontSize: 20, ...outlined }),
  ])

/**
 * The left edge is fixed at 24, so headings in one tray line up and differ just in height.
 */
const heading = (text: string, y: number) => words(text, { x: 24, y, fontSize: 26, color: ink.accent })

/** Common pieces side by side: attributes, buttons, titles, tabs, a podium, a replay, a hero with its slots. */
export const yanseUI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  ...sheet,
  tray(30, 40, 340, 170, [
    box({ var: 'upLevelAttrCell1', x: 20, y: 18, width: 310, height: 42, runtime: 'play/common/AttrCell' }, [
      image({ name: 'imgType', skin: 'img/herocut/Att_13.png' }),
      words('攻击:', { name: 'labType', x: 48, height: 40, valign: 'middle' }),
      words('1111', { name: 'labValue', x: 112, height: 40, valign: 'middle', fontSize: 28, color: ink.dark }),
    ]),
    attribute(64, 9, '暴击率', '10%', '+7%'),
    attribute(110, 8, '暴伤', '150%', '+7%'),
  ]),
  tray(380, 40, 340, 170, [
    goldButton('黄', { x: 90, y: 52, width: 146, height: 66 }),
    blueButton('蓝', { x: 250, y: 52, width: 146, height: 66 }),
    drawn('申请加入', 'btn_num', 'btn2', 8, 112),
    drawn('查找', 'btn_num', 'btn2', 122, 78),
    drawn('挑战下一层', 'yellow_num', 'btn1', 202, 132),
  ]),
  tray(30, 220, 690, 170, [
    button({ skin: 'img/herocut/btn1.png', stateNum: 2, x: 24, y: 10 }),
    words('福利领取', { x: 130, y: 66, fontSize: 34, color: ink.dark }),
    image({ skin: 'img/baseUI/rise_2.png', x: 300, y: 10, width: 360 }),
    title('奖励预览', { x: 300, y: 14, width: 360, height: 62, fontSize: 42 }),
    image({ skin: 'img/baseUI/di_title1.png', x: 300, y: 104, width: 360 }),
    words('排行榜', { x: 324, y: 106, fontSize: 28, color: ink.accent }),
  ]),
  tray(30, 400, 460, 226, [
    winner('rank1', 2, 6, 40),
    winner('rank0', 1, 155, 10),
    winner('rank2', 3, 304, 40),
    box({ var: 'btnRank', x: 130, y: 184, width: 200, height: 36 }, [link('btnDetail', 100, 4), script('uiScript/ScaleClick')]),
  ]),
  tray(500, 400, 220, 226, [
    box({ var: 'video', width: 220, height: 226 }, [
      words('录像详情', { y: 16, width: 220, align: 'center', fontSize: 28, color: ink.dark }),
      words('云中客', { x: 14, y: 62, fontSize: 22, color: ink.blue }),
      words('无名氏', { x: 136, y: 62, fontSize: 22, color: ink.accent }),
      words('10/20回合', { y: 98, width: 220, align: 'center' }),
      words('录像(普通)-12关', { y: 136, width: 220, align: 'center', fontSize: 22 }),
      words('2019-08-13 16:47', { y: 174, width: 220, align: 'center', fontSize: 20 }),
    ]),
  ]),
  tray(30, 636, 340, 484, [
    image({ var: 'imgCamp', skin: 'img/baseUI/camp2.png', x: 20, y: 20 }),
    words('青岚', { var: 'labName', x: 74, y: 24, fontSize: 30, color: ink.dark }),
    image({ var: 'img0Job', skin: 'img/baseUI/job1.png', x: 146, y: 22 }),
    box({ var: 'boxModel', x: 20, y: 60, width: 230, height: 360 }),
    box({ var: 'boxStar', x: 20, y: 434, width: 230, height: 34 }),
    tab({ var: 'tabType', x: 268, y: 14, direction: 'vertical', space: 2, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
      heroTab(0, 'btn1', 'tabBtn0', 'imgDot0'),
      heroTab(1, 'btn3', 'tabBtn1', 'imgDot1'),
      heroTab(2, 'btn2', 'tabBtn2', 'imgDot2'),
      heroTab(3, 'btn8', 'tabBtn3', 'imgDot3'),
    ]),
  ]),
  tray(380, 636, 340, 484, [
    heading('羁绊英雄属性', 14),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btn2Tips', x: 216, y: 30, width: 44, height: 46 }),
    locked('12星解锁', 40),
    locked('10星解锁', 190),
    heading('羁绊英雄选择', 184),
    list(
      { var: 'listItem', x: 16, y: 228, width: 308, height: 240, repeatX: 3, spaceX: 4, spaceY: 8, vScrollBarSkin: ' ' },
      box({ width: 100, height: 100, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: 100, height: 100 })]),
    ),
  ]),
  image({ var: 'imgLine', skin: 'img/baseUI/line.png', x: 75, y: 1136, width: 600 }),
  blueButton('取消', { var: 'btnCancel', x: 230, y: 1210 }),
  goldButton('献祭', { var: 'btnSure', x: 520, y: 1210 }),
  closeButton({ x: 720, y: 30 }),
])
