/*
 * Makes the sample rows for runes from short lists, laying what differs by place in a list over
 * shared defaults. Ids tie the tables together: a seal names its next level by nextLevelId, and
 * lvUpAttrGroup points to a group of attribute rows. The skill rows are picked from the finished
 * skill sample by the ids that runes share with talents.
 */
import type { Row, Samples } from '../../src/protocol/tables'
import { sharedSkillIds, skill } from './skill'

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
  getInfo: '14',
  decomposeItem: '0:0:1000',
  reforgeCost: '0:0:10000',
  luckyTimes: 25,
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
/** Attributes come in groups: one for each plain rune, by its id, then three for the levels of the seal, and last what those levels add. */
const DRAGON_GROUP = 6
export const LEVEL_GROUP = 9
/**
 * Groups run from 1 to 9 and so stay in the last digit: attribute 2 in group 9 has the id 29. A
 * group of 11 would take the id of the next attribute's first group.
 */
export const runeAttrId = (family: number, group: number) => family * 10 + group

/**
 * Among the seals, i = 4 gives id 15, which leads on to 16 and ends group 6 with skillLvUp 1; i =
 * 5 starts group 7. The chain stops at 25, whose nextLevelId is 0.
 */
export const rune = {
  RUNE: [
    ...['青木印', '赤火印', '玄水印', '惊雷印', '白泽玺印'].map((name, i) => ({
      ...blank,
      id: i + 1,
      name,
      quality: i + 1,
      icon: `FW${1001 + i * 6}`,
      getInfo: i ? blank.getInfo : '',
      maxSkillNum: i > 2 ? 2 : 1,
      luckyTimes: i > 1 ? blank.luckyTimes : 0,
      lvUpAttrGroup: i + 1,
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
      lvUpAttrGroup: DRAGON_GROUP + Math.floor(i / 5),
      skillLvUp: i % 5 === 4 ? 1 : 0,
    })),
    ...['小经验印', '大经验印'].map((name, i) => ({
      ...blank,
      id: 101 + i,
      name,
      quality: i * 2 + 1,
      icon: `FW${1031 + i}`,
      isFood: 1,
      getInfo: '',
      exp: i ? 500 : 50,
      desc: '强化玺印的材料',
    })),
  ],
  RUNE_FORGE: [1, 2, 3, 4].map(id => ({ id, targetId: id + 1, cost: `0:0:${5000 * 4 ** (id - 1)}`, rate: 20 })),
  // health, attack, defence, speed and critical rate
  RUNE_ATTR: ['1:600', '3:60', '4:30', '2:12', '7:100'].flatMap((attr, i) => {
    // Ids count by place in this list, not by type: '3:60' stands second, so its group 4 gets id
    // 24, attr '3:240' and score 240.
    const [type, value] = attr.split(':').map(Number)
    return Array.from({ length: LEVEL_GROUP }, (_, j) => ({
      id: runeAttrId(i + 1, j + 1),
      attr: `${type}:${value * (j + 1)}`,
      score: 60 * (j + 1),
      protoId: i + 1,
      group: j + 1,
    }))
  }),
  RUNE_SKILL: skill.SKILL.filter(({ id }) => sharedSkillIds.includes(id)).map(({ id, protoId, level }) => ({
    skillId: id,
    protoId,
    level,
    score: 200 * level,
  })),
} satisfies Samples
