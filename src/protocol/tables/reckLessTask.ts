import { int, table, text } from './table'

/** The reckless trial. */
export const reckLessTask = {
  /** One row an activity; its battles run under `funId`. */
  RECK_LESS_TASK_BASE: table('莽荒试炼基础', { id: int('id'), funId: int('funId'), name: text('name') }),
  /** The volumes of an activity; `unlock` is what opens the next one early. */
  RECK_LESS_TASK_LEVEL_BASE: table('关卡基础', {
    id: int('id'),
    actGroup: int('actGroup'),
    levelGroup: int('levelGroup'),
    name: text('name'),
    unlock: text('unlock'),
  }),
  RECK_LESS_TASK_LEVEL: table('莽荒试炼关卡', {
    id: int('ID'),
    level: int('关卡'),
    levelGroup: int('圣域ID'),
    fightId: int('怪物一方实例'),
    rwd1: text('奖励1'),
    buff1: int('buff1'),
    rwd2: text('奖励2'),
    buff2: int('buff2'),
    rwd3: text('奖励3'),
    buff3: int('buff3'),
    rwd4: text('奖励4'),
    buff4: int('buff4'),
    heroId: int('展示英雄ID'),
    power: int('推荐战力'),
    actGroup: int('活动分组'),
  }),
}
