import type { Samples } from '../../src/protocol/tables'
import { soulSkillId } from './skill'

/** Souls by their pictures, each with its slot. The first four give attributes, the others skills. */
const souls: [name: string, pos: number, attr?: string, highest?: string][] = [
  ['苍龙', 1, '3:40', '1003:300'],
  ['朱雀', 2, '1:400', '1001:300'],
  ['灵狐', 1, '2:3', '2:40'],
  ['天狼', 2, '4:20', '1004:300'],
  ['玄武', 3],
  ['白虎', 4],
  ['夔牛', 3],
  ['金鼠', 4],
]
const BASE_SOULS = 4
const PICTURES = 5
const qualities = ['黄', '玄', '地', '天']
const levels = Array.from({ length: 10 }, (_, i) => i + 1)
const rows = <T>(make: (soul: number, quality: number) => T) => souls.flatMap((_, i) => qualities.map((_, q) => make(i, q + 1)))
const soulId = (soul: number, quality: number) => (soul + 1) * 10 + quality
/** Its number times so much. */
const times = (attr: string, count: number) => attr.replace(/\d+$/, value => `${Number(value) * count}`)

/** The total that a soul of a quality has at a level. */
export const soulExp = (quality: number, level: number) => 50 * 2 ** quality * (level - 1) * level

/** What only souls eat: ids of the props that tell about it. */
const food: [id: number, name: string, icon: string, exp: number][] = [
  [100037, '小灵魄', 'item10005', 100],
  [100038, '大灵魄', 'item10006', 1000],
]

/** How often of 4800 times a prayer of each level finds a soul of each quality. */
const finds = [[4800], [3200, 1600], [2000, 2000, 800], [800, 1600, 1600, 800]]

export const mingGe = {
  MING_GE: [
    ...rows((i, quality) => ({
      id: soulId(i, quality),
      name: souls[i][0],
      icon: `mingge${1000 + i * PICTURES + quality}`,
      quality,
      quaEff: quality > 3 ? 1 : 0,
      type: i < BASE_SOULS ? 1 : 2,
      protoId: i + 1,
      exp: 25 * 2 ** quality,
      posId: souls[i][1],
      isShow: 1,
      power: quality * 100 - i,
      sort: i + 1,
      showHeroStar: quality > 3 ? 9 : 0,
    })),
    ...food.map(([id, name, icon, exp], i) => ({
      ...{ id, name, icon, exp, quality: 1 + i * 2, quaEff: 0, type: 0, protoId: 0 },
      ...{ posId: 0, isShow: 0, power: 10 + i, sort: 0, showHeroStar: 0 },
    })),
  ],
  MING_GE_QUALITY: qualities.map((name, q) => ({
    id: q + 1,
    name,
    randomAttrNum: Math.min(2, q),
    randomAttrCost: q ? `0:0:${10000 * q}#0:7:${10 * q}` : '',
    minTeam: Math.max(1, q - 1),
    maxTeam: q + 1,
  })),
  // three of the five kinds of random attributes
  MING_GE_PROTO: souls.map((_, i) => ({ id: i + 1, attrType: [0, 1, 2].map(n => `${((i + n) % 5) + 1}:1`).join('#') })),
  MING_GE_LEVEL_UP_EXP: qualities.flatMap((_, q) =>
    levels.map(level => ({ id: (q + 1) * 100 + level, quality: q + 1, level, exp: soulExp(q + 1, level) })),
  ),
  MING_GE_LEVEL_UP_ATTR: rows((i, quality) => {
    const [, , attr = '', highest = ''] = souls[i]
    return levels
      .filter(() => attr)
      .map(level => ({
        id: soulId(i, quality),
        level,
        attr: times(attr, quality * level),
        attr1: level === levels.length ? times(highest, quality) : '',
      }))
  }).flat(),
  // the skill rises with the quality, and once more at the highest level; rare souls add health besides
  MING_GE_LEVEL_UP_SKILL: rows((i, quality) =>
    levels
      .filter(() => i >= BASE_SOULS)
      .map(level => ({
        id: soulId(i, quality),
        level,
        skillId: soulSkillId(i - BASE_SOULS, quality + (level === levels.length ? 1 : 0)),
        attr: quality > 2 ? `1:${200 * quality * level}` : '',
      })),
  ).flat(),
  MING_GE_SUIT: [
    { id: 1, name: '四灵初聚', quality: 2, level: 3, num: 3, attr: '3:200#1:2000' },
    { id: 2, name: '四象归位', quality: 3, level: 6, num: 4, attr: '3:500#1:5000' },
    { id: 3, name: '万灵朝宗', quality: 4, level: 10, num: 4, attr: '3:1200#1:12000#2:60' },
  ],
  MING_GE_RANDOM_ATTR: qualities.flatMap((_, t) =>
    // health, attack and defence, then critical rate and damage in hundredths of a percent
    [
      [1, 200],
      [3, 20],
      [4, 10],
      [7, 50],
      [14, 40],
    ].map(([attribute, value], i) => ({
      id: (t + 1) * 10 + i + 1,
      team: t + 1,
      type: i + 1,
      attr: `${attribute}:${value * (t + 1)}`,
    })),
  ),
  // two more slots are to come
  MING_GE_POSITION: ['东方', '南方', '北方', '西方'].map((name, i) => ({
    id: i + 1,
    name,
    heroStar: [9, 9, 10, 11][i],
    type: i < 2 ? 1 : 2,
    protoIds: souls.flatMap(([, pos], soul) => (pos === i + 1 ? soul + 1 : [])).join('|'),
    masterLevel: 55,
  })),
  MING_GE_SHOP: rows((i, quality) => ({
    id: soulId(i, quality),
    goods: `6:${soulId(i, quality)}:1`,
    sort: i + 1,
    price: `3:100036:${[20, 60, 200, 600][quality - 1]}`,
  })),
  MING_GE_PRAY: [5000, 4000, 3000, 0].map((rate, i) => ({ id: i + 1, cost: `0:0:${10000 * 2 ** i}`, rate })),
  MING_GE_PRAY_RWD: finds.flatMap((shares, i) =>
    [
      ['6:100037:1', 3000] as const,
      ['6:100038:1', 1200] as const,
      [`3:100036:${5 * (i + 1)}`, 1000] as const,
      ...shares.flatMap((share, q) => souls.map((_, soul) => [`6:${soulId(soul, q + 1)}:1`, share / souls.length] as const)),
    ].map(([item, weight], n) => ({ id: (i + 1) * 100 + n + 1, level: i + 1, item, weight })),
  ),
} satisfies Samples
