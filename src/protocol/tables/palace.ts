import { int, table, text } from './table'

/** The heaven maze. */
export const palace = {
  /** `ui`: the popup that the cell opens, empty for one that has none. */
  PALACE_CELL_TYPE: table('天界迷宫格子类型', { id: int('id'), name: text('name'), pic: text('pic'), ui: text('ui') }),
  /** `chest`: what a chest of the floor pays; `rwd`: what the run pays that ends with it. */
  PALACE_LEVEL_CONF: table('天界迷宫层级', { id: int('id'), group: int('group'), chest: text('chest'), rwd: text('rwd') }),
  PALACE_MAP_GROUP_CONF: table('天界迷宫地图分组', { id: int('id'), group: int('group'), mapId: int('mapId') }),
  /** The types of its cells, from the foot on: "1#2#2#4". */
  PALACE_MAP_CONF: table('天界迷宫地图', { id: int('id'), style: int('style'), cells: text('cells') }),
  PALACE_GUARD_CONF: table('天界迷宫守卫', {
    id: int('id'),
    level: int('level'),
    type: int('type'),
    heroId: int('heroId'),
    fightId: int('fightId'),
    rwd: text('rwd'),
  }),
  /** Which talismans a type of guard leaves, with their weights: "1:8#2:6". */
  PALACE_FUZHAO_GROUP_CONF: table('天界迷宫符诏组包', { id: int('id'), list: text('list') }),
  /** In per cent: `attr` on attributes, as "3:12"; `heal` of their health after each fight; `cp` of their power. */
  PALACE_FUZHAO_CONF: table('天界迷宫符诏', {
    id: int('id'),
    name: text('name'),
    icon: int('icon'),
    quality: int('quality'),
    desc: text('desc'),
    attr: text('attr'),
    heal: int('heal'),
    cp: int('cp'),
  }),
  /** `discount`: 7 is 30 % off, 10 nothing. */
  PALACE_SHOP_CONF: table('天界迷宫商品', { id: int('id'), item: text('item'), cost: text('cost'), discount: int('discount') }),
  /** Of the star that is lit next, by its number. */
  PALACE_STAR_CONF: table('星宿图升级', { id: int('id'), cost1: text('cost1'), cost2: text('cost2') }),
  /** `attr`: what its ten stars give, an entry each. */
  PALACE_STAR_BASE_CONF: table('星宿基础', { id: int('id'), name: text('name'), attr: text('attr') }),
}
