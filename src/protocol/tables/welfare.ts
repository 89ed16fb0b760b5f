import { fundFields, packFields, questFields } from './offer'
import { int, table, text } from './table'

const fund = { ...questFields, ...fundFields }
/** What is sold on each of seven days. */
export const dayOffer = { day: int('day'), rwd: text('rwd'), price: int('price'), payItemId: int('payItemId') }

export const welfare = {
  ACTIVITY_SIGN: table('每日签到', { id: int('id'), prize: text('prize') }),
  GROW_FUND: table('成长基金', fund),
  /** After so many days of logins a step pays two sums of ingots. */
  LOGIN_FUND: table('登录基金', {
    id: int('id'),
    day: int('day'),
    baseM1: int('baseM1'),
    extraM1: int('extraM1'),
    ...fundFields,
  }),
  TOWER_FUND: table('爬塔基金', fund),
  QUICKFIGHT_FUND: table('快速作战基金', fund),
  /** `type` is the camp whose tower counts. */
  RACETOWER_FUND: table('种族塔基金', { ...fund, type: int('type') }),
  WEEK_LIMIT_SHOP: table('周限购商城', packFields),
  MONTH_LIMIT_SHOP: table('月限购商城', packFields),
  WEEK_END_MALL: table('周末限购商城', packFields),
  /** `rmb` activates the card, which then pays `m1` ingots a day. */
  MONTH_CARD: table('月卡', { id: int('id'), rmb: int('rmb'), m1: int('m1'), days: int('days') }),
  /** The purchase brings `m1` ingots at once; `total` is what all prizes are worth. The first one costs less for a while. */
  MONTH_FUND: table('月基金', {
    type: int('type'),
    m1: int('m1'),
    total: int('total'),
    price: int('price'),
    payItemId: int('payItemId'),
    firstPrice: int('firstPrice'),
    firstPayItemId: int('firstPayItemId'),
  }),
  MONTH_FUND_PRIZE: table('月基金奖励', {
    id: int('ID'),
    type: int('月基金类型'),
    loginDays: int('登录天数'),
    prize: text('奖励'),
    show: int('是否展示'),
  }),
  DAILY_CHARGE: table('每日累充', questFields),
  /** `m1` is the sum of ingots written over a tier. */
  DAILYER_CHARGE: table('每日首充', { ...questFields, m1: int('m1') }),
  WELPAY_GIFT: table('积天豪礼', questFields),
  /** A day's gift, and what is sold on that day for ingots. */
  SEVEN_DAY: table('七日登录奖励', { day: int('day'), rwd: text('rwd'), addRwd: text('addRwd'), m1Price: int('m1Price') }),
  SEVEN_DAY1: table('狂欢七天乐奖励', dayOffer),
}
