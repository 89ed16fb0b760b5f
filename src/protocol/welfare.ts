import type { Days, Offer } from './offer'

export const GoldMsg = {
  GOLG_BASE_ASK: '15.1',
  GOLG_BASE_REC: '15.2',
  GOLG_PRIZE_GET: '15.3',
} as const satisfies Record<string, keyof WelfareBodies>

export const SignMsg = {
  SIGN_PRIZE_ASK: '16.1',
  SIGN_PRIZEEXT_ASK: '16.2',
  SIGN_DATA_REC: '16.3',
} as const satisfies Record<string, keyof WelfareBodies>

export const SevenDayMsg = {
  DATA_REC: '23.1',
  GET_RWD_REQ: '23.2',
  GET_EXT_RWD_REQ: '23.3',
} as const satisfies Record<string, keyof WelfareBodies>

export const SevenDayPackMsg = {
  DATA_REC: '1101.1',
  SRV_DATA_REC: '1101.2',
} as const satisfies Record<string, keyof WelfareBodies>

export const FirstChargeMsg = {
  DATA_REC: '27.1',
  DATA_ONE_REC: '27.2',
  PRIZE_ONE_REQ: '27.3',
} as const satisfies Record<string, keyof WelfareBodies>

export const ShareMsg = {
  DATA_REC: '29.1',
  GET_RWD_REQ: '29.2',
} as const satisfies Record<string, keyof WelfareBodies>

/** The money tree: how often each of its boxes was used since the last refresh. */
export interface GoldTree {
  boxList: { id: number; num: number }[]
  lastRefreshTime: number
}

/** One of the two lines of the first recharge, with the prizes taken by their rows. */
export interface ChargeLine {
  type: 1 | 2
  active: boolean
  loginDays: number
  gotMap: Record<number, boolean>
  over: boolean
}

export interface WelfareBodies {
  '15.1': undefined
  '15.2': { data: GoldTree }
  '15.3': { boxId: number }

  '16.1': undefined
  /** Makes up the first missed day. */
  '16.2': undefined
  /** The day of the round, and those whose prizes were taken. */
  '16.3': Offer & { day: number; got: number[] }

  '23.1': Days
  '23.2': { day: number }
  /** Buys the day's offer for ingots. */
  '23.3': { day: number }
  '1101.1': Days
  '1101.2': Days

  '27.1': { firstCharge: { map: Record<1 | 2, ChargeLine> } }
  '27.2': { data: ChargeLine }
  '27.3': { tid: number }

  '29.1': Offer & { rwd: string; got: boolean }
  '29.2': undefined
}
