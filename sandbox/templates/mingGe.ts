import type { Samples } from '../../src/protocol/tables'

/** Souls by their pictures, five qualities each. The first four give attributes, the others skills. */
const souls = ['苍龙', '朱雀', '灵狐', '天狼', '玄武', '白虎', '夔牛', '金鼠']
const qualities = ['丁', '丙', '乙', '甲', '天']

export const mingGe = {
  MING_GE: souls.flatMap((name, i) =>
    qualities.map((_, q) => ({
      id: (i + 1) * 10 + q + 1,
      name,
      icon: `mingge${1001 + i * 5 + q}`,
      quality: q + 1,
      quaEff: q > 3 ? 1 : 0,
      type: i < 4 ? 1 : 2,
      protoId: i + 1,
      exp: 50 * 2 ** q,
      posId: (i % 6) + 1,
      isShow: q < 4 ? 1 : 0,
      power: (q + 1) * 100 - i,
      sort: i + 1,
      showHeroStar: q > 2 ? 9 : 0,
    })),
  ),
  MING_GE_QUALITY: qualities.map((name, q) => ({
    id: q + 1,
    name,
    randomAttrNum: Math.min(2, q),
    randomAttrCost: q ? `0:0:${10000 * q}#0:7:${10 * q}` : '',
    minTeam: Math.max(1, q - 1),
    maxTeam: q + 1,
  })),
  MING_GE_LEVEL_UP_EXP: qualities.flatMap((_, q) =>
    Array.from({ length: 10 }, (_, i) => ({ id: (q + 1) * 100 + i + 1, quality: q + 1, level: i + 1, exp: 100 * 2 ** q * i * (i + 1) })),
  ),
  MING_GE_RANDOM_ATTR: [1, 2, 3, 4, 5].flatMap(team =>
    // health, attack and defence, then critical rate and damage in hundredths of a percent
    [
      [1, 200],
      [3, 20],
      [4, 10],
      [7, 50],
      [14, 40],
    ].map(([attribute, value], i) => ({
      id: team * 10 + i + 1,
      team,
      type: i + 1,
      attr: `${attribute}:${value * team}`,
    })),
  ),
  // two more slots are to come
  MING_GE_POSITION: [9, 9, 10, 11].map((heroStar, i) => ({
    id: i + 1,
    name: ['东方', '南方', '北方', '西方'][i],
    heroStar,
    type: i < 2 ? 1 : 2,
    protoIds: (i < 2 ? [1, 2, 3, 4] : [5, 6, 7, 8]).join('|'),
    masterLevel: 55,
  })),
} satisfies Samples
