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
  /** The random attributes that a soul can have: entries whose first number is their `type`. */
  MING_GE_PROTO: table('命格原型', { id: int('id'), attrType: text('attrType') }),
  /** What opens each slot of a hero, and the souls it takes: their type and `protoId`s. */
  MING_GE_POSITION: table('命格栏位', {
    id: int('id'),
    name: text('name'),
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
  /** By soul, then level; `attr1` is what the highest level adds. */
  MING_GE_LEVEL_UP_ATTR: mapTable(
    '命格升级属性',
    { id: int('id'), level: int('level'), attr: text('attr'), attr1: text('attr1') },
    'id',
    'level',
  ),
  /** In the same way. */
  MING_GE_LEVEL_UP_SKILL: mapTable(
    '命格升级技能',
    { id: int('id'), level: int('level'), skillId: int('skillId'), attr: text('attr') },
    'id',
    'level',
  ),
  MING_GE_RANDOM_ATTR: table('命格洗练属性库', {
    id: int('ID'),
    team: int('分组'),
    type: int('类型'),
    attr: text('属性'),
  }),
  /** So many souls of at least this quality and level add attributes together. */
  MING_GE_SUIT: table('命格套装', {
    id: int('id'),
    name: text('name'),
    quality: int('quality'),
    level: int('level'),
    num: int('num'),
    attr: text('attr'),
  }),
  MING_GE_SHOP: table('命格商店', { id: int('id'), goods: text('goods'), sort: int('sort'), price: text('price') }),
  /** By level; `rate` of ten thousand prayers light the next one. */
  MING_GE_PRAY: table('命格祈祷基础', { id: int('id'), cost: text('cost'), rate: int('rate') }),
  MING_GE_PRAY_RWD: table('命格祈祷奖励', { id: int('id'), level: int('level'), item: text('item'), weight: int('weight') }),
}
