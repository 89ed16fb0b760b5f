/*
 * Gathers the recharge views for import from one place, and adds the hub with its tabs and a
 * poster view with prizes.
 */
import { box, image, view } from '../../engine'
import { goldButton, hub, rewards } from '../pieces'

export * from './DailyGiftUI'
export * from './GiftUI'
export * from './PayUI'
export * from './PrivilegeShopUI'
export * from './VipUI'

/**
 * The order here is the order of the tabs, not that of the picture numbers: `tab_1` comes before
 * `tab_0`.
 */
export const RechargeUI = hub([
  ['img/recharge/tab_1.png'],
  ['img/recharge/tab_0.png', 'dotVip'],
  ['img/recharge/tab_2.png', 'dotDailyGift'],
  ['img/recharge/tab_3.png'],
  ['img/recharge/tab_4.png', 'dotSvip'],
])

/**
 * The prizes and the button sit in a box centred like the poster, so they keep their place on it
 * at any screen height.
 */
export const SvipUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, top: 0, bottom: 0, clip: true }, [image({ skin: 'common/Svip.jpg', centerY: 0 })]),
  box({ width: 750, height: 850, centerY: 0 }, [
    rewards('prizeList', { x: 60, y: 584, width: 630 }),
    goldButton('立即购买', { var: 'btnBuy', x: 375, y: 796, width: 260 }),
  ]),
])
