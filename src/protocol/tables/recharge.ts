import { packFields, zoneGoods, zonePrizes } from './offer'
import { decimal, int, table, text } from './table'

/** What is paid for, and what payers get. */
export const recharge = {
  PAY: table('付费充值', {
    id: int('ID'),
    icon: text('icon'),
    rmb: int('价格'),
    m1: int('基础元宝'),
    giftM1: int('首冲赠送元宝'),
    payItemId: int('充值项ID'),
  }),
  VIP: table('vip等级', {
    level: int('等级'),
    exp: int('升级经验'),
    levelRwdDesc: text('礼包展示'),
    levelRwdPic: text('礼包展示图片'),
    giftRwd: text('特权礼包'),
    oldPrice: int('特权礼包展示价格'),
    nowPrice: int('特权礼包元宝消耗'),
    dailyRwd: text('每日福利'),
    hangExpExt: decimal('挂机冒险经验系数'),
    hangM0Ext: decimal('挂机金币系数'),
    hangHeroExpExt: decimal('挂机英雄经验系数'),
    goldShopExt: decimal('摇钱树金币系数'),
    maxHangTime: int('挂机时间上限'),
    dailyFBBuyTimes: int('日常副本购买次数'),
    towerBuyTimes: int('通天塔购买次数'),
    guildBossBuyTimes: int('公会boss购买次数'),
    arenaPropBuyTimes: int('演武场挑战卷'),
  }),
  /** What a VIP level allows, a line each. */
  VIP_RIGHT: table('VIP特权说明条目', { id: int('ID'), level: int('VIP等级'), desc: text('说明'), isNew: int('是否新增') }),
  SVIP: table('超级特权', { id: int('ID'), rwd: text('奖励'), rmb: int('价格'), payItemId: int('充值项ID') }),
  /** The ids are those of `PrivilegeType`. `limitTime`: how many seconds a privilege runs, negative for ever. */
  PRIVILEGE_SHOP: table('特权商城', {
    id: int('id'),
    name: text('name'),
    quality: int('quality'),
    icon: text('icon'),
    desc: text('desc'),
    privilegeItem: text('privilegeItem'),
    rwdItem: text('rwdItem'),
    limitTime: int('limitTime'),
    rmbPrice: int('rmbPrice'),
    m1Price: int('m1Price'),
    payItemId: int('payItemId'),
  }),
  DAILY_GIFT: table('每日礼包', {
    id: int('ID'),
    name: text('礼包名称'),
    price: int('价格'),
    rateRwd: text('翻倍奖励'),
    otherRwd: text('一般奖励'),
    giftValue: int('赠送价值'),
    limitNum: int('每日限购'),
    showLevel: int('VIP要求'),
    payItemId: int('充值项ID'),
    allBuyType: int('一键购买'),
  }),
  /** The yuan that activate each line. */
  FIRSTCHARGE_BASE: table('超值首充基础', { id: int('id'), rmb: int('rmb') }),
  FIRSTCHARGE_PRIZE: table('超值首充奖励', { id: int('id'), type: int('type'), loginDays: int('loginDays'), prize: text('prize') }),
  /** Pops up for some `hours` when what `kind` counts has reached `num`; `ratio` is what it is worth, in per cent of its price. */
  HUGE_GIFT: table('钜惠礼包', {
    ...packFields,
    desc: text('desc'),
    ratio: int('ratio'),
    hours: int('hours'),
    kind: int('kind'),
    num: int('num'),
  }),
  ZONE_LIMIT: zoneGoods('全服限购商品'),
  ZONE_LIMIT_PRIZE: zonePrizes('全服限购次数奖励'),
}
