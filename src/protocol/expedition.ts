import type { FightResult } from './battle'
import type { Health } from './endless'
import type { AidHero } from './friend'
import type { HeroRecord } from './items'
import type { PlayerSummary } from './master'
import type { VideoEntry } from './video'

export const ExpeditionMsg = {
  DATA_REQ: '89.1',
  DATA_REC: '89.2',
  DIFF_CHOSE_REQ: '89.3',
  DIFF_CHOSE_REC: '89.4',
  ENEMY_REQ: '89.5',
  ENEMY_REC: '89.6',
  BATTLE_REQ: '89.7',
  BATTLE_RESULT_REC: '89.8',
  GET_CHEST_REQ: '89.9',
  GET_CHEST_REC: '89.10',
  GET_VIDEO_REQ: '89.11',
  GET_VIDEO_REC: '89.12',
} as const satisfies Record<string, keyof ExpeditionBodies>

export interface ExpeditionBodies {
  '89.1': undefined
  '89.2': {
    data: {
      /** The difficulty of this cycle, 0 before it is chosen. */
      diff: number
      /** The highest difficulty ever cleared wholly, and the highest level cleared in this cycle. */
      passDiff: number
      passLevel: number
      /** Of the player's heroes and of those he hired. */
      hp: Health
      /** Of the enemies that were hurt, by level and template. */
      foes: Record<number, Record<number, number>>
      hired: AidHero[]
      /** Rows whose chest was taken. */
      chests: number[]
      /** What the expedition has paid today, an item string. */
      today: string
    }
  }
  '89.3': { difficulty: number }
  '89.4': { difficulty: number }
  '89.5': { combatNum: number }
  /** Without a number these tell of the level that was asked for last. */
  '89.6': { combatNum?: number; sideB: { ms: PlayerSummary; hs: HeroRecord[] } }
  '89.7': { combatNum: number }
  '89.8': FightResult & { combatNum: number }
  '89.9': { id: number }
  '89.10': { id: number }
  '89.11': { combatNum: number }
  '89.12': { combatNum?: number; list: VideoEntry[] }
}
