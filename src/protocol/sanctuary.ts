/*
 * Ties the sanctuary's message codes to the shape of their bodies, borrowing fight results and
 * trial progress from other features.
 */
import type { FightResult } from './battle'
import type { StageClear, Trial } from './reckLessTask'

/**
 * `satisfies` rejects a code without a body below, but not a body without a code.
 */
export const SanctuaryMsg = {
  SANCTUARY_DATA_REC: '28.1',
  SANCTUARY_FIGHT_REQ: '28.2',
  SANCTUARY_OVER_REC: '28.3',
  SANCTUARY_NEXT_REQ: '28.4',
  SANCTUARY_VIDEO_REQ: '28.5',
  SANCTUARY_VIDEO_REC: '28.6',
} as const satisfies Record<string, keyof SanctuaryBodies>

/** How far the player is in the sanctuary. */
export type Sanctuary = Omit<Trial, 'activeId' | 'buff'>

/**
 * `undefined` marks messages that carry no body.
 */
export interface SanctuaryBodies {
  '28.1': { data: Sanctuary }
  '28.2': undefined
  '28.3': FightResult
  '28.4': undefined
  '28.5': undefined
  '28.6': { list: StageClear[] }
}
