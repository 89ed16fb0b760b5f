/*
 * Lays out an event of seven days: a strip of day cards, a bar with chests for the number of
 * finished tasks, four tabs and the rows beneath them. The strip is made by mapping `day` over
 * `DAYS`, so the names and positions of the cards follow from the number alone. Two lists, one of
 * tasks and one of packs, share the area under the tabs.
 */
import { box, image, list, panel, tab, view } from '../../engine'
import { chestBar, closeButton, goldButton, icon, ink, outlined, quest, redDot, row, timeLeft, title, words, wordTab } from '../pieces'

/**
 * Counted from 0, while the captions count from 1. `as const` keeps the single numbers in the
 * type, from which `day` builds its names.
 */
const DAYS = [0, 1, 2, 3, 4, 5, 6] as const

/**
 * Card `n` stands at n * 135, a width of 130 and a gap of 5. Day 6 reads 第7天 and ends at 810 + 130
 * = 940, wider than the panel of 711, hence the sideways scrolling there.
 */
const day = <const N extends number>(n: N) =>
  box({ var: `box${n}` as `box${N}`, x: n * 135, width: 130, height: 221, runtime: 'play/activity/qrll/QRLLCell' }, [
    image({ name: 'card', skin: 'img/Activity/Sday_card1.png' }),
    words(`第${n + 1}天`, { y: 22, width: 130, align: 'center', color: ink.dark }),
    box({ name: 'boxCtn', x: 21, y: 60, width: 88, height: 88 }),
    words('', { ...outlined, name: 'labState', x: 14, y: 156, width: 102, height: 46, align: 'center', valign: 'middle', fontSize: 22 }),
    image({ name: 'selectBox', skin: 'img/Activity/Sday_card2.png' }),
    redDot('', { right: 0, top: 0 }),
  ])

/** A pack, with its price in any currency. */
const pack = row({ width: 680, height: 160, runtime: 'play/activity/qrll/QRllShopCell' }, [
  words('', { name: 'labDesc', x: 24, y: 12, width: 400, color: ink.dark, fontSize: 26 }),
  list({ name: 'listGoods', x: 22, y: 48, width: 440, height: 100, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(98)),
  words('', { name: 'labNum', x: 486, y: 20, width: 184, align: 'center', fontSize: 22 }),
  goldButton('', { name: 'btnBuy', x: 578, y: 96, width: 184 }, [
    box({ name: 'costBox', x: 22, y: 12, width: 46, height: 46 }),
    words('', { name: 'costNum', x: 70, width: 96, height: 70, align: 'center', valign: 'middle', fontSize: 30, color: ink.gold }),
  ]),
  image({ name: 'imgGot', skin: 'img/baseUI/sell.png', x: 578, y: 96, anchorX: 0.5, anchorY: 0.5, scaleX: 0.9, scaleY: 0.9 }),
])

/**
 * Both lists lie on the same rectangle, so one must be hidden while the other is in use. The width
 * of 680 is that of their rows.
 */
const rows = { x: 35, width: 680, top: 658, bottom: 40, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true } as const

/**
 * Parts down to the tabs have fixed places; the sheet and the lists stretch to the bottom and take
 * up any difference in screen height.
 */
export const ActivityQRMBUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_Activity.jpg', runtime: 'uiScript/BgScaleImage' }),
  title('七日历练', { x: 30, y: 110, width: 300, fontSize: 60 }),
  timeLeft('labTime', '剩余时间：', { x: 380, y: 130 }),
  panel({ x: 20, y: 196, width: 711, height: 227, hScrollBarSkin: ' ', elasticEnabled: true, var: 'panelDays' }, DAYS.map(day)),
  image({ skin: 'img/Activity/Sday_bg1.png', x: 5, width: 740, top: 430, bottom: 20 }),
  chestBar('progBar', 'chest', 4, { x: 40, y: 452, width: 500 }),
  words('完成个数:', { x: 556, y: 524, color: ink.dark }),
  words('', { var: 'doneNum', x: 666, y: 520, width: 56, fontSize: 30, color: ink.accent }),
  tab({ var: 'tabType', x: 41, y: 590, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '福利领取', 164, 'dot0'),
    wordTab(1, '剧情探索', 164, 'dot1'),
    wordTab(2, '任务试炼', 164, 'dot2'),
    wordTab(3, '福利礼包', 164, 'dot3'),
  ]),
  list({ ...rows, var: 'listTask' }, quest({ width: 680, height: 160, runtime: 'play/activity/actTask/ActTaskCell' })),
  list({ ...rows, var: 'listShop' }, pack),
  closeButton({ x: 706, y: 148 }),
])
