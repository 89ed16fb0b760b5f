import { Logger } from '../Logger'

/** The prop as which each currency stands in the tables, and its name where it has one of its own. */
export const wealthProps: Record<number, [itemId: number, name?: string]> = {
  0: [200003, '铜钱'],
  1: [200004, '元宝'],
  2: [200011, '悬赏令'],
  3: [200001, '主角经验'],
  4: [200002, '英雄经验'],
  5: [200007, '友情点'],
  6: [200014],
  7: [100026, '命格'],
  8: [200017, '槐阴叶'],
  10: [200012],
  11: [200008],
  12: [200006],
  13: [200013],
  14: [200009],
  15: [200005, '活跃度'],
  16: [200016, 'VIP积分'],
  17: [200021, '周活跃度'],
  18: [100211, '跨服天梯赛积分'],
  1001: [100001, '进阶石'],
  10001: [100021, '普通召唤券'],
  10002: [100022, '高级召唤券'],
  10003: [200015, '公会经验'],
}

/** The id under which a currency stands among the props. */
export function toItemId(type: number): number | undefined {
  if (!wealthProps[type]) Logger.error('财富类型缺少对应的道具', type)
  return wealthProps[type]?.[0]
}
