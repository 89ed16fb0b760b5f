import { int, table, text } from './table'

export const recruit = {
  RECRUIT: table('英雄召唤'),
  RECRUIT_GROUP: table('英雄召唤星组', {
    id: int('ID'),
    heroId: int('英雄ID'),
    power: int('权重'),
    show: int('突出显示'),
    group: int('所属星组'),
  }),
  TEMPLE_TYPE: table('先知圣殿召唤类型'),
  TEMPLE_GROUP: table('先知圣殿召唤分组', {
    id: int('ID'),
    prize: text('奖励内容'),
    group: int('分组'),
    power: int('权重'),
    type: int('碎片类型'),
  }),
  TEMPLE_HERO_CHANGE: table('英雄转换'),
  ELITECALL_BASE: table('精英召唤活动'),
  ELITECALL_TYPE: table('精英召唤方式'),
  ELITECALL_PRIZE: table('精英召唤奖励'),
  ELITECALL_SHOP_LIMIT: table('精英召唤商店'),
  ELITECALL_SHOP_PRIZE: table('精英召唤商品'),
  LIMITELITECALLBASE: table('限定英雄召唤基础'),
  LIMITELITECALLPRIZE: table('限定英雄召唤奖励'),
  LIMITELITECALLTYPE: table('限定英雄召唤方式'),
  // this one and the next are read alike
  LIMITELITECALLUPSHOP: table('限定英雄培养商店'),
  LIMITELITECALLSHOP: table('限定英雄商品'),
  LIMITELITECALLSHOPBASE: table('限定英雄商店'),
  LIMITELITECALLTASKBASE: table('限定英雄升星活动'),
  LIMITELITECALLTASK: table('限定英雄升星任务'),
}
