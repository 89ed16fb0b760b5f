import { table } from './table'

export const bodhiTree = {
  BODHITREE_BASE: table('菩提树等级'),
  BODHITREE_PRIZE: table('菩提树果实奖励'),
}
