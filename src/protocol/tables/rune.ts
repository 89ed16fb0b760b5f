import { decimal, int, table, text } from './table'

export const rune = {
  RUNE: table('符文基础', {
    id: int('符文类型ID'),
    nextLevelId: int('下一级符文ID'),
    name: text('名称'),
    quality: int('品质'),
    quaEff: int('品质特效'),
    icon: text('图标'),
    isFood: int('经验玺印'),
    level: int('玺印等级'),
    desc: text('未实例描述'),
    typeDesc: text('类型说明'),
    useDesc: text('作用描述'),
    attrDesc: text('合成模板属性描述'),
    skillDesc: text('合成模板技能描述'),
    getInfo: text('产出途径'),
    decomposeItem: text('分解奖励'),
    reforgeCost: text('重铸耗费'),
    luckyTimes: int('技能幸运重铸触发次数'),
    luckySkills: text('技能幸运分组'),
    luckyProp: text('幸运重铸道具'),
    maxSkillNum: int('最大技能数量'),
    exp: int('吞噬提供经验'),
    lvUpExp: int('强化升级所需经验'),
    lvUpAttrGroup: int('升级属性库'),
    skillLvUp: int('是否提升技能等级'),
  }),
  /** `protoId` is shared by the same attribute at all strengths, `group` by those that a rune can have at a time. */
  RUNE_ATTR: table('符文属性', {
    id: int('id'),
    attr: text('attr'),
    score: decimal('score'),
    protoId: int('protoId'),
    group: int('group'),
  }),
  /** The skills that runes can have; `protoId` is shared by all levels of one. */
  RUNE_SKILL: table('符文技能评分', {
    skillId: int('skillId'),
    protoId: int('protoId'),
    level: int('level'),
    score: decimal('score'),
  }),
  /** What a rune can become: `rate` of a hundred for each one put in. */
  RUNE_FORGE: table('符文锻造', { id: int('id'), targetId: int('targetId'), cost: text('cost'), rate: int('rate') }),
}
