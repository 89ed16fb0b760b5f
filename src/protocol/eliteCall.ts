import type { Act, Packs, Quests } from './offer'
import type { RecruitResult } from './recruit'

/** Calls for a hero of the player's choice. */
export const EliteCallMsg = {
  DATA_REC: '1003.1',
  HERO_REQ: '1003.2',
  CALL_REQ: '1003.3',
  CALL_REC: '1003.4',
  TIMES_PRIZE_REQ: '1003.5',
  HERO_SHOP_REC: '1003.11',
} as const satisfies Record<string, keyof EliteCallBodies>

/** Calls for the hero of the event. */
export const LimitEliteCallMsg = {
  DATA_REC: '1017.1',
  CALL_REQ: '1017.3',
  CALL_REC: '1017.4',
  TIMES_PRIZE_REQ: '1017.5',
  UP_SHOP_REQ: '1017.6',
  HERO_SHOP_REC: '1017.11',
  HERO_SHOP_TID_REQ: '1017.12',
} as const satisfies Record<string, keyof EliteCallBodies>

export interface Calls extends Act, Quests {
  /** Calls made so far. */
  times: number
  /** The hero comes for certain within so many. */
  left: number
  /** When the next free call is due, 0 for now. */
  freeTime: number
}

/** One call, or ten. */
interface CallReq {
  type: 1 | 2
}

export interface EliteCallBodies {
  /** `heroId`: the chosen hero, 0 for none yet. */
  '1003.1': Calls & { heroId: number }
  '1003.2': { heroId: number }
  '1003.3': CallReq
  '1003.4': { result: RecruitResult }
  /** Takes the reward of a milestone. */
  '1003.5': { tid: number }
  '1003.11': Act & Packs

  /** Its packs raise the hero; beside milestones the list has the tasks of his stars. */
  '1017.1': Calls & Packs
  '1017.3': CallReq
  '1017.4': { result: RecruitResult }
  '1017.5': { tid: number }
  /** These two take packs that cost no money. */
  '1017.6': { tid: number }
  '1017.11': Act & Packs
  '1017.12': { tid: number }
}
