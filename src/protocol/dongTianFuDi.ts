import type { FightResult } from './battle'

/** The domains, which earn while their owners are away. */
export const DongTianFuDiMsg = {
  SELF_DATA_REQ: '40000.11',
  SELF_DATA_REC: '40000.12',
  LEVEL_UP_REQ: '40000.21',
  LEVEL_UP_REC: '40000.22',
  SELF_GET_RWD_REQ: '40000.31',
  SELF_GET_RWD_REC: '40000.32',
  SELF_LOOK_RWD_REQ: '40000.41',
  SELF_LOOK_RWD_REC: '40000.42',
  MAP_DATA_REFRESH_REQ: '40000.1010',
  MAP_DATA_REFRESH_REC: '40000.1020',
} as const satisfies Record<string, keyof DongTianFuDiBodies>

/** The player's own domain. */
export interface Domain {
  currentLevel: number
  /** What it earns is counted from here. */
  lastHangGotTime: number
}

export interface DongTianFuDiBodies {
  '40000.11': undefined
  '40000.12': { data: Domain }
  '40000.21': undefined
  '40000.22': { currentLevel: number }
  '40000.31': undefined
  '40000.41': undefined
  /** What a claim would bring now. */
  '40000.42': { reward: FightResult['reward'] }
  /** The strongholds of another domain, by the first and the last of their ids. */
  '40000.1010': { from: number; to: number }

  /** So far neither side has a use for these. */
  '40000.32': undefined
  '40000.1020': undefined
}
