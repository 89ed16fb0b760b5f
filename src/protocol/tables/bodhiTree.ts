import { int, table, text } from './table'

export const bodhiTree = {
  /** The levels, and what an action costs there when it isn't free. */
  BODHITREE_BASE: table('菩提树等级', { id: int('id'), waterCost: text('waterCost'), fertilizeCost: text('fertilizeCost') }),
  /** What fruit can hold, for trees from a level on until the next one that stands here. */
  BODHITREE_PRIZE: table('菩提树果实奖励', { id: int('id'), level: int('level'), rwd: text('rwd'), weight: int('weight') }),
}
