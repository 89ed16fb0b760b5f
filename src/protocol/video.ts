import type { BattleSide, BattleStory } from './battle'
import type { PlayerSummary } from './master'

export const VideoMsg = {
  VIDEO_SELF_REQ: '110.1',
  VIDEO_SELF_REC: '110.2',
  VIDEO_SELF_LIKE_REC: '110.3',
  VIDEO_ADD_ONE_REC: '110.4',
  VIDEO_GROUP_TPYE_REQ: '110.5',
  VIDEO_GROUP_TPYE_REC: '110.6',
  VIDEO_DO_LIKE_REQ: '110.11',
  VIDEO_DO_LIKE_REC: '110.12',
  VIDEO_SHARE_REQ: '110.21',
  VIDEO_SHARE_REC: '110.22',
  VIDEO_PLAY_REQ: '110.31',
  VIDEO_PLAY_REC: '110.32',
  VIDEO_FAV_REQ: '110.41',
  VIDEO_FAV_REC: '110.42',
  CANCEL_VIDEO_FAV_REQ: '110.43',
  CANCEL_VIDEO_FAV_REC: '110.44',
} as const satisfies Record<string, keyof VideoBodies>

/** A fight that was kept, as lists show it. */
export interface VideoEntry {
  /** The list that it stands in. */
  group: number
  /** 1 for a favourite of the player's. */
  isCollect?: number
  /** The player may still like it. */
  isCanAdmire?: boolean
  data: {
    playedTimes: number
    sharedTimes: number
    admiredTimes: number
    replayProfile: ReplayProfile
  }
}

export interface ReplayProfile {
  replayIdHex: string
  /** 1 when side A has won. */
  winner: number
  A: BattleSide
  B: BattleSide
  /** The last round that was fought. */
  round: number
  roundMax: number
  story?: BattleStory
  /** In ms of server time. */
  createDate: number
  /** Ranks count from 0; negative without one. */
  extraA?: { rank: number }
  extraB?: { rank: number }
}

/** A fight between two players, as their records tell it. `a` has challenged. */
export interface Duel {
  /** In ms of server time. */
  time: number
  a: PlayerSummary
  b: PlayerSummary
  /** 0: `a`, 1: `b`; missing while it was not fought. */
  winner?: 0 | 1
  /** Missing when the fight is kept no more. */
  replayIdHex?: string
}

/** A player with the line-up that he fights with. */
export type Team = BattleSide & { ms: PlayerSummary }

type OfList = { group: number; replayIdHex: string }

export interface VideoBodies {
  '110.1': undefined
  /** The player's own fights and his favourites. */
  '110.2': { list: VideoEntry[] }
  /** How often others have liked the player's fights. */
  '110.3': { num: number }
  '110.4': { item: VideoEntry }
  '110.5': { group: number }
  '110.6': { group: number; list: VideoEntry[] }
  '110.11': OfList
  '110.12': { replayIdHex: string; num: number }
  '110.21': OfList & { channel: number }
  '110.22': { replayIdHex: string; num: number }
  '110.31': OfList
  '110.32': { replayIdHex: string; num: number }
  '110.41': OfList
  '110.42': { replayIdHex: string }
  '110.43': OfList
  '110.44': { replayIdHex: string }
}
