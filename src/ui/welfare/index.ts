/*
 * Declares the welfare hub, the pages and popups that go with it, and passes on the layouts of the
 * neighbouring modules. The fund, charge and gift pages come from one page builder and differ in
 * picture, row and options; the row is either a quest step or a line with two sums. Two of these
 * pages are built first and then unpacked into a new view, because they need extra controls. The
 * limited shops use a second builder, and the seven-day popups share one block of content.
 */
import { box, image, label, tab, view } from '../../engine'
import {
  closeButton,
  goldButton,
  hub,
  ink,
  packPage,
  pictureButton,
  popup,
  quest,
  questPage,
  rewards,
  row,
  sevenDays,
  wordTab,
  words,
} from '../pieces'

export * from './GoldUI'
export * from './MonthCardUI'
export * from './SignUI'
export * from './shareUI'

/**
 * Each pair is the picture of an item and the name of its dot. The numbers in the file names don't
 * follow the order, Sign2 stands before Sign1, so a picture can't be derived from its position.
 */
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

/**
 * The type parameter keeps the runtime path as a literal type rather than widening it to string.
 */
const step = <const R extends string>(runtime: R) => quest({ width: 710, height: 141, runtime })

/** A step of a fund that pays two things in a line. */
const sum = <const R extends string>(runtime: R) => {
  // The three texts share amount, so both sums and the plus sign stay on one line. The place in
  // button also serves the picture that marks a sum as taken.
  const amount = { y: 46, height: 44, valign: 'middle', fontSize: 28, color: ink.dark } as const,
    button = { x: 608, y: 52, width: 164, height: 70, labelSize: 30 }
  // imgGot is anchored at its middle on the same point as btnGet, so one can replace the other
  // without a shift. With x as the centre the button ends at 608 + 82 = 690, inside the row of
  // 710.
  return row({ width: 710, height: 101, runtime }, [
    words('', { name: 'labDesc', x: 24, y: 12, fontSize: 24 }),
    box({ name: 'wealth0', x: 24, y: 44, width: 48, height: 48 }),
    words('', { ...amount, name: 'labBase', x: 80 }),
    words('+', { ...amount, x: 196 }),
    box({ name: 'wealth1', x: 230, y: 44, width: 48, height: 48 }),
    words('', { ...amount, name: 'labExtra', x: 286 }),
    goldButton('领取', { ...button, name: 'btnGet' }),
    image({ name: 'imgGot', skin: 'img/baseUI/getgo.png', x: button.x, y: button.y, anchorX: 0.5, anchorY: 0.5 }),
  ])
}

export const GrowFundUI = questPage('common/pic1.jpg', sum('play/welfare/growFund/GrowFundCell'), { buy: true })
export const LoginFundUI = questPage('common/pic2.jpg', sum('play/welfare/loginFund/LoginFundCell'), { buy: true })
export const ActivityTowerUI = questPage('common/pic9.jpg', step('play/welfare/towerFund/TowerFundCell'), { buy: true })
export const WelDailyUI = questPage('common/pic11.jpg', step('play/welfare/dailyCharge/DailyChargeCell'), { time: true })
/**
 * Takes no options, so unlike its neighbours it asks for neither the buy part nor the time part.
 */
export const WelPayGiftUI = questPage('common/pic12.jpg', step('play/welfare/welPayGift/WelPayGiftCell'))

/**
 * Kept as a finished page so that the view below can take over its props and children and add tabs
 * to them.
 */
const races = questPage('common/pic16.jpg', step('play/welfare/raceTowerFund/RaceTowerFundCell'), { buy: true, top: 66 })
/**
 * The tabs come after the page's own children and so lie on top of them. Five tabs of 136 with
 * four gaps of 4 make 696, which from x 27 leaves 27 px on the right as well.
 */
export const RaceTowerFundUI = view(races.props, [
  ...races.child,
  tab({ var: 'tabType', x: 27, y: 148, space: 4, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '人族塔', 136, 'dot1'),
    wordTab(1, '仙族塔', 136, 'dot2'),
    wordTab(2, '妖族塔', 136, 'dot3'),
    wordTab(3, '神族塔', 136, 'dot4'),
    wordTab(4, '魔族塔', 136, 'dot5'),
  ]),
])
const fights = questPage('common/pic10.jpg', step('play/welfare/quickFightFund/QuickFightFundCell'), { buy: true })
/**
 * Unpacked like the page above, here to lay a help button over it.
 */
export const ActivityQuickUI = view(fights.props, [
  ...fights.child,
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 706, y: 94 }),
])

export const WelWeekUI = packPage('common/pic8.jpg', 'play/welfare/weekLimitShop/WeekLimitShopCell')
export const WelMonthUI = packPage('common/pic7.jpg', 'play/welfare/monthLimitShop/MonthLimitShopCell')
export const WelZhoumoUI = packPage('common/pic15.jpg', 'play/welfare/weekEndMall/WelWeekEndMallCell')

/**
 * The tab bar takes room at y 56, so the days get 128 instead of the 80 used without tabs, and the
 * popup is 46 px taller. Two tabs of 210 and a gap of 10 make 430, centred in 750 from x 160.
 */
export const SevenDayUI = popup('七日豪礼', { width: 750, height: 846 }, [
  tab({ var: 'tabType', x: 160, y: 56, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '七日登录', 210, 'dotGet'),
    wordTab(1, '限时特惠', 210, 'dotBuy'),
  ]),
  sevenDays(128),
  closeButton(),
])

/**
 * Has no tabs, and differs from the next popup in nothing but its title.
 */
export const SevenDay1UI = popup('七日礼包', { width: 750, height: 800 }, [sevenDays(80), closeButton()])
export const SevenDay2UI = popup('七日特惠', { width: 750, height: 800 }, [sevenDays(80), closeButton()])

/** Its picture has the title, a scene and fields for the lists. */
export const DailyerChargeUI = view({ width: 678, height: 1050, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/Dailyrecharge/di_bg.png' }),
  label({ var: 'm1NumLab', font: 'daily_num', x: 46, y: 156, height: 90, runtime: 'uiScript/BMLabel' }),
  rewards('prizeList', { x: 60, y: 625, width: 558 }),
  tab({ var: 'tabType', x: 72, y: 785, space: 9, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '10元豪礼', 172, 'dot1'),
    wordTab(1, '18元豪礼', 172, 'dot2'),
    wordTab(2, '68元豪礼', 172, 'dot3'),
  ]),
  goldButton('前往充值', { var: 'btnCharge', x: 339, y: 932, width: 260 }),
  pictureButton('img/Dailyrecharge/close.png', { var: 'btnClose', x: 650, y: 142 }),
])
