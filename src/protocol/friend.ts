import type { HeroRecord } from './items'
import type { PlayerSummary } from './master'

export const FriendMsg = {
  FRIEND_DATA_REC: '10.0',
  FRIEND_SEARCH_ASK: '10.1',
  FRIEND_SEARCH_REC: '10.2',
  FRIEND_SEND_ASK: '10.3',
  FRIEND_SEND_REC: '10.4',
  FRIEND_SENDER_HANDLE: '10.5',
  FRIEND_SENDER_REM: '10.6',
  FRIEND_ADD_REC: '10.7',
  FRIEND_REM_ASK: '10.8',
  FRIEND_REM_REC: '10.9',
  FRIEND_GIFT_SEND: '10.10',
  FRIEND_GIFT_ADD: '10.11',
  FRIEND_GIFT_GET: '10.12',
  FRIEND_GIFT_REM: '10.13',
  GIFT_UPDATE_REC: '10.19',
  FRIEND_RECOMMEND_ASK: '10.20',
  FRIEND_RECOMMEND_REC: '10.21',
  MY_AID_HERO_SUBMIT_REQ: '10.30',
  MY_AID_HERO_SUBMIT_REC: '10.31',
  AID_ME_HERO_LIST_REQ: '10.32',
  AID_ME_HERO_LIST_REC: '10.33',
  HIRE_HERO_REQ: '10.34',
  HIRE_HERO_REC: '10.35',
  CANCEL_HIRE_HERO_REQ: '10.36',
  CANCEL_HIRE_HERO_REC: '10.37',
  MY_AID_HERO_UPDATE_REC: '10.39',
  FRIEND_LIST_CHANGE: '10.40',
  FRIEND_GIFT_SEND_REC: '10.101',
} as const satisfies Record<string, keyof FriendBodies>

/** A hero that is lent for the fights of a function. */
export interface AidHero {
  funcId: number
  hero: HeroRecord
  /** Whose it is, where it is not the player's own. */
  friendName?: string
}

export interface Friend {
  it: PlayerSummary
}

/** Somebody asks to become a friend. */
export interface FriendApply {
  applicant: PlayerSummary
}

/** Friendship points that somebody gives. */
export interface FriendGift {
  _idHex: string
  it: PlayerSummary
  num: number
}

export interface FriendData {
  list: Friend[]
  apply: { items: FriendApply[] }
  gift: { items: FriendGift[] }
}

export interface FriendBodies {
  '10.0': { data: FriendData }
  /** A part of a name is enough. */
  '10.1': { name: string }
  '10.2': { items: PlayerSummary[] }
  '10.3': { _idHex: string }
  '10.4': { item: FriendApply }
  '10.5': { applicantIdHex: string; ok: boolean }
  '10.6': { applicantIdHex: string }
  '10.7': { friend: Friend }
  '10.8': { tarIdHex: string }
  '10.9': { _idHex: string }
  '10.10': { ids: string[] }
  '10.11': { item: FriendGift }
  /** Without an id it takes all. */
  '10.12': { giftIdHex?: string }
  '10.13': { _idHexList?: string[] }
  '10.19': { gift: FriendGift }
  '10.20': undefined
  '10.21': { items: PlayerSummary[] }
  '10.30': { funcId: number; heroIdHex: string }
  '10.31': { item: AidHero }
  '10.32': { funcId: number }
  '10.33': { funcId: number; items: AidHero[] }
  '10.34': { funcId: number; heroIdHex: string }
  '10.35': { funcId: number; aid: AidHero }
  '10.36': { funcId: number; heroIdHex: string }
  '10.37': { funcId: number }
  /** A hero that the player lends, when he enters. */
  '10.39': { aid: AidHero }
  '10.40': { updates: Friend[] }
  /** Who got points from the player today. */
  '10.101': { ids: string[] }
}
