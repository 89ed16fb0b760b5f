import type { HeroBg, HeroRecord } from './items'

export const MasterMsg = {
  INIT_INFO_REQ: '2.1',
  INIT_COMPLETE_REC: '2.2',
  ID_HEX_REQ: '2.3',
  ID_HEX_REC: '2.4',
  CREATE_MASTER_REQ: '2.10',
  CREATE_MASTER_REC: '2.11',
  SYS_CONFIG_REQ: '2.20',
  SYS_CONFIG_REC: '2.21',
  PROFILE_INFO_REQ: '2.30',
  PROFILE_INFO_REC: '2.31',
  WALLET_REQ: '2.40',
  WALLET_REC: '2.41',
  VIP_DATA_REQ: '2.50',
  VIP_DATA_REC: '2.51',
  VIP_BUY_GIFT_REQ: '2.52',
  VIP_GET_DAILY_REQ: '2.53',
  ACTIVITY_REQ: '2.60',
  ACTIVITY_REC: '2.61',
  STATUS_REC: '2.70',
  NOTE_BOOK_REQ: '2.90',
  NOTE_BOOK_REC: '2.91',
  NOTE_BOOK_WRITE_REQ: '2.92',
  LEVEL_EXP_REC: '2.100',
  LEVEL_UP_RWD_REC: '2.101',
  PAY_DATA_REC: '2.110',
  ARCHIVE_REC: '2.121',
  OPEN_FUN_LIST_REC: '2.1000',
  NEW_FUN_OPEN_REC: '2.1001',
  DETAIL_REQ: '2.2001',
  DETAIL_REC: '2.2002',
  SNAPSHOT_REQ: '2.2003',
  SNAPSHOT_REC: '2.2004',
  CP_REC: '2.9001',
} as const satisfies Record<string, keyof MasterBodies>

export interface Profile {
  name: string
  /** 0 male, 1 female. */
  gender: number
  avatarId: number
  titleId: number
  headIcon: number
  headFrame: number
  province: number
  city: number
  /** In ms; 0 until the first change of the name, which is free. */
  modifyNameTime: number
}

export interface Wallet {
  /** Copper. */
  m0: number
  /** Ingots. */
  m1: number
  /** Bounty tokens. */
  m2: number
  heroExp: number
  heroAsh: number
  friendship: number
  crystal: number
  leaf: number
  ladderScore: number
  p0: number
  p1: number
  p2: number
  p3: number
  p4: number
}

/** Where the wallet keeps each currency, by its `WealthType`. */
export const walletFields: Record<number, keyof Wallet> = {
  0: 'm0',
  1: 'm1',
  2: 'm2',
  4: 'heroExp',
  5: 'friendship',
  6: 'heroAsh',
  7: 'crystal',
  8: 'leaf',
  10: 'p0',
  11: 'p1',
  12: 'p2',
  13: 'p3',
  14: 'p4',
  18: 'ladderScore',
}

export interface VipData {
  level: number
  point: number
  /** Levels whose privilege gift was bought. */
  gifts: number[]
  /** Today's welfare was taken. */
  daily: boolean
}

/** A player as others see it in lists. */
export interface PlayerSummary {
  _idHex: string
  profile: Profile
  level: number
  vip: number
  power: number
  online: boolean
  /** Empty without a guild. */
  guildName: string
  srv: { code: string; index: number }
}

/** A player as the player card shows it. */
export interface PlayerDetail extends PlayerSummary {
  guild: { guildName: string }
  /** The main line-up in the order of its slots; an empty slot is null. */
  fighters: (HeroRecord | null)[]
  heroBgList: HeroBg[]
}

export interface MasterBodies {
  /** The server answers with all the player's data, then "2.2". */
  '2.1': undefined
  '2.2': undefined
  '2.3': undefined
  '2.4': { _idHex: string }
  '2.10': { name: string; gender: number }
  /** A result other than 0 refuses the name and says why in `note`; otherwise the new role's data follow. */
  '2.11': { result: number; note: string }
  '2.30': undefined
  '2.31': { data: Profile }
  '2.40': undefined
  '2.41': { data: Wallet }
  '2.50': undefined
  '2.51': { data: VipData }
  '2.52': { level: number }
  '2.53': undefined
  '2.60': undefined
  /** Points of the daily and the weekly tasks. */
  '2.61': { active: number; weekActive: number }
  '2.90': undefined
  /** Small things that the client remembers about itself, by its own keys. */
  '2.91': { data: Record<string, number> }
  '2.92': { key: string; value: number }
  '2.100': { level: number; exp: number }
  /** `rwd` is an item string. */
  '2.101': { oldLevel: number; newLevel: number; rwd: string }
  /** The total paid. */
  '2.110': { data: { sum: number } }
  '2.121': { data: { createTime: number; loginDays: number } }
  '2.2001': { _idHex: string; srvCode: string }
  '2.2002': { detail: PlayerDetail }
  '2.2003': { _idHex: string; zoneCode: string }
  '2.2004': { snapshot: PlayerSummary }
  '2.9001': { cp: number }

  /** So far neither side has a use for these. */
  '2.20': undefined
  '2.21': undefined
  '2.70': undefined
  '2.1000': undefined
  '2.1001': undefined
}
