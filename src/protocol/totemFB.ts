import type { FightResult } from './battle'
import type { PlayTimes } from './system'

/** The totem trial. */
export const TotemFBMsg = {
  DATA_REQ: '86.1',
  DATA_REC: '86.2',
  PART_DATA_REC: '86.3',
  FB_DATA_REC: '86.4',
  BATTLE_REQ: '86.7',
  RESULT_REC: '86.8',
  FB_STATUS_REQ: '86.11',
  FB_STATUS_REC: '86.12',
} as const satisfies Record<string, keyof TotemFBBodies>

export interface TotemFBBodies {
  '86.1': undefined
  /** The highest level cleared, by type. */
  '86.2': { data: { passed: Record<number, number>; playTimes?: PlayTimes } }
  '86.3': { playTimes?: PlayTimes }
  '86.4': { type: number; passLevel: number }
  /** The type, its level, and whether that is swept. */
  '86.7': { roomId: number; combatNum: number; mop: boolean }
  /** After a sweep without a reward: it has come before. */
  '86.8': FightResult & { mop: boolean }

  /** So far neither side has a use for these. */
  '86.11': undefined
  '86.12': undefined
}
