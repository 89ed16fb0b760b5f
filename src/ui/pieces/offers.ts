/** Whole pages of what is offered day by day or for a time. They are 750 wide and as high as the hub lets them be. */
import { box, image, type LayoutNode, list, type Props, view } from '../../engine'
import { blueButton, closeButton, goldButton } from './buttons'
import { costLine, pack, rewards, row } from './rows'
import { popup } from './screens'
import { ink, timeLeft, words } from './text'

const banner = (skin: string) => image({ var: 'imgBanner', skin, runtime: 'uiScript/AutoImage' })
const countdown = timeLeft('labTime', '剩余时间：', { x: 24, y: 94 })
/** A banner of 750 x 138 with the time left, and what belongs below. */
export const offerPage = <const C extends readonly LayoutNode[]>(skin: string, child: C) =>
  view({ width: 750, top: 0, bottom: 0 }, [banner(skin), countdown, ...child] as const)
/** Where the list of such a page lies. */
export const offerRows = {
  var: 'listCell',
  x: 20,
  width: 710,
  top: 146,
  bottom: 2,
  spaceY: 3,
  vScrollBarSkin: ' ',
  elasticEnabled: true,
} as const

/**
 * Steps that pay, under a banner of 750 x 138. A `QuestPageMan` fills it.
 * @param child a `quest`, 710 wide
 * @param more `time`: it counts down; `buy`: a button sells what pays; `top`: room above the list
 */
export const questPage = <const R extends LayoutNode>(
  skin: string,
  child: R,
  { time = false, buy = false, top = 0 }: { time?: boolean; buy?: boolean; top?: number } = {},
) =>
  view({ width: 750, top: 0, bottom: 0 }, [
    banner(skin),
    ...(time ? [countdown] : []),
    list({ ...offerRows, top: offerRows.top + top, bottom: buy ? 88 : offerRows.bottom }, child),
    ...(buy ? [goldButton('', { var: 'btnBuy', x: 375, bottom: 4, width: 300 })] : []),
  ] as const)

/** Packs for sale under such a banner. A `PackPageMan` fills it, `runtime` is the class of its rows. */
export const packPage = <const R extends string>(skin: string, runtime: R) =>
  offerPage(skin, [list(offerRows, pack({ width: 710, height: 130, runtime }))])

/** The same packs in a popup. */
export const packPopup = <const R extends string>(runtime: R, caption = '购买') =>
  popup(caption, { width: 680, height: 780 }, [
    list({ ...offerRows, x: 30, width: 620, top: 72, bottom: 44 }, pack({ width: 620, height: 130, runtime })),
    closeButton(),
  ] as const)

const sentence = { height: 44, valign: 'middle', fontSize: 26, color: ink.dark } as const

/** Asks whether something shall be bought, with the cost within the sentence, and against what there is; below it there is room from 190 to 240. A `CostAskMan` drives it. */
export const costAsk = <const C extends readonly LayoutNode[]>(caption: string, child: C) =>
  popup(caption, { width: 680, height: 370 }, [
    box({ var: 'moneyTip0', y: 92, width: 680, height: 44, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'midBox', centerX: 0, height: 44 }, [
        words('是否确定花费', sentence),
        box({ name: 'moneyType', width: 44, height: 44 }),
        words('', { ...sentence, name: 'moneyValue', color: ink.accent }),
        words('', { ...sentence, var: 'pointTip' }),
      ]),
    ]),
    costLine('moneyTip1', { y: 142, width: 680 }, '购买消耗:'),
    ...child,
    blueButton('取消', { var: 'btnCancel', x: 200, y: 286 }),
    goldButton('确定', { var: 'btnSure', x: 480, y: 286 }),
    closeButton(),
  ] as const)

const day = (n: number, place: Props) =>
  row({ ...place, name: `box${n}`, width: 158, height: 186, runtime: 'play/offer/DayCell' }, [
    words(`第${n}天`, { y: 10, width: 158, align: 'center', color: ink.dark }),
    box({ name: 'boxCtn', x: 31, y: 42, width: 96, height: 96 }),
    words('', { name: 'labName', y: 146, width: 158, align: 'center', fontSize: 20 }),
    image({ name: 'imgGot', skin: 'img/baseUI/get.png', x: 79, y: 92, anchorX: 0.5, anchorY: 0.5 }),
    image({ name: 'imgChose', skin: 'img/Sanctuary/mask.png', x: -4, y: -4, width: 166, height: 194 }),
  ])

/** Seven days in two rows, 750 x 386. Alone they are taken by a tap. */
export const dayBoxes = (place: Props = {}) =>
  box(
    { width: 750, height: 386, ...place, var: 'boxDays' },
    [1, 2, 3, 4, 5, 6, 7].map(n => day(n, n < 4 ? { x: 128 + (n - 1) * 168 } : { x: 44 + (n - 4) * 168, y: 200 })),
  )

/** The same with what there is on the chosen one; 750 x 680. A `DaysMan` fills it. */
export const sevenDays = (y: number) =>
  box({ y, width: 750, height: 680 }, [
    dayBoxes(),
    words('', { var: 'labDay', y: 404, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
    rewards('listRwd', { x: 60, y: 448, width: 630 }),
    goldButton('领取', { var: 'btnGet', x: 375, y: 620, width: 260 }),
  ] as const)
