import type { PlayerSummary } from './master'
import type { Act, Bought, Packs } from './offer'

/** Modules 1021 to 1026: seven days' packs, week shop, exchange of heroes, secret box, activity shop, lucky draw; 6030: totem shop. */
export const ActivityMsg = {
  SEVENDAY_REC: '1021.1',
  WEEK_SHOP_REC: '1022.1',
  WEEK_SHOP_BUY_REQ: '1022.2',
  TIMECHANGE_HERO_REQ: '1023.1',
  TIMECHANGE_DATA_REC: '1023.2',
  TIMECHANGE_SAVE_REQ: '1023.3',
  TIMECHANGE_SHOP_REC: '1023.4',
  SECRET_DATA_REC: '1024.1',
  SECRET_SET_REQ: '1024.2',
  SECRET_PRIZE_REQ: '1024.3',
  SECRET_SHOP_REC: '1024.4',
  SECRET_NEXT_REQ: '1024.5',
  SECRET_PRIZE_REC: '1024.6',
  ACTSHOP_DATA_REC: '1025.1',
  ACTSHOP_ONE_REC: '1025.2',
  ACTSHOP_PRIZE_REQ: '1025.3',
  LUCKYBAG_MYDATA_REC: '1026.1',
  LUCKYBAG_SRVDATA_REC: '1026.2',
  TOTEM_SHOP_REC: '6030.1',
  TOTEM_SHOP_BUY_REQ: '6030.2',
} as const satisfies Record<string, keyof ActivityBodies>

export interface HeroChangeData extends Act {
  /** A hero, and whom he would become: that waits for an answer. */
  change?: { heroIdHex: string; tid: number }
}

export interface SecretBox extends Act {
  /** The round, from 1 on. */
  turn: number
  /** The grand prize that was chosen for it, 0 for none. */
  pick: number
  /** The prize rows of the cards that lie open, by their places; 0 is the grand prize. */
  cards: Record<number, number>
  /** The grand prizes won so far. */
  got: number[]
}

/** A number of the lucky draw: `status` 1 has lost, 2 has won. */
export interface LuckyNumber {
  number: number
  status: number
}

export interface ActivityBodies {
  '1021.1': undefined
  '1022.1': Act & Packs
  '1022.2': { tid: number }

  '1023.1': { heroIdHex: string }
  '1023.2': HeroChangeData
  '1023.3': { save: boolean }
  '1023.4': Act & Packs

  '1024.1': SecretBox
  '1024.2': { tid: number }
  '1024.3': { place: number }
  '1024.4': Act & Packs
  '1024.5': undefined
  /** What lay under a card: a prize row, 0 for the grand prize. */
  '1024.6': { place: number; tid: number }

  '1025.1': Act & Packs
  '1025.2': { item: Bought }
  '1025.3': { tid: number }

  '1026.1': Act & Packs & { nums: LuckyNumber[] }
  /** `slots`: those that are unlocked. Before the draw there are no `wins`. */
  '1026.2': { sold: number; drawTime: number; slots: { ms?: PlayerSummary }[]; wins: number[] }

  '6030.1': Act & Packs
  '6030.2': { tid: number }
}
