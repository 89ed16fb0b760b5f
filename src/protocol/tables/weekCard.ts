/*
 * Describes the tables of the rune, soul and totem week cards, each kind pairing a table made by
 * `base` with one of the cards themselves.
 */
import { base } from './offer'
import { int, table, text } from './table'

/**
 * Three card tables share these columns, so a change here reaches all three; `TIME_ACT_RUNEWEEk`
 * spells out its own.
 */
const cardFields = {
  id: int('ID'),
  price: int('价格'),
  allRwd: text('基础奖励'),
  rwd: text('展示奖励'),
  dayRwd: text('每日奖励'),
  days: int('持续天数'),
  payItemId: int('充值项ID'),
  mailId: int('邮件ID'),
  levelGroup: int('分组'),
}

/** Cards that pay every day for a while. */
export const weekCard = {
  TIME_ACT_RUNEWEEk: table('符文重铸周卡', {
    id: int('ID'),
    price: int('价格'),
    days: int('持续天数'),
    payItemId: int('充值项ID'),
    allRwd: text('基础奖励'),
    rwd: text('展示奖励'),
    dayRwd: text('每日奖励'),
  }),
  RUNE_GIFT_BASE: base('符文周卡活动基础'),
  RUNE_GIFT_WEEK: table('符文周卡详情', cardFields),
  TIME_ACT_SOUL_GIFT_BASE: base('兽魂周卡活动'),
  TIME_ACT_SOUL_GIFT_WEEK: table('兽魂周卡档位', cardFields),
  TOTEM_GIFT_BASE: base('图腾周卡活动'),
  TOTEM_GIFT_WEEK: table('图腾周卡档位', cardFields),
}
