import { table } from './table'

export const treasure = {
  TREASURE_DATA: table('寻宝商店'),
  TREASURE_TYPE: table('寻宝类型'),
  TREASURE_GROUP: table('寻宝分组'),
  TREASURE_PROP: table('寻宝奖品'),
  TREASURE_BOXPRIZE: table('寻宝幸运值奖励'),
}
