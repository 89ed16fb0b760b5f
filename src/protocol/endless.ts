import type { BattleScript, FightResult } from './battle'
import type { AidHero } from './friend'

export const EndlessMsg = {
  DATA_REQ: '14.1',
  DATA_REC: '14.2',
  CHALLENGE_REQ: '14.3',
  CHALLENGE_REC: '14.4',
  GET_BUFFS_REQ: '14.5',
  GET_BUFFS_REC: '14.6',
  BATTLE_REQ: '14.7',
  BATTLE_REC: '14.8',
  QUIT_CHALLENGE_REQ: '14.9',
  QUIT_CHALLENGE_REC: '14.10',
  GET_FIRST_RWD_REQ: '14.11',
  RESULT_REC: '14.12',
  GET_FIRST_RWD_REC: '14.13',
} as const satisfies Record<string, keyof EndlessBodies>

/** The share of health left, 0 to 1, by hero; who is missing is unhurt. */
export type Health = Record<string, number>

/** A challenge that goes on from stage to stage. */
export interface Run {
  stage: number
  /** What it has gathered so far, an item string. */
  rwd: string
  /** Per cent on attributes, by their numbers, from the blessings taken. */
  boost: Record<number, number>
  hp: Health
  /** The blessings to choose from while a choice waits, and when one is chosen without the player. */
  options?: number[]
  until?: number
}

export interface EndlessBodies {
  '14.1': undefined
  /** `top`: the highest stage ever cleared; `start` and `passed`: where today's challenges begin, and how many stages today has brought; `begun`: whether a challenge has begun today; `gotFirst`: the last stage whose first reward was taken. */
  '14.2': { data: { top: number; start: number; passed: number; begun: boolean; gotFirst: number; hired?: AidHero; run?: Run } }
  '14.3': undefined
  '14.4': { run: Run }
  /** Whatever waits, once more. */
  '14.5': undefined
  '14.6': { run: Run }
  '14.7': { stage: number; buff: number }
  '14.8': { funcId: number; play: BattleScript }
  '14.9': undefined
  '14.10': undefined
  '14.11': undefined
  /** Without a run when it is over: then the reward is that of all of it. */
  '14.12': FightResult & { run?: Run }
  '14.13': { stage: number }
}
