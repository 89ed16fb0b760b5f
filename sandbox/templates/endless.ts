/*
 * Builds the tables of a climb through numbered stages, with blessings and rank rewards. Loading
 * it also appends one enemy side per stage to the arrays that battle exports, and each battleId
 * names such a side.
 */
import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { enemies, guardsAt } from './battle'
import { tiers } from './tiers'

/**
 * The last stage asks guardsAt for step 189.3, beyond 70 and 160, where power rises faster.
 */
const STAGES = 200

/** Blessings: picture, what they say, the attribute that they add to and how many per cent, how much they heal, how many they wake. */
const blessings: [icon: number, desc: string, boost: string, heal: number, revive: number][] = [
  [1, '全员攻击+5%', '3:5', 0, 0],
  [8, '全员生命+5%', '1:5', 0, 0],
  [2, '全员防御+10%', '4:10', 0, 0],
  [7, '全员速度+5%', '2:5', 0, 0],
  [4, '全员恢复20%生命', '', 20, 0],
  [4, '全员恢复30%生命', '', 30, 0],
  [4, '全员恢复50%生命', '', 50, 0],
  [10, '复活一名阵亡英雄', '', 0, 1],
]

/**
 * Stage 1 aims at step 50: 4600 + 14 * 48 ** 2 + 5600 = 42456 power for five guards. Only every
 * fifth stage has a firstRwd, its second amount growing from 20 at stage 5 to 59 at stage 200.
 */
export const endless = {
  ENDLESS: Array.from({ length: STAGES }, (_, i) => ({
    id: i + 1,
    rwd: `0:0:${2000 + 200 * i}#0:4:${1000 + 50 * i}#3:100001:${5 + Math.floor(i / 8)}`,
    firstRwd: (i + 1) % 5 ? '' : `3:100022:1#0:1:${20 + Math.floor(i / 5)}`,
    battleId: enemies(FuncId.ENDLESS, i + 1, { power: guardsAt(50 + 0.7 * i) }),
  })),
  ENDLESS_BUFF: blessings.map(([icon, desc, boost, heal, revive], i) => ({ id: i + 1, icon: `buff${icon}`, desc, boost, heal, revive })),
  ENDLESS_RANK_RWD: tiers(n => `0:1:${50 * n}#3:100022:${n}`),
  ENDLESS_RWD_SHOW: [
    { id: 1, rwd: '3:100022:1#0:1:20' },
    { id: 2, rwd: '0:0:2000#0:4:1000#3:100001:5' },
    { id: 3, rwd: '0:1:300#3:100022:6' },
  ],
} satisfies Samples
