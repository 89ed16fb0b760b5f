import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { enemies, guardsAt } from './battle'
import { tiers } from './tiers'

const STAGES = 200

/** Blessings: what they say, what they add, how much they heal, how many they wake. */
const blessings: [desc: string, boost: number, heal: number, revive: number][] = [
  ['全员属性+1%', 1, 0, 0],
  ['全员属性+2%', 2, 0, 0],
  ['全员属性+3%', 3, 0, 0],
  ['全员属性+4%', 4, 0, 0],
  ['全员恢复20%生命', 0, 20, 0],
  ['全员恢复30%生命', 0, 30, 0],
  ['全员恢复50%生命', 0, 50, 0],
  ['复活一名阵亡英雄', 0, 0, 1],
  ['全员属性+1%，恢复15%生命', 1, 15, 0],
]

export const endless = {
  ENDLESS: Array.from({ length: STAGES }, (_, i) => ({
    id: i + 1,
    rwd: `0:0:${2000 + 200 * i}#0:4:${1000 + 50 * i}#3:100001:${5 + Math.floor(i / 8)}`,
    firstRwd: (i + 1) % 5 ? '' : `3:100022:${1 + Math.floor(i / 50)}#0:1:${50 + i}`,
    battleId: enemies(FuncId.ENDLESS, i + 1, { power: guardsAt(50 + 0.7 * i) }),
  })),
  ENDLESS_BUFF: blessings.map(([desc, boost, heal, revive], i) => ({ id: i + 1, icon: `buff${i + 1}`, desc, boost, heal, revive })),
  ENDLESS_RANK_RWD: tiers(n => `0:1:${100 * n}#3:100022:${n}`),
  ENDLESS_RWD_SHOW: [
    { id: 1, rwd: '3:100022:1#0:1:50' },
    { id: 2, rwd: '0:0:2000#0:4:1000#3:100001:5' },
    { id: 3, rwd: '0:1:600#3:100022:6' },
  ],
} satisfies Samples
