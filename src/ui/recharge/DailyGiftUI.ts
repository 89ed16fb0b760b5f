/*
 * Lays out a scrolling list of gifts with a claim button above it and a bar for buying all of them
 * below. The templates nest: a reward cell fills the list inside a gift row, and the gift row
 * fills `listCell`. Parts of a cell go by `name`, as they repeat, and parts of the view by `var`,
 * so `btnBuy` can stand for both a row's button and the bar's.
 */
import { box, image, list, view } from '../../engine'
import { goldButton, ink, pictureButton, redDot, row, words } from '../pieces'

const ICON = 80
/**
 * The mark sticks out 4 over the corner and takes no taps, so they reach the reward under it.
 */
const reward = box({ width: ICON, height: ICON, runtime: 'play/recharge/dailyGift/DailyGiftGridCell' }, [
  box({ name: 'boxCtn', width: ICON, height: ICON }),
  image({ name: 'double', skin: 'img/recharge/double.png', x: -4, y: -4, mouseEnabled: false }),
])

/**
 * The button's x is its middle: 604 - 82 = 522, the left edge of `labLimit` below it. Four rewards
 * fill the list: 4 * 80 + 3 * 12 = 356.
 */
const gift = row({ width: 710, height: 186, runtime: 'play/recharge/dailyGift/DailyGiftCell' }, [
  image({ name: 'imgQua', x: 18, y: 50 }),
  words('', { name: 'labName', x: 26, y: 14, width: 150, fontSize: 28, color: ink.dark }),
  words('', { name: 'labDesc', x: 184, y: 18, width: 500, fontSize: 22 }),
  list({ name: 'listRwd', x: 152, y: 72, width: 356, height: 92, repeatY: 1, spaceX: 12, hScrollBarSkin: ' ' }, reward),
  goldButton('', { name: 'btnBuy', x: 604, y: 96, width: 164, height: 70, labelSize: 30 }),
  words('', { name: 'labLimit', x: 522, y: 138, width: 164, align: 'center', fontSize: 22 }),
])

export const DailyGiftUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBanner', skin: 'common/pic17.jpg' }),
  pictureButton('img/recharge/daily_gift.png', { var: 'btnGetRwd', x: 452, y: 68 }, [redDot('dotRwd', { right: 0, top: 0 })]),
  list({ var: 'listCell', x: 20, width: 710, top: 146, bottom: 2, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true }, gift),
  box({ var: 'boxAll', x: 20, width: 710, height: 96, bottom: 0 }, [
    image({ skin: 'img/baseUI/paper.png', width: 710, height: 96 }),
    words('原价19元', { x: 32, height: 92, valign: 'middle', fontSize: 26 }),
    words('现价18元', { x: 192, height: 92, valign: 'middle', fontSize: 32, color: ink.accent }),
    goldButton('一键购买', { var: 'btnBuy', x: 594, y: 48, width: 186, height: 70, labelSize: 30 }),
  ]),
])
