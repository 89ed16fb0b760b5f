import { int, table, text } from './table'

export const welfare = {
  ACTIVITY_SIGN: table('每日签到'),
  GROW_FUND: table('成长基金'),
  LOGIN_FUND: table('登录基金'),
  TOWER_FUND: table('爬塔基金'),
  QUICKFIGHT_FUND: table('快速作战基金'),
  RACETOWER_FUND: table('种族塔基金'),
  WEEK_LIMIT_SHOP: table('周限购商城'),
  MONTH_LIMIT_SHOP: table('月限购商城'),
  WEEK_END_MALL: table('周末限购商城'),
  MONTH_CARD: table('月卡'),
  MONTH_FUND: table('月基金'),
  MONTH_FUND_PRIZE: table('月基金奖励', {
    id: int('ID'),
    type: int('月基金类型'),
    loginDays: int('登录天数'),
    prize: text('奖励'),
    show: int('是否展示'),
  }),
  DAILY_CHARGE: table('每日累充'),
  DAILYER_CHARGE: table('每日首充'),
  WELPAY_GIFT: table('积天豪礼'),
  SEVEN_DAY: table('七日登录奖励'),
  SEVEN_DAY1: table('狂欢七天乐奖励'),
}
