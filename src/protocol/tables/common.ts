import { int, mapTable, table, text } from './table'

const way = { id: int('id'), title: text('title'), info: text('info'), funcId: int('funcId'), actionId: int('actionId') }

/** What every screen may ask for. */
export const common = {
  GLOBAL: table('全局变量', { id: int('id'), value: text('value') }),
  /** Rules behind the "?" buttons and longer texts; "{}" stands for what the code fills in. */
  EXPLAINTIP: table('说明文本', { id: int('id'), text: text('text') }),
  /** Colours of texts by the number that texts name them with. */
  HTML_TEXT_TYPE: table('文本色值', { id: int('id'), colour: text('colour') }),
  NOTICE: table('系统提示'),
  BULLETIN: table('系统公告'),
  /** `actionId` 0: a way that leads to no screen. */
  PROPGETINFO: table('获取途径', way),
  /** Where props are used. */
  PROP_USE_INFO: table('使用途径', way),
  /** Free tries of a feature a day, how many more can be bought, and what one costs in ingots where the next table names no price. */
  BATTLE_TIMES: table('副本购买配置', { funcId: int('funcId'), freeTimes: int('freeTimes'), buyTimes: int('buyTimes'), m1: int('m1') }),
  /** What further tries cost in ingots, by feature, then by how many were bought today. */
  BATTLE_TIME_COST: mapTable(
    '副本购买消耗',
    { id: int('id'), funcId: int('funcId'), index: int('index'), num: int('num') },
    'funcId',
    'index',
  ),
}
