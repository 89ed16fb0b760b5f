import { box, image, list, tab, view } from '../../engine'
import { closeButton, goldButton, ink, offer, popup, redDot, rewards, sevenDays, timeLeft, words, wordTab } from '../pieces'

const FIELD = { x: 50, width: 650 } as const
const rule = { x: 80, width: 600, height: 34, valign: 'middle' } as const
const line = { height: 44, valign: 'middle' } as const

/** What tokens are for, what they buy, and the way there, 490 high. */
const about = (token: string, rules: readonly [string, string], y: number) =>
  [
    words('活动规则', { y: y + 12, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
    words(`·活动期间挂机战斗，有概率掉落[${token}]（含快速战斗）`, { ...rule, var: 'desc0', y: y + 50 }),
    words(`·[${token}]可在活动商店兑换超值奖励`, { ...rule, var: 'desc1', y: y + 84 }),
    words(rules[0], { ...rule, var: 'desc2', y: y + 118 }),
    words(rules[1], { ...rule, var: 'desc3', y: y + 152 }),
    rewards('listRwd', { ...FIELD, y: y + 260 }),
    words('当前拥有:', { ...line, x: 80, y: y + 432 }),
    box({ var: 'boxDrop', x: 192, y: y + 432, width: 44, height: 44 }),
    words('', { ...line, var: 'labNum', x: 246, y: y + 432, width: 130, fontSize: 30, color: ink.dark }),
    goldButton('前往兑换', { var: 'btnGo', x: 540, y: y + 454, width: 260 }, [redDot('dotGo', { right: -2, top: -6 })]),
  ] as const

/** The fields on which that stands, where no picture has them. */
const fields = (y: number) =>
  [
    image({ skin: 'img/baseUI/bg5.png', ...FIELD, y, height: 200 }),
    image({ skin: 'img/baseUI/bg5.png', ...FIELD, y: y + 240, height: 160 }),
  ] as const

export const ActHangDropUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, height: 850, centerY: 0 }, [
    image({ var: 'imgBg', skin: 'icon/bg1003.jpg', x: 10, y: 2, runtime: 'uiScript/AutoImage' }),
    timeLeft('labTime', '结束时间：', { x: 30, y: 208 }),
    ...about('七彩龙鳞', ['·活动结束后商店会额外开启2日，但不能获得[七彩龙鳞]', '·活动商店关闭后[七彩龙鳞]将无法继续使用！'], 312),
  ]),
])

export const SummerDropUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBanner', skin: 'img/Activity/summerdrop.jpg', runtime: 'uiScript/AutoImage' }),
  timeLeft('labTime', '结束时间：', { x: 24, y: 94 }),
  box({ width: 750, top: 138, bottom: 0 }, [
    box({ width: 750, height: 500, centerY: 0 }, [
      ...fields(0),
      ...about('冰棍', ['·活动结束后商店也会同时关闭', '·活动商店关闭后[冰棍]将无法继续使用！'], 0),
    ]),
  ]),
])

/** A card of the shop: what is dear has a mark in its corner. */
const goods = (runtime: string) => {
  const { props, child } = offer({ runtime })
  return box(props, [...child, image({ name: 'imgHigh', skin: 'img/baseUI/overflow.png', x: 2, y: 40 })])
}

const shop = (runtime: string) =>
  popup('活动商店', { width: 680, height: 1060 }, [
    list(
      {
        var: 'listCell',
        x: 35,
        y: 78,
        width: 610,
        height: 866,
        repeatX: 3,
        spaceX: 14,
        spaceY: 8,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
      },
      goods(runtime),
    ),
    box({ var: 'boxMoney', x: 60, y: 956, width: 44, height: 44 }),
    words('', { ...line, var: 'labMoney', x: 114, y: 956, width: 180, fontSize: 28, color: ink.dark }),
    timeLeft('labTime', '剩余时间：', { x: 390, y: 960 }),
    closeButton(),
  ])
export const ActHangDropShopUI = shop('play/activity/hangDrop/ActHangDropShopCell')
export const SummerDropShopUI = shop('play/summer/summerDrop/SummerDropShopCell')

export const SummerLoginUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, height: 850, centerY: 0 }, [
    timeLeft('labTime', '活动时间：', { centerX: 0, y: 14 }),
    tab({ var: 'tabType', x: 160, y: 66, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
      wordTab(0, '登录好礼', 210, 'dotGet'),
      wordTab(1, '七日追加', 210, 'dotBuy'),
    ]),
    sevenDays(140),
  ]),
])
