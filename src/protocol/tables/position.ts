import { table } from './table'

/** Line-ups. */
export const position = {
  FORMATION: table('阵法配置'),
  POSITION_CAMP: table('阵营加成'),
}
