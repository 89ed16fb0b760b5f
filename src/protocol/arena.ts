import type { FightResult } from './battle'
import type { PlayerSummary } from './master'
import type { Duel, Team } from './video'

export const ArenaMsg = {
  ARENA_DATA_ASK: '90.1',
  ARENA_DATA_REC: '90.2',
  ARENA_FIGHTLIST_ASK: '90.3',
  ARENA_FIGHTLIST_REC: '90.4',
  ARENA_FIGHT_ASK: '90.5',
  ARENA_OVERDATA_REC: '90.8',
  ARENA_PRIZE_ASK: '90.11',
  ARENA_PRIZE_REC: '90.12',
  ARENA_THUMB_ASK: '90.13',
  ARENA_THUMB_REC: '90.14',
  ARENA_PROP_REQ: '90.15',
  ARENA_PROP_REC: '90.16',
} as const satisfies Record<string, keyof ArenaBodies>

export interface ArenaData {
  points: number
  /** The place in the ranking from 0 on, -1 for none. */
  rank: number
  /** Challenges of today that cost nothing any more, and tickets bought today. */
  free: number
  bought: number
  /** Challenges of this week, and the chests that were taken for them. */
  week: number
  chests: number[]
  seasonStart: number
  seasonEnd: number
  /** Whom the player has given a thumb today, and how often he got one. */
  admired: string[]
  admiredTimes: number
  /** The newest first; `change` is that of the player's points. */
  records: (Duel & { change: number })[]
}

/** Whom the player may challenge. */
export type ArenaFoe = Team & { points: number }

/** How a fight of the arena ended. Side A is the player, who has challenged. */
export interface ArenaResult {
  /** 1 when side A has won. */
  winner: number
  ma: PlayerSummary
  mb: PlayerSummary
  pointsA: number
  pointsB: number
  pointsChangeA: number
  pointsChangeB: number
  reward: FightResult['reward']
}

export interface ArenaBodies {
  '90.1': undefined
  '90.2': { data: ArenaData }
  '90.3': undefined
  '90.4': { list: ArenaFoe[] }
  '90.5': { _idHex: string }
  '90.8': ArenaResult
  /** A chest, by the id of its row. */
  '90.11': { id: number }
  /** A thumb for a place of the ranking that was sent last, from 0 on. */
  '90.13': { index: number }
  '90.15': { num: number }

  /** "90.2" follows every change: neither side has a use for these. */
  '90.12': undefined
  '90.14': undefined
  '90.16': undefined
}
