import type { ItemCount } from './items'
import type { Duel, Team } from './video'

/** The championship. */
export const ChampionMsg = {
  DATA_REQ: '31.1',
  DATA_REC: '31.2',
  ROUND_REQ: '31.3',
  ROUND_REC: '31.4',
  MY_POSTION_REQ: '31.11',
  MY_POSTION_REC: '31.12',
  MY_POSTION_ENEMY_REC: '31.13',
  GUESS_POSTION_REQ: '31.21',
  GUESS_POSTION_REC: '31.22',
  GUESS_REQ: '31.23',
  MYGUESS_DATA_REC: '31.24',
  GUESS_PRIZE_REC: '31.25',
  THUMB_REQ: '31.41',
  THUMB_REC: '31.42',
  FIGHT_GROUP_REQ: '31.51',
  FIGHT_GROUP_REC: '31.52',
  FIGHT_MYGROUP_REQ: '31.53',
  FIGHT_MYGROUP_REC: '31.54',
  MY_DATA_REC: '31.100',
  MY_RESULTDATA_REC: '31.101',
} as const satisfies Record<string, keyof ChampionBodies>

/** A match of the championship. */
export interface Match extends Duel {
  /** 1 to 6 are the selection, 11 is the final. */
  round: number
  /** 0 to 3, and 4 for the page of the final. */
  group: number
  /** From 1 on, within round and group. */
  no: number
}

/** Copper that a guess costs, and how many there are in a season. */
export const GUESS = { price: 5000, times: 3 }

/** Which side of a match: that of `a` or that of `b`. */
export type MatchSide = 0 | 1

/** What came of a season for a player. */
export interface SeasonResult {
  /** His place from 0 on. */
  rank: number
  /** His matches, and those he has won. */
  round: number
  win: number
}

export interface ChampionBodies {
  '31.1': undefined
  /** Moments in ms. Matches are over at `overTime`, the season is told until `endTime`. */
  '31.2': { data: { period: number; round: number; openTime: number; overTime: number; endTime: number; nextTime: number } }
  '31.11': undefined
  /** The player's own side of his match. Without `side` he has none. */
  '31.12': { side?: Team; match?: Match }
  '31.13': { side: Team }
  '31.21': undefined
  /** The match that others guess on, what the player has said, and how often he still may. */
  '31.22': { match?: Match; sides?: [Team, Team]; guess?: MatchSide; left: number }
  /** Names the round too: meanwhile others may be fighting. */
  '31.23': { round: number; side: MatchSide }
  '31.24': { list: (Match & { guess: MatchSide; stake: ItemCount })[] }
  '31.25': { items: ItemCount[] }
  /** A thumb for a place of the ranking that was sent last, from 0 on. */
  '31.41': { index: number }
  '31.51': { group: number }
  '31.52': { group: number; list: Match[] }
  '31.53': undefined
  /** -1 for none. */
  '31.54': { group: number }
  /** The player in the championship: `rank` and the `best` ever from 0 on, -1 for none. */
  '31.100': {
    data: { joined: boolean; rank: number; best: number; points: number; admiredTimes: number; records: (Match & { points: number })[] }
  }
  '31.101': SeasonResult

  /** So far neither side has a use for these. */
  '31.3': undefined
  '31.4': undefined
  '31.42': undefined
}
