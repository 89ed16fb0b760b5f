/*
 * Lays out three windows that sell week cards: two with a single card and one with two cards
 * stacked. The single ones share the countdown, buy and help controls from one helper, which is
 * told only how far down to start. The stacked ones share a row builder that adds a suffix to its
 * field names, so both cards can live in one window without a clash.
 */
import { image, type Props, view } from '../../engine'
import { bannerPopup, closeButton, columns, goldButton, ink, pictureButton, rewards, row, words } from '../pieces'

/** What a card needs below its prizes; 750 wide, the button's middle lies 94 lower. */
const single = (y: number) =>
  [
    words('活动倒计时:', { var: 'labelTimeTile', x: 175, y, width: 190, height: 36, align: 'right', valign: 'middle' }),
    words('', { var: 'labTime', x: 376, y, width: 200, height: 36, valign: 'middle', color: ink.enough }),
    goldButton('', { var: 'btnBuy', x: 375, y: y + 94, width: 260 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 84, y: y + 94 }),
  ] as const

/**
 * The prize panel ends at 272 + 152 = 424, so the controls start at 442 and the button's middle
 * falls at 536. In columns, 325 is half of the width 650, which centres the caption.
 */
export const RuneReforgeGiftUI = bannerPopup('icon/headReforge.jpg', 640, [
  columns([['周卡奖励', 325]], { x: 50, y: 222, width: 650 }),
  image({ skin: 'img/baseUI/bg3.png', x: 46, y: 272, width: 658, height: 152 }),
  rewards('prizeList', { x: 60, y: 288, width: 630 }),
  ...single(442),
])

export const TotemGiftUI = view({ width: 750, height: 925, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_totemgift.png' }),
  rewards('prizeList', { x: 90, y: 610, width: 570 }),
  ...single(758),
  closeButton({ right: 0, top: 190 }),
])

/**
 * Each text of a card adds its own x and y to this. The casts on the field names keep them exact
 * in the type, where a plain template string could widen to string.
 */
const line = { height: 34, valign: 'middle' } as const

/** One of two cards; the names of the second one's fields end with a 1. */
const tier = <const N extends '' | '1'>(n: N, place: Props, caption: string, daily: string) =>
  row({ ...place, width: 662, height: 318 }, [
    columns([[caption, 323]], { x: 8, y: 10, width: 646 }),
    words(`每天可领：${daily}`, { ...line, x: 20, y: 54, width: 500, color: ink.dark }),
    words('持续7天', { ...line, x: 540, y: 54, width: 102, align: 'right', color: ink.accent }),
    rewards(`prizeList${n}` as `prizeList${N}`, { x: 16, y: 94, width: 630 }),
    words('活动时间：', { ...line, x: 20, y: 226 }),
    words('', { ...line, var: `labTime${n}` as `labTime${N}`, x: 140, y: 226, width: 200, color: ink.enough }),
    words('已领天数：', { ...line, x: 20, y: 266 }),
    words('', { ...line, var: `labDay${n}` as `labDay${N}`, x: 140, y: 266, width: 100, color: ink.accent }),
    goldButton('', { var: `btnBuy${n}` as `btnBuy${N}`, x: 536, y: 262, width: 210 }),
    image({ var: `imgBuyTag${n}` as `imgBuyTag${N}`, skin: 'img/Activity/bought.png' }),
  ])

/**
 * The second card starts at 526 because the first ends at 198 + 318 = 516 and a gap of 10 follows.
 * The suffix turns btnBuy into btnBuy1, so a third card would need a suffix of its own in the type
 * of tier.
 */
export const SoulGiftUI = bannerPopup('icon/headSoul.jpg', 900, [
  tier('', { x: 44, y: 198 }, '兽魂周卡', '20个魂丹'),
  tier('1', { x: 44, y: 526 }, '至尊兽魂周卡', '1个兽魂礼包 50个兽魂碎片 30个魂丹'),
])
