import { table } from './table'

/** The heaven maze. */
export const palace = {
  PALACE_CELL_TYPE: table('天界迷宫格子类型'),
  PALACE_LEVEL_CONF: table('天界迷宫层级'),
  PALACE_MAP_GROUP_CONF: table('天界迷宫地图分组'),
  PALACE_MAP_CONF: table('天界迷宫地图'),
  PALACE_GUARD_CONF: table('天界迷宫守卫'),
  PALACE_FUZHAO_GROUP_CONF: table('天界迷宫符诏组包'),
  PALACE_FUZHAO_CONF: table('天界迷宫符诏'),
  PALACE_SHOP_CONF: table('天界迷宫商品'),
  PALACE_STAR_CONF: table('星宿图升级'),
  PALACE_STAR_BASE_CONF: table('星宿基础'),
}
