import type { FightResult } from './battle'
import type { PlayerSummary } from './master'

export const ReckLessTaskMsg = {
  RECKLESSTASK_DATA_REC: '1027.1',
  RECKLESSTASK_SINGLE_DATA_REC: '1027.2',
  RECKLESSTASK_NEXT_REQ: '1027.3',
  RECKLESSTASK_CBUFF_REQ: '1027.4',
  RECKLESSTASK_VIDEO_REQ: '1027.5',
  RECKLESSTASK_VIDEO_REC: '1027.6',
  RECKLESSTASK_FIGHT_REQ: '1027.7',
  RECKLESSTASK_OVER_REC: '1027.8',
} as const satisfies Record<string, keyof ReckLessTaskBodies>

/** How far the player is in an activity of the trial. */
export interface Trial {
  activeId: number
  /** In ms of server time. */
  endTime: number
  /** The volume, and how many of its stages are cleared. */
  levelGroup: number
  level: number
  /** The grade that strengthens the next fight, 0 for none. */
  buff: number
  /** The volume is done, and the next one can be opened. */
  next: boolean
}

/** Somebody's victory in the stage that the player is at; `index` 0 took the least power. */
export interface StageClear {
  owner: PlayerSummary
  power: number
  replayIdHex: string
  index: number
}

export interface ReckLessTaskBodies {
  '1027.1': { list: Trial[] }
  '1027.2': { item: Trial }
  '1027.3': { activeId: number }
  '1027.4': { activeId: number; buff: number }
  '1027.5': { activeId: number }
  '1027.6': { activeId: number; list: StageClear[] }
  '1027.7': { activeId: number }
  '1027.8': FightResult & { activeId: number }
}
