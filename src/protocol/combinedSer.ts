import type { Days, Offer, Packs, Quests } from './offer'

/** Events after servers were joined. */
export const CombinedSerMsg = {
  DATA_REC: '1102.1',
  SRVDATA_REQ: '1102.2',
  SRVDATA_REC: '1102.3',
  TARGET_DATA_REC: '1102.10',
  TARGET_PRIZE_REQ: '1102.11',
  REPAY_DATA_REC: '1102.20',
  REPAY_PRIZE_REQ: '1102.21',
  SHOP_DATA_REC: '1102.30',
  SIGN_DATA_REC: '1102.40',
  SIGN_PRIZE_REQ: '1102.41',
} as const satisfies Record<string, keyof CombinedSerBodies>

/** A gift for all who play on servers that were joined. */
export const HefuGiftMsg = { RWD_DATA_REC: '36.1', GET_RWD_REQ: '36.2' } as const satisfies Record<string, keyof CombinedSerBodies>

/** `paid`: yuan of the day. */
export interface Repay extends Offer {
  paid: number
  got: boolean
}

export interface CombinedSerBodies {
  /** The tasks of the player. */
  '1102.1': Quests
  '1102.2': undefined
  /** The points of the whole server. */
  '1102.3': { point: number }
  '1102.10': Quests
  '1102.11': { tid: number }
  '1102.20': Repay
  '1102.21': undefined
  '1102.30': Packs
  '1102.40': Days
  '1102.41': { day: number }

  '36.1': Offer & { rwd: string; got: boolean }
  '36.2': undefined
}
