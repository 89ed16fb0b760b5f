import { closeButton, hub, packPage, popup, quest, questPage, sevenDays, wordTab } from '../pieces'
import { tab } from '../../engine'

export const WelfareUI = hub([
  ['img/Welfare/Sign.png', 'dotSign'],
  ['img/Welfare/Sign2.png', 'dotGrowFund'],
  ['img/Welfare/Sign1.png', 'dotLoginFund'],
  ['img/Welfare/Sign3.png', 'dotMonthCard'],
  ['img/Welfare/Sign6.png', 'dotTowerFund'],
  ['icon/activity1050.png', 'dotRaceTower'],
  ['img/Welfare/Sign7.png', 'dotQuickFightFund'],
  ['img/Welfare/Sign4.png', 'dotWeekLimit'],
  ['img/Welfare/Sign5.png', 'dotMonthLimit'],
  ['img/Welfare/Sign8.png', 'dotDailyCharge'],
  ['img/Welfare/Sign9.png', 'dotWelPayGift'],
  ['img/Welfare/Sign10.png', 'dotShare'],
])

const step = <const R extends string>(runtime: R) => quest({ width: 710, height: 141, runtime })

export const ActivityTowerUI = questPage('common/pic9.jpg', step('play/welfare/towerFund/TowerFundCell'), { buy: true })
export const WelWeekUI = packPage('common/pic8.jpg', 'play/welfare/weekLimitShop/WeekLimitShopCell')

export const SevenDayUI = popup('七日豪礼', { width: 750, height: 846 }, [
  tab({ var: 'tabType', x: 160, y: 56, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '七日登录', 210, 'dotGet'),
    wordTab(1, '限时特惠', 210, 'dotBuy'),
  ]),
  sevenDays(128),
  closeButton(),
])
