import { tab, view } from '../../engine'
import { sevenDays, timeLeft, wordTab } from '../pieces'
import { eventPage } from './bare'

export const ActHangDropUI = eventPage('icon/bg1003.jpg')
export const SummerDropUI = eventPage('img/Activity/summerdrop.jpg')

export const SummerLoginUI = view({ width: 750, top: 0, bottom: 0 }, [
  timeLeft('labTime', '活动时间：', { centerX: 0, y: 14 }),
  tab({ var: 'tabType', x: 160, y: 66, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '登录好礼', 210, 'dotGet'),
    wordTab(1, '七日追加', 210, 'dotBuy'),
  ]),
  sevenDays(140),
])
