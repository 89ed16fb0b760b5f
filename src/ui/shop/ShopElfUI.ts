/*
 * Lays out the mystery shop: a shelf of goods over a background, with the refresh timer, refresh
 * count and refresh buttons below.
 */
import { box, image, list, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, timeLeft, title, words } from '../pieces'

/**
 * Caption and count share this style so that they sit on the same strip, which also starts at 1122
 * and is 40 high.
 */
const line = { y: 1122, height: 39, valign: 'middle', fontSize: 22, color: ink.light } as const

/** Goods on the shelf, with the price on its edge. */
const goods = box({ width: 214, height: 240, runtime: 'play/shop/ShopElfCell' }, [
  box({ name: 'propIcon', x: 49, y: 14, width: 116, height: 116 }),
  image({ name: 'valueTag', skin: 'img/baseUI/overflow.png', x: 45, y: 10 }),
  image({ name: 'discount', x: 124, y: 0 }),
  image({ name: 'sellout', skin: 'img/baseUI/gou.png', x: 75, y: 44 }),
  goldButton('', { name: 'btnBuy', x: 107, y: 172, width: 168, height: 62 }, [
    box({ name: 'cellMoneyIcon', y: 8, width: 40, height: 40 }),
    words('', { name: 'cellMoneyNum', height: 56, valign: 'middle', fontSize: 28, color: ink.gold }),
  ]),
])

/**
 * The view stretches with the screen, while the content keeps its height of 1334 and stays centred
 * in it. The shelf fits its cells exactly, 3 by 214 making 642 and 2 by 240 making 480, so a new
 * cell size or a gap needs a new list size. Both refresh buttons take the same place, the paid one
 * on top, so one has to be hidden while the other is in use.
 */
export const ShopElfUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/ShopElf.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0 }, [
    title('神秘商店', { x: 225, y: 122, width: 300, height: 80, fontSize: 52 }),
    pictureButton('img/baseUI/Return.png', { var: 'btnClose', x: 703, y: 270 }),
    list({ var: 'propList', x: 54, y: 594, width: 642, height: 480, repeatX: 3, repeatY: 2 }, goods),
    timeLeft('freeRefreshCdLab', '免费刷新:', { x: 60, y: 1076 }),
    image({ skin: 'img/baseUI/bg_time1.png', x: 60, y: 1122, width: 226, height: 40 }),
    words('刷新次数:', { ...line, x: 78 }),
    words('', { ...line, var: 'refreshTimesLab', x: 176 }),
    blueButton('', { var: 'btnFreeRefresh', x: 560, y: 1124, width: 240 }),
    goldButton('', { var: 'btnMoneyRefresh', x: 560, y: 1124, width: 240 }, [
      box({ var: 'refreshMoneyIcon', x: 36, y: 8, width: 48, height: 48 }),
      words('', { var: 'refreshMoneyNum', x: 92, height: 68, valign: 'middle', fontSize: 30, color: ink.gold }),
    ]),
  ]),
])
