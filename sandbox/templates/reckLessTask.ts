import type { Samples } from '../../src/protocol/tables'
import { FuncId } from '../../src/protocol/FuncId'
import { enemies } from './battle'

const names = ['莽荒试炼', '洪荒试炼'],
  volumes = ['卷一', '卷二'],
  STAGES = 5
/** By activity and volume: star and level of the first stage's heroes, by how many levels they rise, and about how strong they are. */
const strengths: [star: number, level: number, rise: number, power: number, more: number][] = [
  [5, 15, 6, 11000, 5000],
  [6, 45, 6, 38000, 7000],
  [6, 40, 6, 34000, 7000],
  [7, 70, 6, 75000, 14000],
]
/** How much each grade strengthens all heroes, in per cent. */
const GRADES = [20, 40, 60]

export const reckLessTask = {
  RECK_LESS_TASK_BASE: names.map((name, i) => ({ id: i + 1, funId: FuncId.RECK_LESS_TASK + i, name })),
  RECK_LESS_TASK_LEVEL_BASE: names.flatMap((_, i) =>
    volumes.map((name, v) => ({
      id: i * 10 + v + 1,
      actGroup: i + 1,
      levelGroup: v + 1,
      name,
      unlock: v + 1 < volumes.length ? '0:1:100' : '',
    })),
  ),
  RECK_LESS_TASK_LEVEL: strengths.flatMap(([star, level, rise, power, more], group) =>
    Array.from({ length: STAGES }, (_, i) => {
      const activity = Math.floor(group / volumes.length),
        worth = group * STAGES + i + 1,
        fightId = enemies(FuncId.RECK_LESS_TASK + activity, worth, { star, level: level + i * rise })
      return {
        id: worth,
        level: i + 1,
        levelGroup: 1 + (group % volumes.length),
        fightId,
        // what is given up first is worth most
        rwd1: `3:100022:${1 + Math.floor(worth / 8)}`,
        buff1: GRADES[0],
        rwd2: `0:1:${20 + 5 * worth}`,
        buff2: GRADES[1],
        rwd3: `3:100001:${50 * worth}`,
        buff3: GRADES[2],
        rwd4: `0:0:${20000 * worth}`,
        buff4: 0,
        heroId: fightId * 10,
        power: power + i * more,
        actGroup: activity + 1,
      }
    }),
  ),
} satisfies Samples
