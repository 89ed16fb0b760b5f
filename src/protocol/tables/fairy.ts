import { type Derived, decimal, int, table, text } from './table'

const make = text('碎片合成道具消耗')
/** The entries of `make`; nothing where it is empty. */
const makeArr: Derived<string[] | undefined> = { titles: make.titles, read: cell => (cell ? cell.split('#') : undefined) }

export const fairy = {
  FAIRY: table('仙器基础', {
    id: int('仙器ID'),
    protoId: int('原型ID'),
    name: text('名称'),
    icon: text('图标'),
    level: int('等级'),
    job: int('职业'),
    type: int('仙器类型'),
    quality: int('品质'),
    quaEff: int('品质特效'),
    price: int('出售价格'),
    attr: text('属性'),
    desc: text('描述'),
    heroProtoId: int('专属英雄'),
    skillId: int('专属技能'),
    canResolve: int('是否可分解'),
    back: text('分解返还'),
    cost: text('升级道具消耗'),
    cost1: text('升级资源消耗'),
    make,
    makeArr,
    make1: text('碎片合成资源消耗'),
    getInfo: text('获取途径'),
  }),
  FAIRY_FRAGMENT: table('仙器碎片', {
    id: int('碎片ID'),
    type: int('仙器碎片类型'),
    fairyId: int('仙器ID'),
    icon: int('图标'),
    quality: int('仙器碎片品质'),
    name: text('名称'),
    desc: text('物品描述'),
    back: text('碎片分解返还'),
    getInfo: text('获取途径'),
  }),
  /** What opens each slot of a hero, and the kind of fairy it takes. */
  FAIRY_POSTION: table('仙器栏位', { id: int('id'), heroStar: int('heroStar'), heroLevel: int('heroLevel'), type: int('type') }),
  /** What a skill adds to the score of its fairy. */
  FAIRY_SKILL_SCORE: table('仙器技能评分', { id: int('id'), score: decimal('score') }),
}
