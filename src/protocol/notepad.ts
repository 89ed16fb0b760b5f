import type { Act } from './offer'
import type { PassStep } from './tables/notepad'

/** The battle pass of trials. */
export const NotepadMsg = {
  DATA_REC: '1004.1',
  EXP_REC: '1004.2',
  BUY_EXP_REQ: '1004.3',
  PRIZE_REQ: '1004.4',
} as const satisfies Record<string, keyof NotepadBodies>

/** That of the maze. */
export const PalaceNotepadMsg = {
  DATA_REC: '1005.1',
  EXP_REC: '1005.2',
  BUY_EXP_REQ: '1005.3',
  PRIZE_REQ: '1005.4',
} as const satisfies Record<string, keyof NotepadBodies>

export interface PassData extends Act {
  point: number
  /** The advanced track was bought. */
  active: boolean
  /** The steps whose prizes were taken, of each track. */
  got: number[]
  advanced: number[]
}

/** So many points are sold at once, for so many ingots. */
export const PORTION = { points: 400, m1: 200 }

/** What a step owes, as an item string: the prizes of each track that are due and were not taken. */
export function owedBy({ point, active, got, advanced }: PassData, { id, point: from, baseRwd, activeRwd }: PassStep): string {
  if (point < from) return ''
  return [got.includes(id) ? '' : baseRwd, active && !advanced.includes(id) ? activeRwd : ''].filter(Boolean).join('#')
}

export interface NotepadBodies {
  '1004.1': PassData
  '1004.2': { point: number }
  /** Buys one portion of points. */
  '1004.3': undefined
  /** Takes all that this step owes. */
  '1004.4': { tid: number }

  '1005.1': PassData
  '1005.2': { point: number }
  '1005.3': undefined
  '1005.4': { tid: number }
}
