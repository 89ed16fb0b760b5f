import type { Act, Packs, Quests } from './offer'

/** Numbers among which one is drawn each day. */
export const KoiFishMsg = {
  DATA_REC: '1011.1',
  NUM_REQ: '1011.2',
  SRV_DATA_REQ: '1011.3',
  SRV_DATA_REC: '1011.4',
  NUM_REC: '1011.5',
} as const satisfies Record<string, keyof LuckBodies>

export const GoldenEggMsg = {
  DATA_REC: '1008.1',
  EGG_REQ: '1008.2',
  EGG_REC: '1008.3',
  BUY_REQ: '1008.4',
} as const satisfies Record<string, keyof LuckBodies>

/** For a time prayers bring rare souls more often. */
export const SoulUpMsg = {
  DATA_REC: '1020.1',
  PROP_REQ: '1020.2',
  PRIZE_REQ: '1020.3',
  TIMES_REC: '1020.4',
} as const satisfies Record<string, keyof LuckBodies>

/** A number of the koi draw; each can be `changed` once. `draw`: the day in which it takes part. */
export interface KoiNumber {
  num: number
  changed: boolean
  draw: number
}

export interface LuckBodies {
  '1011.1': Act & { nums: KoiNumber[] }
  '1011.2': { index: number; num: number }
  '1011.3': undefined
  /** `names`: rows of four, one for each prize. */
  '1011.4': { drawTime: number; drawn?: number; names: string[][] }
  '1011.5': { index: number; num: number }

  /** Yuan paid and ingots spent in this run, the chances left, and those bought today. */
  '1008.1': Act & { rmb: number; m1: number; times: number; bought: number }
  /** One egg, or ten. */
  '1008.2': { type: 1 | 2 }
  '1008.3': { rwds: string[] }
  '1008.4': undefined

  /** Prayers of this run, and the copper that comes back at its end. */
  '1020.1': Act & Quests & Packs & { times: number; m0: number }
  '1020.2': { tid: number }
  '1020.3': { tid: number }
  '1020.4': { times: number; m0: number }
}
