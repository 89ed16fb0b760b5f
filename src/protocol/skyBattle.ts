import type { FightResult } from './battle'
import type { PlayerSummary } from './master'
import type { RankEntry } from './rank'
import type { PlayTimes } from './system'
import type { Duel } from './video'

/** The ladder, which is played across servers. */
export const SkyBattleMsg = {
  DATA_REQ: '30000.1',
  DATA_REC: '30000.2',
  FIGHT_REQ: '30000.3',
  FIGHT_REC: '30000.4',
  MEM_REQ: '30000.5',
  ONEKEY_REQ: '30000.6',
  ONEKEY_REC: '30000.7',
  RANK_REQ: '30000.8',
  RANK_REC: '30000.9',
  ADMIRE_REQ: '30000.10',
  ADMIRE_REC: '30000.11',
  RECORD_REQ: '30000.12',
  RECORD_REC: '30000.13',
  MYRANK_REQ: '30000.14',
  MYRANK_REC: '30000.15',
} as const satisfies Record<string, keyof SkyBattleBodies>

export interface SkyBattleData {
  startTime: number
  overTime: number
  /** Whether the player may take part. */
  isAllow: boolean
  /** His place from 1 on, -1 for none. */
  rank: number
  playTimes: PlayTimes
  /** The places that he has given a thumb today. */
  admired: number[]
  /** Whom he may challenge, the last place first. */
  list: { rank: number; ms: PlayerSummary }[]
}

/** A fight on the ladder, with the places that both sides had before. */
export type SkyBattleRecord = Duel & { ranks: [a: number, b: number] }

export interface SkyBattleBodies {
  '30000.1': undefined
  '30000.2': { data: SkyBattleData }
  '30000.3': { ladderLevel: number }
  /** `rank` is the player's place after the fight. */
  '30000.4': FightResult & { rank: number }
  '30000.5': undefined
  '30000.6': undefined
  '30000.7': { data: PlayTimes }
  '30000.8': { count: number }
  /** Each tells its own place, from 1 on. */
  '30000.9': { msList: (RankEntry & { myRank: number })[] }
  '30000.10': { rank: number }
  '30000.11': { data: number[] }
  '30000.12': undefined
  /** The player's own fights, and those of the best. */
  '30000.13': { myData?: SkyBattleRecord[]; allData?: SkyBattleRecord[] }
  '30000.14': undefined
  '30000.15': { myRank: number }
}
