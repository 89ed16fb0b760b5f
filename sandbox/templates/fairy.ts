import type { Samples } from '../../src/protocol/tables'
import { heroModels } from '../art/models'
import { FAIRY_SKILL_LEVELS, fairySkillId } from './skill'

/** Fairies in the order of their pictures; some belong to one hero. */
const fairies: [name: string, hero?: string][] = [
  ['紫金葫芦', '醉葫翁'],
  ['芭蕉扇'],
  ['落魂钟', '玄烛'],
  ['照妖镜'],
  ['遮天伞', '绯伞'],
  ['碧玉箫'],
  ['诛仙剑匣', '千锋子'],
  ['净世莲台'],
  ['定海珠'],
  ['九霄如意'],
]
/** Every fairy has a row for each of its stars. */
const stars = [0, 1, 2, 3, 4, 5]
const owned = fairies.filter(([, owner]) => owner)
/** The skill comes with the second star and rises with the fourth. */
const skillAt = (name: string, level: number) => {
  const place = owned.findIndex(([other]) => other === name)
  return place < 0 || level < 2 ? 0 : fairySkillId(place, Math.floor(level / 2))
}

export const fairy = {
  FAIRY: fairies.flatMap(([name, owner], i) =>
    stars.map(level => ({
      id: (i + 1) * 100 + level,
      protoId: i + 1,
      name,
      icon: `fairy${1001 + i}`,
      level,
      job: 0,
      type: owner ? 2 : 1,
      quality: owner ? 5 : 4,
      quaEff: owner ? 1 : 0,
      price: 0,
      attr: `1:${(level + 1) * 2000}#3:${(level + 1) * 200}`,
      desc: owner ? `${owner}的随身法宝` : '人人皆可驱使的法宝',
      heroProtoId: heroModels.find(hero => hero.name === owner)?.id ?? 0,
      skillId: skillAt(name, level),
      canResolve: 1,
      back: `8:${i + 1}:${30 * (level + 1)}`,
      cost: level < 5 ? `8:${i + 1}:${30 * (level + 1)}` : '0',
      cost1: level < 5 ? `0:0:${100000 * (level + 1)}` : '0',
      make: level ? '' : `8:${i + 1}:60`,
      make1: level ? '' : '0:0:100000',
      getInfo: '15',
    })),
  ),
  FAIRY_SKILL_SCORE: owned.flatMap((_, place) =>
    Array.from({ length: FAIRY_SKILL_LEVELS }, (_, i) => ({ id: fairySkillId(place, i + 1), score: 300 * (i + 1) })),
  ),
  FAIRY_FRAGMENT: fairies.map(([name, owner], i) => ({
    id: i + 1,
    type: owner ? 2 : 1,
    fairyId: (i + 1) * 100,
    icon: 1001 + i,
    quality: owner ? 5 : 4,
    name: `${name}碎片`,
    desc: `集齐60片可合成${name}`,
    back: '0:0:1000',
    getInfo: '',
  })),
  // the first slot takes any fairy, the second one that belongs to a hero
  FAIRY_POSTION: [
    { id: 1, heroStar: 7, heroLevel: 60, type: 1 },
    { id: 2, heroStar: 10, heroLevel: 60, type: 2 },
  ],
} satisfies Samples
