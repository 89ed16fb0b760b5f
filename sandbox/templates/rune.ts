import type { Row, Samples } from '../../src/protocol/tables'

const blank: Row<'RUNE'> = {
  id: 0,
  nextLevelId: 0,
  name: '',
  quality: 1,
  quaEff: 0,
  icon: '',
  isFood: 0,
  level: 1,
  desc: '可镶嵌在英雄身上，提供属性和技能',
  typeDesc: '玺印',
  useDesc: '提升英雄属性',
  attrDesc: '随机两条属性',
  skillDesc: '有机会附带技能',
  getInfo: '14#26',
  decomposeItem: '0:0:1000',
  reforgeCost: '0:0:10000',
  luckyTimes: 30,
  luckySkills: '',
  luckyProp: '3:100025:10',
  maxSkillNum: 1,
  exp: 10,
  lvUpExp: 0,
  lvUpAttrGroup: 0,
  skillLvUp: 0,
}
/** Levels of the dragon's seal have the ids 11 to 25. */
const DRAGON = 10

export const rune = {
  RUNE: [
    ...['青木印', '赤火印', '玄水印', '惊雷印', '镇岳印'].map((name, i) => ({
      ...blank,
      id: i + 1,
      name,
      quality: i + 1,
      icon: `FW${1001 + i * 6}`,
      maxSkillNum: i > 2 ? 2 : 1,
      exp: 10 * 2 ** i,
      decomposeItem: `0:0:${1000 * 2 ** i}`,
    })),
    ...Array.from({ length: 15 }, (_, i) => ({
      ...blank,
      id: DRAGON + i + 1,
      nextLevelId: i < 14 ? DRAGON + i + 2 : 0,
      name: '真龙印',
      quality: 5,
      quaEff: 1,
      icon: 'FW1030',
      level: i + 1,
      maxSkillNum: 3,
      exp: 500,
      lvUpExp: 200 * (i + 1),
      lvUpAttrGroup: 1 + Math.floor(i / 5),
      skillLvUp: i % 5 === 4 ? 1 : 0,
    })),
    ...['小经验印', '大经验印'].map((name, i) => ({
      ...blank,
      id: 101 + i,
      name,
      quality: i * 2 + 1,
      icon: `FW${1007 + i * 2}`,
      isFood: 1,
      exp: i ? 500 : 50,
      desc: '强化玺印的材料',
    })),
  ],
  RUNE_FORGE: [1, 2, 3, 4].map(id => ({ id, targetId: id + 1, cost: `0:0:${5000 * 4 ** (id - 1)}`, rate: 20 })),
  // health, attack, defence, speed and critical rate, weak and strong
  RUNE_ATTR: ['1:600', '3:60', '4:30', '2:12', '7:300'].flatMap((attr, i) => {
    const [type, value] = attr.split(':').map(Number)
    return [1, 2, 3].map(strength => ({
      id: (i + 1) * 10 + strength,
      attr: `${type}:${value * strength}`,
      score: 60 * strength,
      protoId: i + 1,
      group: strength,
    }))
  }),
} satisfies Samples
