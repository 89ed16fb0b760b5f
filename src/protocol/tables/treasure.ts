import { int, table, text } from './table'

export const treasure = {
  /** The pools: the groups that their eight prizes are drawn from, and what new ones cost between two free times, which lie so many s apart. */
  TREASURE_DATA: table('寻宝商店', {
    id: int('id'),
    groups: text('groups'),
    refreshCost: text('refreshCost'),
    refreshTime: int('refreshTime'),
  }),
  /** How often one can hunt at a go, and at which price from a VIP level on. */
  TREASURE_TYPE: table('寻宝类型', {
    id: int('id'),
    mallId: int('mallId'),
    times: int('times'),
    cost: text('cost'),
    vip: int('vip'),
    vipCost: text('vipCost'),
  }),
  /** `weight`: how often a prize comes to the plate. */
  TREASURE_GROUP: table('寻宝分组', { id: int('id'), group: int('group'), propId: int('propId'), weight: int('weight') }),
  /** `weight`: how often it is won there. */
  TREASURE_PROP: table('寻宝奖品', { id: int('id'), item: text('item'), weight: int('weight'), special: int('special') }),
  TREASURE_BOXPRIZE: table('寻宝幸运值奖励', { id: int('id'), mallId: int('mallId'), luck: int('luck'), rwd: text('rwd') }),
}
