import type { HeroLock } from './items'

export const SystemMsg = {
  HEART_BEAT_REQ: '10000.0',
  /** Received, whatever its name says. */
  PLAYER_ONLINE_REQ: '10000.1',
  SERVER_STATUS_REC: '10000.3',
  HEART_BEAT_REC: '10000.10',
  NOTICE_REC: '10000.11',
  REWARD_REC: '10000.12',
  BULLETIN_REC: '10000.13',
  MINI_REWARD_REC: '10000.14',
  SHORTAGE_REC: '10000.15',
  LOCK_STATUS_REC: '10000.20',
  LOCK_CHANGE_REQ: '10000.21',
  BUY_PLAY_TIMES_REQ: '10000.40',
  BUY_PLAY_TIMES_REC: '10000.41',
  CROSS_TIME_REC: '10000.100',
} as const satisfies Record<string, keyof SystemBodies>

/** Tries of a function used today: the free and the bought ones, each under key 1. */
export interface PlayTimes {
  freeTimes?: Record<number, number>
  buyTimes?: Record<number, number>
}

export interface SystemBodies {
  '10000.0': undefined
  '10000.10': { timestamp: number }
  /** A friend came or went. */
  '10000.1': { _idHex: string; online: boolean }
  /** What becomes of the server. */
  '10000.3': { testEnded: boolean }
  /** A notice, short or long. */
  '10000.11': { text: string }
  /** Rewards to show; `rwd` is an item string. The bag learns of them by its own messages. */
  '10000.12': { rwd: string }
  /** A line that runs through the top bar. */
  '10000.13': { text: string }
  /** Rewards too small for a popup. */
  '10000.14': { rwd: string }
  /** A request failed for want of this item. */
  '10000.15': { type: number; tid: number }
  '10000.20': { lock: HeroLock & { ownerObjType: number; ownerIdHex: string } }
  '10000.21': { type: number; idHex: string; lock: boolean }
  '10000.40': { funcId: number; num?: number }
  '10000.41': { funcId: number; playTimes?: PlayTimes }
  /** The server's time, sent when its day changes. */
  '10000.100': { timestamp: number }
}
