import { int, mapTable, table, text } from './table'

/** Destiny souls. */
export const mingGe = {
  MING_GE: table('命格基础', {
    id: int('ID'),
    name: text('名称'),
    icon: text('图标'),
    quality: int('品质'),
    quaEff: int('品质特效'),
    type: int('类型'),
    protoId: int('原型ID'),
    exp: int('基础经验'),
    posId: int('栏位ID'),
    isShow: int('是否展示'),
    power: int('权重'),
    sort: int('排序'),
    showHeroStar: int('英雄最大星级展示'),
  }),
  MING_GE_QUALITY: table('命格品质', {
    id: int('id'),
    name: text('name'),
    randomAttrNum: int('randomAttrNum'),
    randomAttrCost: text('randomAttrCost'),
    minTeam: int('minTeam'),
    maxTeam: int('maxTeam'),
  }),
  MING_GE_PROTO: table('命格原型'),
  /** What opens each slot of a hero, and the souls it takes: their type and `protoId`s. */
  MING_GE_POSITION: table('命格栏位', {
    id: int('id'),
    heroStar: int('heroStar'),
    type: int('type'),
    protoIds: text('protoIds'),
    masterLevel: int('masterLevel'),
  }),
  /** By quality, then level. */
  MING_GE_LEVEL_UP_EXP: mapTable(
    '命格升级经验',
    {
      id: int('ID'),
      quality: int('品质'),
      level: int('等级'),
      exp: int('升级所需总经验'),
    },
    'quality',
    'level',
  ),
  MING_GE_LEVEL_UP_ATTR: table('命格升级属性'),
  MING_GE_LEVEL_UP_SKILL: table('命格升级技能'),
  MING_GE_RANDOM_ATTR: table('命格洗练属性库', {
    id: int('ID'),
    team: int('分组'),
    type: int('类型'),
    attr: text('属性'),
  }),
  MING_GE_SUIT: table('命格套装'),
  MING_GE_SHOP: table('命格商店'),
  MING_GE_PRAY: table('命格祈祷基础'),
  MING_GE_PRAY_RWD: table('命格祈祷奖励'),
}
