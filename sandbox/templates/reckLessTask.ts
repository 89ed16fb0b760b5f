import type { Samples } from '../../src/protocol/tables'
import { FuncId } from '../../src/protocol/FuncId'
import { enemies, guardsAt } from './battle'

const names = ['莽荒试炼', '洪荒试炼'],
  volumes = ['卷一', '卷二'],
  STAGES = 5
/** How far on the way through the game the first stage of each volume lies, by activity, and each one after it. */
const steps = [25, 60, 60, 110],
  MORE = 6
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
  RECK_LESS_TASK_LEVEL: steps.flatMap((step, group) =>
    Array.from({ length: STAGES }, (_, i) => {
      const activity = Math.floor(group / volumes.length),
        worth = group * STAGES + i + 1,
        power = guardsAt(step + MORE * i),
        fightId = enemies(FuncId.RECK_LESS_TASK + activity, worth, { power })
      return {
        id: worth,
        level: i + 1,
        levelGroup: 1 + (group % volumes.length),
        fightId,
        // what is given up first is worth most
        rwd1: i + 1 < STAGES ? '3:100021:2' : '3:100022:1',
        buff1: GRADES[0],
        rwd2: '0:1:10',
        buff2: GRADES[1],
        rwd3: `3:100001:${50 + 5 * (worth - 1)}`,
        buff3: GRADES[2],
        rwd4: `0:0:${20000 + 5000 * (worth - 1)}`,
        buff4: 0,
        heroId: fightId * 10,
        power,
        actGroup: activity + 1,
      }
    }),
  ),
} satisfies Samples
