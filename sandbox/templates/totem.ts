import type { Samples } from '../../src/protocol/tables'

const camps = ['人', '仙', '妖', '神', '魔']
const MAX_LEVEL = 100,
  MAX_GRADE = 10
/** What one injection gives of health, attack and defence. */
const INJECTION = [
  [1, 25],
  [3, 3],
  [4, 1],
]
const attrs = (times: number) => INJECTION.map(([type, value]) => `${type}:${value * times}`).join('#')
const timesAt = (level: number) => 5 + Math.floor(level / 10)
/** Injections that the levels below have taken. */
const timesBelow = (level: number) => Array.from({ length: level - 1 }, (_, i) => timesAt(i + 1)).reduce((sum, times) => sum + times, 0)

/** Each camp has a totem, whose id is the camp's. */
export const totem = {
  TOTEM: camps.map((camp, i) => ({ id: i + 1, name: `${camp}族图腾`, icon: `totem${i + 1}`, maxLevel: MAX_LEVEL, maxGrade: MAX_GRADE })),
  TOTEM_LEVEL: camps.flatMap((_, i) =>
    Array.from({ length: MAX_LEVEL }, (_, below) => ({
      id: (i + 1) * 1000 + below + 1,
      tid: i + 1,
      level: below + 1,
      onceExp: 10,
      needTimes: timesAt(below + 1),
      costItem: `3:100061:${below + 1}`,
      costM0: `0:0:${(below + 1) * 5000}`,
      attr: attrs(timesBelow(below + 1)),
      onceAttr: attrs(1),
    })),
  ),
  TOTEM_GRADE: camps.flatMap((_, i) =>
    Array.from({ length: MAX_GRADE + 1 }, (_, grade) => ({
      id: (i + 1) * 100 + grade,
      totemId: i + 1,
      grade,
      attr: grade ? `1:${grade * 800}#3:${grade * 90}` : '',
      // anybody of five stars and the camp
      costHero: grade < MAX_GRADE ? `1:${51 + i}:1` : '',
      needLevel: grade < MAX_GRADE ? (grade + 1) * 10 : 0,
      costItem: grade < MAX_GRADE ? `3:100062:${(grade + 1) * 10}` : '0',
    })),
  ),
} satisfies Samples
