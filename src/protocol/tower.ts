import type { FightResult } from './battle'
import type { PlayerSummary } from './master'
import type { PlayTimes } from './system'

/** The tower of all camps. */
export const TowerMsg = {
  DATA_REQ: '87.1',
  DATA_REC: '87.2',
  BATTLE_REQ: '87.7',
  BATTLE_RESULT_REC: '87.8',
  GET_TG_RWD_REQ: '87.11',
  GET_TG_RWD_REC: '87.12',
  RECORD_REQ: '87.13',
  RECORD_REC: '87.14',
} as const satisfies Record<string, keyof TowerBodies>

/** The towers of the camps. Their `type` counts from 0. */
export const RaceTowerMsg = {
  DATA_REC: '200.11',
  BATTLE_REQ: '200.21',
  BATTLE_RESULT_REC: '200.22',
  GET_TG_RWD_REQ: '200.31',
  GET_TG_RWD_REC: '200.32',
  RECORD_REQ: '200.41',
  RECORD_REC: '200.42',
} as const satisfies Record<string, keyof TowerBodies>

/** How somebody cleared a floor. */
export interface Clear {
  replayIdHex?: string
  owner: PlayerSummary
  ms?: number
  power?: number
}

/** Who cleared a floor fastest, and who with the least power: without an id, the floor that was asked for last. */
export interface FloorRecord {
  id?: number
  fast?: Clear
  lowest?: Clear
}

/** To fight on a floor, or to sweep it. */
interface FloorReq {
  combatNum: number
  mop: boolean
}

/** Records from one floor to another. */
interface RecordReq {
  combatNumBeg: number
  combatNumEnd: number
}

export interface TowerBodies {
  '87.1': undefined
  /** `tgRwds`: the milestones whose reward was taken. */
  '87.2': { data: { passed: number; playTimes?: PlayTimes; tgRwds: number[] } }
  '87.7': FloorReq
  '87.8': FightResult
  '87.11': { id: number }
  '87.12': { id: number }
  '87.13': RecordReq
  '87.14': { recordList: FloorRecord[] }
  /** The floors cleared of each tower, and those of today in all of them. */
  '200.11': { data: { passed: number[]; passedToday: number; playTimes?: PlayTimes } }
  '200.21': FloorReq & { type: number }
  '200.22': FightResult
  '200.41': RecordReq & { type: number }
  '200.42': { type?: number; recordList: FloorRecord[] }

  /** So far neither side has a use for these. */
  '200.31': undefined
  '200.32': undefined
}
