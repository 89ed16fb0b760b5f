import type { BattleScript, FightResult } from './battle'
import type { ItemCount } from './items'

export const AdventureMsg = {
  LAUNCH_BATTLE_REQ: '7.1',
  BATTLE_RESULT_REC: '7.6',
  GET_HANG_RWD_REQ: '7.7',
  GET_HANG_RWD_REC: '7.8',
  GET_TG_RWD_REQ: '7.9',
  INFO_REQ: '7.10',
  INFO_REC: '7.11',
  QUICK_REQ: '7.21',
  QUICK_TIMES_REC: '7.22',
  HANG_BATTLE_REQ: '7.31',
  HANG_BATTLE_REC: '7.32',
  LOOK_HANG_RWD_REQ: '7.41',
  LOOK_HANG_RWD_REC: '7.42',
  ADV_RWDEX_REQ: '7.50',
} as const satisfies Record<string, keyof AdventureBodies>

/** Here the record comes first. */
export const OnlineRewardMsg = {
  ON_LINE_RWD_REC: '35.1',
  ON_LINE_RWD_REQ: '35.2',
} as const satisfies Record<string, keyof AdventureBodies>

export interface AdventureInfo {
  /** The highest stage cleared, 0 before the first. */
  missionId: number
  /** In ms of server time. */
  lastHangGotTime: number
  /** Ms that pay at most. */
  maxHangTime: number
  /** The rows of the clear rewards that were taken. */
  tgRwds: number[]
  /** The last stage whose extra reward was taken. */
  rwdEx: number
}

/** What idle time has paid. */
export interface Profit {
  /** That of quick fights, if it was one. */
  funcId?: number
  /** Of the player, afterwards. */
  level: number
  exp: number
  /** The minutes that were paid. */
  times: number
  reward: { items: ItemCount[] }
}

/** The quick fights that are left today, and the price of the next as an item string, empty when it is free. */
export interface QuickTimes {
  free: number
  buy: number
  cost: string
  /** Whether the player has bought more of them. */
  privilege: boolean
}

export interface AdventureBodies {
  /** A fight against the boss of the next stage. */
  '7.1': undefined
  '7.6': FightResult & { missionId: number }
  /** Takes what idle time has earned; "7.11" comes before the answer. */
  '7.7': undefined
  '7.8': Profit
  /** A clear reward, by its row; "7.11" answers. */
  '7.9': { id: number }
  '7.10': undefined
  '7.11': AdventureInfo
  /** Two hours of idle time at once; "7.8" answers. */
  '7.21': undefined
  '7.22': QuickTimes
  /** A fight to watch while idle. */
  '7.31': undefined
  '7.32': { play: BattleScript }
  /** What "7.7" would bring now. */
  '7.41': undefined
  '7.42': { reward: { items: ItemCount[] } }
  /** The next extra reward; "7.11" answers. */
  '7.50': undefined

  /** Gifts for time online, by their rows: taken (0), to be taken (1), still to come (2); and when the next one is earned, 0 for never. */
  '35.1': { states: Record<number, 0 | 1 | 2>; nextTime: number }
  '35.2': { id: number }
}
