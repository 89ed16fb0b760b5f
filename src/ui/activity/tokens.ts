/*
 * Lays out the pages of two token events, the shops where those tokens are spent, and a seven-day
 * login event. One builder makes both event pages and another makes both shops, so a change in
 * either moves two screens at once. Texts such as labNum and labMoney start blank and carry a var,
 * the handle by which they are filled later. Renaming a var therefore means changing the code that
 * fills it as well.
 */
import { box, image, list, tab, view } from '../../engine'
import { closeButton, goldButton, ink, offer, popup, redDot, rewards, sevenDays, timeLeft, words, wordTab } from '../pieces'

const FIELD = { x: 50, width: 650 } as const
/**
 * The four rules start at y 50 and step by 34, the same as this height, so they touch without
 * overlapping. The last one ends at 152 + 34 = 186, inside the panel that is 200 high.
 */
const rule = { x: 80, width: 600, height: 34, valign: 'middle' } as const
/**
 * At y 432 a height of 44 puts the middle at 454, which is the y given to the button beside it,
 * since buttons are placed by their middle.
 */
const line = { height: 44, valign: 'middle' } as const

/** A page about a token: what it is for, what it buys, and the way there, below a picture of a height. */
const tokenPage = <const V extends string>(
  token: string,
  rules: readonly [string, string],
  picture: { var: V; skin: string; height: number },
) =>
  view({ width: 750, top: 0, bottom: 0 }, [
    image({ ...picture, runtime: 'uiScript/AutoImage' }),
    timeLeft('labTime', '结束时间：', { x: 24, y: picture.height - 44 }, 'labEnd'),
    box({ width: 750, top: picture.height, bottom: 0 }, [
      box({ width: 750, height: 500, centerY: 0 }, [
        image({ skin: 'img/baseUI/bg5.png', ...FIELD, height: 200 }),
        words('活动规则', { y: 12, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
        words(`·活动期间挂机战斗，有概率掉落[${token}]（含快速战斗）`, { ...rule, var: 'desc0', y: 50 }),
        words(`·[${token}]可在活动商店兑换超值奖励`, { ...rule, var: 'desc1', y: 84 }),
        words(rules[0], { ...rule, var: 'desc2', y: 118 }),
        words(rules[1], { ...rule, var: 'desc3', y: 152 }),
        image({ skin: 'img/baseUI/bg5.png', ...FIELD, y: 240, height: 160 }),
        rewards('listRwd', { ...FIELD, y: 260 }),
        words('当前拥有:', { ...line, x: 80, y: 432 }),
        box({ var: 'boxDrop', x: 192, y: 432, width: 44, height: 44 }),
        words('', { ...line, var: 'labNum', x: 246, y: 432, width: 130, fontSize: 30, color: ink.dark }),
        goldButton('前往兑换', { var: 'btnGo', x: 540, y: 454, width: 260 }, [redDot('dotGo', { right: -2, top: -6 })]),
      ]),
    ]),
  ])

/**
 * The height of 250 does three jobs in tokenPage: it sizes the picture, puts the end time at 250 -
 * 44 = 206 and starts the part below at 250.
 */
export const ActHangDropUI = tokenPage(
  '七彩龙鳞',
  ['·活动结束后商店会额外开启2日，但不能获得[七彩龙鳞]', '·活动商店关闭后[七彩龙鳞]将无法继续使用！'],
  { var: 'imgBg', skin: 'icon/bg1003.jpg', height: 250 },
)
export const SummerDropUI = tokenPage('冰棍', ['·活动结束后商店也会同时关闭', '·活动商店关闭后[冰棍]将无法继续使用！'], {
  var: 'imgBanner',
  skin: 'img/Activity/summerdrop.jpg',
  height: 138,
})

/** A card of the shop: what is dear has a mark in its corner. */
const goods = (runtime: string) => {
  // The offer is taken apart so that one more child can join it while its runtime stays on the
  // outer box. The mark comes last to lie over the rest.
  const { props, child } = offer({ runtime })
  return box(props, [...child, image({ name: 'imgHigh', skin: 'img/baseUI/overflow.png', x: 2, y: 40 })])
}

/**
 * Two gaps of 14 leave 610 - 28 = 582 for three cards, so a card wider than 194 would not fit. The
 * list ends at 948, just above the money row at 964.
 */
const shop = (runtime: string) =>
  popup('活动商店', { width: 680, height: 1060 }, [
    list(
      {
        var: 'listCell',
        x: 35,
        // a bit of the last row peeps out
        y: 70,
        width: 610,
        height: 878,
        repeatX: 3,
        spaceX: 14,
        spaceY: 3,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
      },
      goods(runtime),
    ),
    box({ var: 'boxMoney', x: 60, y: 964, width: 44, height: 44 }),
    words('', { ...line, var: 'labMoney', x: 114, y: 964, width: 180, fontSize: 28, color: ink.dark }),
    timeLeft('labTime', '剩余时间：', { x: 390, y: 968 }),
    closeButton(),
  ])
export const ActHangDropShopUI = shop('play/activity/hangDrop/ActHangDropShopCell')
export const SummerDropShopUI = shop('play/summer/summerDrop/SummerDropShopCell')

/**
 * Two tabs of 210 and a gap of 10 make 430, and x 160 centres them in 750. A third tab or another
 * width needs a new x.
 */
export const SummerLoginUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBg', skin: 'img/Activity/summerlogin.jpg' }),
  timeLeft('labTime', '活动时间：', { x: 24, y: 76 }),
  box({ width: 750, top: 116, bottom: 0 }, [
    box({ width: 750, height: 734, centerY: 0 }, [
      tab({ var: 'tabType', x: 160, y: 10, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
        wordTab(0, '登录好礼', 210, 'dotGet'),
        wordTab(1, '七日追加', 210, 'dotBuy'),
      ]),
      sevenDays(68),
    ]),
  ]),
])
