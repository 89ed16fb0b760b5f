import type { ItemCount } from './items'

/** Prayers for destiny souls. */
export const MingGePrayMsg = {
  DATA_REC: '25.2',
  PRAY_REQ: '25.3',
  PRAY_REC: '25.4',
  SERVER_LOG_REQ: '25.5',
  SERVER_LOG_REC: '25.6',
  TMP_BAG_REC: '25.10',
  PRIZE_REQ: '25.11',
  ZAWU_REQ: '25.12',
} as const satisfies Record<string, keyof MingGePrayBodies>

/** What somebody found, and at which level of prayer. */
export interface Prayer {
  name: string
  level: number
  item: ItemCount
  time: number
}

/** Where the player's prayers stand. */
export interface PrayerState {
  /** The one that is lit, 1 to 4. */
  level: number
  /** Prayers of today that cost nothing. */
  free: number
  /** Since the last prize; `prize` tells how many bring the next one, and what that is. */
  times: number
  prize: { times: number; rwd: string }
}

export interface MingGePrayBodies {
  '25.2': PrayerState
  '25.3': undefined
  /** What was found, and the level at which was prayed. */
  '25.4': { level: number; item: ItemCount }
  '25.5': undefined
  /** The newest first. */
  '25.6': { own: Prayer[]; server: Prayer[] }
  /** All finds that wait to be taken. */
  '25.10': { items: ItemCount[] }
  '25.11': undefined
  /** Sells the plainest souls, or takes everything into the bag. */
  '25.12': { sell: boolean }
}
