/*
 * Pairs talent message ids with the shapes of their bodies; `satisfies` rejects at compile time an
 * id that `TalentBodies` lacks.
 */
import type { Slot } from './hero'

export const TalentMsg = {
  LEARN_REQ: '19.1',
  UP_REQ: '19.3',
  FORGET_REQ: '19.5',
  FORGET_REC: '19.6',
  UPDATE_REC: '19.8',
} as const satisfies Record<string, keyof TalentBodies>

export interface TalentBodies {
  '19.1': Slot & { tid: number }
  '19.3': Slot
  '19.5': Slot
  '19.6': Slot
  /** A talent learned or raised. */
  '19.8': { heroIdHex: string; talent: { tid: number; pos: number } }
}
