import { base, goods, milestones, tasks } from './offer'
import { int, table, text } from './table'

/** The hero comes for certain after `sure` calls, and one call is free every `freeHours`. */
const callFields = { prizeGroup: int('prizeGroup'), sure: int('sure'), freeHours: int('freeHours') }
const callType = { id: int('id'), times: int('times'), cost: text('cost') }

export const recruit = {
  /** Kinds of draws. `groups` are its groups of heroes with their weights: "3:60#4:32"; `moneyExp` comes with what ingots buy. */
  RECRUIT: table('英雄召唤', {
    id: int('ID'),
    freeTime: int('免费间隔秒数'),
    propNum: int('召唤券数量'),
    friendship: int('友情点'),
    m1: int('元宝'),
    moneyExp: int('元宝附带英雄经验'),
    points: int('召唤积分'),
    vip: int('VIP等级'),
    groups: text('星组'),
  }),
  RECRUIT_GROUP: table('英雄召唤星组', {
    id: int('ID'),
    heroId: int('英雄ID'),
    power: int('权重'),
    show: int('突出显示'),
    group: int('所属星组'),
  }),
  /** `group` as above: five stars, then four; `leaf` counts the leaves that come with each fortune. */
  TEMPLE_TYPE: table('先知圣殿召唤类型', { id: int('ID'), group: text('分组'), cost: text('消耗'), leaf: int('获得槐阴叶') }),
  TEMPLE_GROUP: table('先知圣殿召唤分组', {
    id: int('ID'),
    prize: text('奖励内容'),
    group: int('分组'),
    power: int('权重'),
    type: int('碎片类型'),
  }),
  /** What the change of a hero costs, by its stars. */
  TEMPLE_HERO_CHANGE: table('英雄转换', { star: int('星级'), cost: text('消耗') }),
  /** `heroes`: from whom the player chooses, "hero:weight#…". */
  ELITECALL_BASE: base('精英召唤活动', { ...callFields, heroes: text('heroes') }),
  ELITECALL_TYPE: table('精英召唤方式', callType),
  ELITECALL_PRIZE: milestones('精英召唤奖励', { group: int('group') }),
  ELITECALL_SHOP_LIMIT: base('精英召唤商店'),
  ELITECALL_SHOP_PRIZE: table('精英召唤商品', {
    id: int('id'),
    propStr: text('propStr'),
    price: int('price'),
    limitNum: int('limitNum'),
    payItemId: int('payItemId'),
  }),
  /** `power` is the hero's weight, `pic` the plate beside him. */
  LIMITELITECALLBASE: base('限定英雄召唤基础', { ...callFields, heroId: int('heroId'), power: int('power'), pic: text('pic') }),
  LIMITELITECALLPRIZE: milestones('限定英雄召唤奖励', { group: int('group') }),
  LIMITELITECALLTYPE: table('限定英雄召唤方式', callType),
  LIMITELITECALLUPSHOP: goods('限定英雄培养商店'),
  LIMITELITECALLSHOP: goods('限定英雄商品'),
  LIMITELITECALLSHOPBASE: base('限定英雄商店'),
  LIMITELITECALLTASKBASE: base('限定英雄升星活动'),
  LIMITELITECALLTASK: tasks('限定英雄升星任务'),
}
