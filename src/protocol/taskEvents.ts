import type { Act, Packs, Quests } from './offer'

/** Tasks of events, some of them contests. */
export const ActTaskMsg = {
  DATA_REC: '1002.1',
  ONE_DATA_REC: '1002.2',
} as const satisfies Record<string, keyof TaskEventBodies>

/** The trial carnival, and the three themed events of tasks. */
export const TaskEventMsg = {
  QRLL_DATA_REC: '1100.1',
  QRLL_GET_RWD_REQ: '1100.2',
  QRLL_SHOP_BUY_REQ: '1100.3',
  JNZM_DATA_REC: '1100.11',
  JNZM_GET_RWD_REQ: '1100.12',
  GLB_DATA_REC: '1100.21',
  GLB_GET_RWD_REQ: '1100.22',
  YYXJ_DATA_REC: '1100.31',
  YYXJ_GET_RWD_REQ: '1100.32',
  END_NOTICE_REC: '1100.1000',
} as const satisfies Record<string, keyof TaskEventBodies>

/** The tasks of a function during its event. */
export interface Contest extends Act, Quests {
  funcId: number
}
/** `day`: that of the run, from 1 on. */
export interface Carnival extends Act, Quests, Packs {
  day: number
}

export interface TaskEventBodies {
  '1002.1': { data: Contest[] }
  /** Takes the place of the one with its function. */
  '1002.2': { item: Contest }

  /** Besides tasks the lists hold what is claimed at thresholds, under ids from 1001 on. */
  '1100.1': Carnival
  '1100.2': { tid: number }
  '1100.3': { tid: number; num: number }
  '1100.11': Act & Quests
  '1100.12': { tid: number }
  '1100.21': Act & Quests
  '1100.22': { tid: number }
  '1100.31': Act & Quests
  '1100.32': { tid: number }
  /** The event of this function is over. */
  '1100.1000': { funcId: number }
}
