/*
 * Lays out the month fund screen and the preview of its rewards. Small helpers hold what repeats,
 * and the cell boxes `day` and `prize` are handed to their lists as the template of one item.
 * Labels that depend on the player start empty. They are filled through `var` on the screen and
 * through `name` inside a cell, so these strings have to stay in step with the classes given as
 * `runtime`.
 */
import { box, button, image, label, list, type Props, tab, view } from '../../engine'
import { closeButton, goldButton, ink, outlined, popup, redDot, words } from '../pieces'

/**
 * Spread first into the four border lines of a day, which add their place, length and turn. A line
 * turned by 90 degrees at x 150 covers x 146 to 150, which is why the left one starts at x 4 and
 * not at 0.
 */
const line = { skin: 'img/fund/fund_line.png' }
/** Neighbours share their lines. */
const day = box({ width: 150, height: 160, runtime: 'play/monthFund/MonthFundCell' }, [
  image({ name: 'backImg', skin: 'img/fund/fund_bg1.png', x: 1, y: 1, width: 148, height: 158 }),
  box({ name: 'propGrid', x: 20, y: 12, width: 110, height: 110 }),
  words('', { name: 'dayLabel', y: 126, width: 150, align: 'center', color: ink.dark }),
  image({ ...line, name: 'line0', width: 150, height: 4 }),
  image({ ...line, name: 'line2', y: 156, width: 150, height: 4 }),
  image({ ...line, name: 'line1', x: 150, width: 160, height: 4, rotation: 90 }),
  image({ ...line, name: 'line3', x: 4, width: 160, height: 4, rotation: 90 }),
  image({ name: 'imgGot', skin: 'img/baseUI/get.png', x: 75, y: 67, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false }),
])

/**
 * `i` counts from 0 but the pictures from 1: `fund(1, 'dot1')` is named `item1`, shows tab_2.png
 * and stands at 10 + 370 = 380.
 */
const fund = <const D extends string>(i: number, dot: D) =>
  button({ name: `item${i}`, skin: `img/fund/tab_${i + 1}.png`, stateNum: 2, x: 10 + i * 370, y: 2 }, [redDot(dot, { right: 4, top: 2 })])

/**
 * The written return type keeps `runtime` as this exact string; inferred, it would widen to any
 * string.
 */
const sum = (font: string): Props & { runtime: 'uiScript/BMLabel' } => ({
  font,
  height: 44,
  valign: 'middle',
  runtime: 'uiScript/BMLabel',
})
/**
 * Shared by `buyBox` and `getBox`, which therefore cover each other exactly and can be read only
 * one at a time. The upper edge lies 158 + 132 = 290 above the foot of the screen, just where
 * `prizeList` ends, so change them together.
 */
const foot = { x: 10, bottom: 158, width: 729, height: 132 }

/**
 * The height follows the screen: `prizeList` and `backImg` stretch between a head placed from the
 * top and a foot placed from the bottom. Five days fill a row exactly, as 5 * 150 less 4 overlaps
 * of 2 is 742. In `buyBox` the thin line at 24 + 61 = 85 crosses `discountLab`, which spans 70 to
 * 106; being a child of `discountTimeBox`, it is hidden along with the countdown.
 */
export const MonthFundUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
  tab({ var: 'tabType', y: 129, width: 750, height: 142, selectedIndex: 0, runtime: 'uiScript/ManTab' }, [
    fund(0, 'dot0'),
    fund(1, 'dot1'),
  ]),
  image({ var: 'backImg', skin: 'common/bg_fund.jpg', width: 750, top: 300, bottom: 138 }),
  image({ skin: 'img/baseUI/toast.png', x: 75, y: 500, width: 600, height: 48 }),
  words('总价值', { ...outlined, x: 130, y: 502, height: 44, valign: 'middle' }),
  image({ skin: 'icon/wealth10004.png', x: 204, y: 504, width: 40, height: 40 }),
  label({ ...sum('rc_num'), var: 'getTotalM1Label', x: 246, y: 502 }),
  words('购买立得', { ...outlined, x: 392, y: 502, height: 44, valign: 'middle' }),
  image({ skin: 'icon/wealth10004.png', x: 492, y: 504, width: 40, height: 40 }),
  label({ ...sum('rc_num'), var: 'buyGetM1NumLab', x: 534, y: 502 }),
  list(
    {
      var: 'prizeList',
      x: 4,
      width: 742,
      top: 566,
      bottom: 290,
      repeatX: 5,
      spaceX: -2,
      spaceY: -5,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
    },
    day,
  ),
  box({ ...foot, var: 'buyBox' }, [
    words('', { var: 'discountLab', x: 44, y: 70, height: 36, valign: 'middle' }),
    box({ var: 'discountTimeBox', x: 44, y: 24, width: 400, height: 82, mouseThrough: true }, [
      words('首购折扣倒计时:', { var: 'discountTimeTip', height: 36, valign: 'middle' }),
      words('', { var: 'discountTimeLab', x: 190, height: 36, valign: 'middle', color: ink.enough }),
      image({ skin: 'img/fund/line.png', y: 61, width: 122 }),
    ]),
    goldButton('', { var: 'btnBuy', x: 558, y: 66, width: 230 }),
    box({ var: 'discountTipBox', x: 640, y: -12, width: 96, height: 96, mouseEnabled: false }, [
      image({ skin: 'img/baseUI/zk.png' }),
      words('', { var: 'discountTipLab', x: 8, width: 66, height: 84, align: 'center', valign: 'middle', fontSize: 30, color: ink.light }),
    ]),
  ]),
  box({ ...foot, var: 'getBox' }, [
    box({ var: 'getPropGrid', x: 40, y: 12, width: 108, height: 108 }),
    words('当前天数:', { var: 'getDaysTipLab', x: 168, y: 22, height: 36, valign: 'middle' }),
    words('', { var: 'getDaysLab', x: 278, y: 22, height: 36, valign: 'middle', fontSize: 28, color: ink.accent }),
    words('领取时间:', { var: 'getTimeLimitTip', x: 168, y: 70, height: 36, valign: 'middle' }),
    words('', { var: 'getTimeLimit', x: 278, y: 70, width: 220, height: 36, valign: 'middle', color: ink.dark }),
    goldButton('领取', { var: 'btnGet', x: 598, y: 66, width: 180 }),
  ]),
  closeButton({ x: 706, y: 332 }),
])

/**
 * `gotImg` is anchored at its middle and put at 60, 50, the middle of `propGrid`, so its scale can
 * change without moving it off the prize.
 */
const prize = box({ width: 120, height: 145, runtime: 'play/monthFund/MonthRewardCell' }, [
  box({ name: 'propGrid', x: 10, width: 100, height: 100 }),
  image({
    name: 'gotImg',
    skin: 'img/baseUI/getgo.png',
    x: 60,
    y: 50,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.8,
    scaleY: 0.8,
    mouseEnabled: false,
  }),
  image({ skin: 'img/baseUI/di_num.png', x: 10, y: 106, width: 100, height: 34 }),
  words('', { name: 'dayLabel', y: 106, width: 120, height: 33, align: 'center', valign: 'middle', fontSize: 20, color: ink.dark }),
])

/**
 * Five cells of 120 and four gaps of 7 make 628, the width of the list; 26 on either side
 * completes the 680 of the popup.
 */
export const MonthRewardUI = popup('奖励预览', { width: 680, height: 800 }, [
  list(
    {
      var: 'prizeList',
      x: 26,
      y: 84,
      width: 628,
      height: 660,
      repeatX: 5,
      spaceX: 7,
      spaceY: 5,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
    },
    prize,
  ),
  closeButton(),
])
