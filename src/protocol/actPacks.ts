import type { Act, Bought, Packs, Quests } from './offer'

/** The packs of each day. */
export const DailyLimitMsg = { DATA_REC: '1006.1' } as const satisfies Record<string, keyof ActPacksBodies>

/** Packs that the whole server buys: own purchases and milestones, then those of all. */
export const ActZoneLimitMsg = {
  MYDATA_REC: '1007.1',
  SRVDATA_REC: '1007.2',
  PRIZE_REQ: '1007.3',
  PRIZE_M1_REQ: '1007.4',
} as const satisfies Record<string, keyof ActPacksBodies>

/** Packs whose contents the player chooses. */
export const ActPersonMsg = { DATA_REC: '1019.1', SET_PRIZE_REQ: '1019.2' } as const satisfies Record<string, keyof ActPacksBodies>

/** Offers that grow dearer with each purchase of a day. */
export const SuperGiftMsg = { SUPER_GIFT_REC: '1014.1', SUPER_GIFT_REQ: '1014.2' } as const satisfies Record<string, keyof ActPacksBodies>

/** Skins for a time. */
export const LimitSkinMsg = { DATA_REC: '1018.1', PLAY_REQ: '1018.2', PLAY_REC: '1018.3' } as const satisfies Record<
  string,
  keyof ActPacksBodies
>

/** The shop of those who collect what idle fights drop. */
export const HangDropMsg = {
  DATA_REC: '1001.1',
  BUY_REQ: '1001.2',
  UPDATE_NUM_REC: '1001.3',
} as const satisfies Record<string, keyof ActPacksBodies>

export interface PickedPack extends Bought {
  /** The prize rows that the player has chosen. */
  picks: number[]
}

export interface ActPacksBodies {
  '1001.1': Act & Packs
  '1001.2': { tid: number; num: number }
  '1001.3': { item: Bought }

  '1006.1': Act & Packs

  '1007.1': Act & Packs & Quests
  '1007.2': Act & Packs
  /** Takes the reward of a milestone. */
  '1007.3': { tid: number }
  /** Buys a pack for ingots. */
  '1007.4': { tid: number }

  /** Purchases of the day, by tab. */
  '1014.1': Act & { times: Record<number, number> }
  '1014.2': { tab: number }

  '1018.1': Act & Packs
  '1018.2': { skinId: number }
  '1018.3': { replayIdHex: string }

  '1019.1': Act & { items: PickedPack[] }
  '1019.2': { tid: number; picks: number[] }
}
