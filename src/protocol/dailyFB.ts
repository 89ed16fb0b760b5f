import type { FightResult } from './battle'
import type { PlayTimes } from './system'

export const DailyFBMsg = {
  DAILYFB_BASE_ASK: '88.1',
  DAILYFB_BASE_REC: '88.2',
  DAILYFB_ONE_REC: '88.4',
  DAILYFB_ONE_LEVEL_REC: '88.6',
  DAILYFB_FIGHT_ASK: '88.7',
  DAILYFB_OVERDATA_REC: '88.8',
} as const satisfies Record<string, keyof DailyFBBodies>

/** How far the player is in one of the daily dungeons. */
export interface DailyFB {
  /** The highest level cleared, and the highest one that is open. */
  combatNumPass: number
  combatNumOpen: number
  /** Here free and paid plays are counted apart. */
  playTimes?: PlayTimes
}

export interface DailyFBBodies {
  '88.1': undefined
  '88.2': { data: Record<number, DailyFB> }
  '88.4': { type: number; data: DailyFB }
  /** The player's level or power has opened more. */
  '88.6': { type: number; combatNumPass: number; combatNumOpen: number }
  '88.7': { type: number; level: number; mop: boolean }
  /** Of fights only. */
  '88.8': FightResult & { type: number; level: number }
}
