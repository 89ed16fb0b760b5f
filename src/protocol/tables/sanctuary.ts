import { int, table, text } from './table'

export const sanctuary = {
  /** The volumes; `unlock` is what opens the next one early. */
  SANCTUARY_BASE: table('圣域基础', { id: int('id'), name: text('name'), unlock: text('unlock') }),
  SANCTUARY_LEVEL: table('圣域关卡', {
    id: int('ID'),
    level: int('关卡'),
    sanId: int('圣域ID'),
    fightId: int('怪物一方实例'),
    heroId: int('展示英雄ID'),
    power: int('推荐战力'),
    prize: text('通关奖励'),
  }),
}
