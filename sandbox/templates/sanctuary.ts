import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { enemies, guardsAt } from './battle'

const volumes = ['卷一', '卷二', '卷三'],
  STAGES = 5
/** How far on the way through the game the first stage lies, and how much further each one after it. */
const FIRST = 70,
  MORE = 5

export const sanctuary = {
  SANCTUARY_BASE: volumes.map((name, i) => ({ id: i + 1, name, unlock: i + 1 < volumes.length ? '0:1:100' : '' })),
  SANCTUARY_LEVEL: Array.from({ length: volumes.length * STAGES }, (_, i) => {
    const power = guardsAt(FIRST + MORE * i),
      fightId = enemies(FuncId.SAINT, i + 1, { power })
    return {
      id: i + 1,
      level: 1 + (i % STAGES),
      sanId: 1 + Math.floor(i / STAGES),
      fightId,
      heroId: fightId * 10,
      power,
      prize: `3:100022:1#0:1:${20 + 2 * i}#3:100052:${5 + i}#0:0:${50000 + 10000 * i}`,
    }
  }),
} satisfies Samples
