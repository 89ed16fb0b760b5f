import type { Materials } from './hero'

export const TotemMsg = {
  DATA_REC: '17.1',
  ONE_DATA_REC: '17.2',
  LEVEL_UP_REQ: '17.11',
  GRADE_UP_REQ: '17.21',
} as const satisfies Record<string, keyof TotemBodies>

/** The totem of a camp, whose number is its `tid`. Injections are counted within the level, and in all. */
export interface Totem {
  tid: number
  level: number
  grade: number
  injectNum: number
  totalInjectNum: number
}

export interface TotemBodies {
  '17.1': { data: Totem[] }
  '17.2': { item: Totem; isLevelUp: boolean }
  /** One injection. */
  '17.11': { tid: number }
  '17.21': { tid: number; cs: { options: Materials[] } }
}
