import { int, table, text } from './table'

export const shop = {
  /** `tab` and `subTab` say where a shop stands on the screens, `freeTime` when free refreshes come back. */
  SHOPINFO: table('商店信息', {
    id: int('商店ID'),
    name: text('商店名称'),
    tab: int('页签'),
    subTab: int('子页签'),
    showMoney: text('显示货币'),
    refreshAuto: int('自动刷新'),
    freeTime: text('免费刷新时间'),
    freeTimesMax: int('免费刷新上限'),
    moneyTimesMax: int('付费刷新次数'),
    refreshMoneyType: text('付费刷新消耗'),
    limitTime: text('限购重置周期'),
  }),
  SHOPGOODS: table('商城商品', {
    id: int('商品ID'),
    name: text('商品名称'),
    shopId: int('商店ID'),
    propStr: text('商品内容'),
    moneyType: text('资源消耗'),
    discount: int('折扣'),
    limitTimes: int('限购次数'),
    limitTime: text('限购重置周期'),
    power: int('排序'),
    limitVip: int('VIP等级'),
    valueTag: int('是否超值'),
    maxLv: int('主角等级上限'),
    minLv: int('主角等级下限'),
  }),
  /** The boxes of the money tree, and the copper that they bring, by the player's level. */
  GOLD_BASE: table('金币商店基础', { id: int('id'), limit: int('limit'), cost: text('cost') }),
  GOLD_PRIZE: table('金币商店奖励', {
    level: int('level'),
    boxPrize1: int('boxPrize1'),
    boxPrize2: int('boxPrize2'),
    boxPrize3: int('boxPrize3'),
  }),
}
