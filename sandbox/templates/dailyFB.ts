import { FuncId } from '../../src/protocol/FuncId'
import type { Sample, Samples } from '../../src/protocol/tables'
import { enemies, guardsAt } from './battle'

const LEVELS = 12
/** What each dungeon pays, n times as much: copper, experience, pieces of another fairy on each level, stones for grades, runes and charms. */
const prizes: ((n: number, level: number) => string)[] = [
  n => `0:0:${20000 * n}`,
  n => `0:4:${15000 * n}`,
  (n, level) => `8:${1 + ((level - 1) % 10)}:${2 + n}`,
  n => `3:100001:${30 * n}`,
  (n, level) => `5:${Math.min(4, 1 + Math.floor(level / 3))}:${1 + Math.ceil(n / 4)}#3:100025:${2 + n}`,
]
const numerals = '一二三四五六七八九十'

export const dailyFB = {
  DAILYFB: prizes.flatMap((prizeOf, i) =>
    Array.from({ length: LEVELS }, (_, j): Sample<'DAILYFB'> => {
      const type = i + 1,
        level = j + 1,
        power = guardsAt(9 + 1.7 * j ** 1.9)
      return {
        id: type * 100 + level,
        type,
        level,
        name: `第${level > 10 ? `十${numerals[j - 10]}` : numerals[j]}重`,
        hardType: 1 + Math.floor(j / 2),
        // a row has room for two things
        firstPrize: `${prizeOf(2 * level, level).split('#')[0]}#0:1:${10 + 2 * level}`,
        mopUpPrize: prizeOf(level, level),
        mopUpPrice: '0:1:50',
        openLevel: 12 + 4 * level,
        openPower: level > 1 ? Math.round(0.9 * power) : 0,
        battleId: enemies(FuncId.DAILY_FB + type, level, { power }),
      }
    }),
  ),
} satisfies Samples
