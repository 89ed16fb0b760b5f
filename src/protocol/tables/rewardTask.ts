import { int, table, text } from './table'

/** Bounty tasks: time in seconds, cost in tokens, the price to finish at once in ingots. */
export const rewardTask = {
  REWARDTASK_DATA: table('悬赏任务库', {
    id: int('ID'),
    name: text('名称'),
    grade: int('品级'),
    time: int('时长'),
    prize: text('奖励'),
    cost: int('消耗悬赏令'),
    /** How many heroes go, the camps that must be among them, and the star that one of them must have. */
    heroNum: int('英雄数量'),
    camps: text('阵营条件'),
    star: int('星级条件'),
    quickCost: int('加速元宝'),
  }),
}
