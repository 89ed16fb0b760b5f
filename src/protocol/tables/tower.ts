import { int, table, text } from './table'

const raceFloor = {
  id: int('ID'),
  type: int('圣殿类型'),
  level: int('第几关'),
  recCP: int('推荐战力'),
  camp: text('英雄阵营'),
  heroNum: int('英雄数量'),
  rwd: text('奖励'),
  firstRwd: text('首通奖励'),
  battleId: int('怪物一方实例ID'),
}

/** The tower and the towers of the five camps. */
export const tower = {
  TOWER: table('通天塔关卡', {
    id: int('层数'),
    rwd: text('奖励'),
    firstRwd: text('首通额外奖励'),
    recCP: int('推荐战力'),
    battleId: int('怪物一方实例ID'),
    heroId: int('展示英雄ID'),
  }),
  TOWER_DESC: table('怪物语录'),
  /** For so many floors cleared. */
  TOWER_TG_RWD: table('通天塔通关奖励', { id: int('层数'), rwd: text('奖励') }),
  /** The stage of the story that opens a tower, and its weekdays, from Monday 1 to Sunday 7: "1#4". */
  RACE_TOWER_BASE: table('种族塔', { type: int('type'), name: text('name'), limitLevel: int('limitLevel'), openWeek: text('openWeek') }),
  RACE_TOWER_TYPE_1: table('人族塔', raceFloor),
  RACE_TOWER_TYPE_2: table('仙族塔', raceFloor),
  RACE_TOWER_TYPE_3: table('妖族塔', raceFloor),
  RACE_TOWER_TYPE_4: table('神族塔', raceFloor),
  RACE_TOWER_TYPE_5: table('魔族塔', raceFloor),
}
