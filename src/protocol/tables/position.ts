import { int, table, text } from './table'

/** Line-ups. */
export const position = {
  /** `pos` names the open cells: "24568". */
  FORMATION: table('阵法配置', { id: int('ID'), name: text('名称'), icon: text('图标'), pos: text('开放位置') }),
  /** What exactly `num` heroes of a camp earn; camp 0 stands for five different ones. */
  POSITION_CAMP: table('阵营加成', {
    id: int('ID'),
    camp: int('阵营'),
    num: int('英雄数量'),
    attr: text('属性'),
    name: text('名称'),
  }),
}
