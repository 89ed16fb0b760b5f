import type { Samples } from '../../src/protocol/tables'
import { treasureNames } from '../art/treasures'
import { artifactSkillId } from './skill'

/** In the order of their pictures. */
const names = ['乾坤鼎', '镇妖塔', '震天钟', '开山刃', '长明灯']
const LEVELS = 20,
  SKILL_LEVELS = 10,
  REFINE_LEVELS = 10
/** Special attributes by the skill level that brings them. */
const special: Record<number, string> = { 3: '7:200', 6: '1003:300', 9: '1001:500' }

const artifacts = names.map((_, i) => i + 1)
/** The rows of every artifact, from a level on up to the last. */
const rise = <R extends object>(from: number, to: number, row: (level: number, tid: number) => R) =>
  artifacts.flatMap(tid =>
    Array.from({ length: to - from + 1 }, (_, i) => ({
      id: tid * 100 + from + i,
      tid,
      level: from + i,
      isTop: from + i === to ? 1 : 0,
      ...row(from + i, tid),
    })),
  )

export const artifact = {
  ARTIFACT_BASE: treasureNames.artifact.map((picture, i) => ({
    id: i + 1,
    name: names[i],
    model: `artifact/${picture}_UI`,
    task: [1, 2, 3].map(n => i * 3 + n).join('#'),
  })),
  ARTIFACT_LEVEL: rise(1, LEVELS, (level, tid) => ({
    costPropNum: 1,
    costM0: 1000 * level,
    // each level takes 50 more than the one before
    totalWish: 25 * level * (level + 1),
    attrTotal: `1:${400 * level * tid}#3:${40 * level * tid}`,
  })),
  ARTIFACT_SKILL: rise(1, SKILL_LEVELS, (level, tid) => ({
    costPropNum: 5 * level,
    costM0: 5000 * level,
    skillId: artifactSkillId(tid),
    desc: '每三回合对敌方全体造成{}点真实伤害（技能{}，精炼{}）',
    hurt: 500 * level,
    attr: special[level] ?? '',
    artifactLevel: 2 * level,
  })),
  ARTIFACT_REFINE: rise(0, REFINE_LEVELS, level => ({ costPropNum: 5 * (level + 1), costM0: 10000 * (level + 1), hurt: 200 * level })),
  ARTIFACT_SEAL: Array.from({ length: LEVELS }, (_, i) => ({ level: i + 1, propNumLimit: 2 * (i + 1) })),
} satisfies Samples
