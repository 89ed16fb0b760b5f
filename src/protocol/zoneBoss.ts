import type { FightResult } from './battle'
import type { RankEntry, RankReply } from './rank'
import type { PlayTimes } from './system'

export const ZoneBossMsg = {
  DATA_REC: '1016.1',
  FB_REC: '1016.2',
  FIGHT_REQ: '1016.5',
  FIGHT_OVER_REC: '1016.6',
  GET_HP_RWD_REQ: '1016.7',
  BUFF_ADD_REQ: '1016.8',
  BOSS_HP_REQ: '1016.11',
  BOSS_HP_REC: '1016.12',
  BOSS_HURT_RANK_REQ: '1016.13',
  BOSS_HURT_RANK_REC: '1016.14',
} as const satisfies Record<string, keyof ZoneBossBodies>

/** One of the line, by its row. */
export interface ZoneBoss {
  id: number
  /** Its day has not come. */
  isLock: boolean
  /** The server has beaten it. */
  isBeHit: boolean
  /** Its day is past, and it still stood. */
  isOver: boolean
}

export interface ZoneBossBodies {
  /** Moments in ms of server time; `buff` is the level of the player's bonus on attack, until `buffTime`. */
  '1016.1': { data: { endTime: number; playTimes: PlayTimes; buff: number; buffTime: number } }
  /** `cur` is today's boss, `hp` what is left of his health, from 0 to 1; `hurt` the player's damage of the day; `chests` are claimed, by their places. */
  '1016.2': { data: { bosses: ZoneBoss[]; cur: number; hp: number; hurt: number; chests: number[]; top: RankEntry[] } }
  '1016.5': undefined
  '1016.6': FightResult & { hurt: number }
  '1016.7': { index: number }
  '1016.8': undefined
  '1016.11': undefined
  '1016.12': { id: number; hp: number }
  '1016.13': { limit: number }
  '1016.14': RankReply
}
