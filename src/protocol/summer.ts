import type { Act, Bought } from './offer'
import type { PassData } from './notepad'

/** The summer carnival, and its battle pass. */
export const SummerMsg = {
  LOGIN_DATA_REC: '1028.1',
  DROP_DATA_REC: '1028.2',
  SHOP_DATA_REC: '1028.3',
  LOGIN_SIGN_REQ: '1028.4',
  DROP_GET_REQ: '1028.5',
  NOTEPAD_DATA_REC: '1029.1',
  NOTEPAD_POINT_REC: '1029.2',
  NOTEPAD_BUY_REQ: '1029.3',
  NOTEPAD_PRIZE_REQ: '1029.4',
} as const satisfies Record<string, keyof SummerBodies>

/** The days whose gifts were taken, and those whose offers were bought. */
export interface SummerLogin extends Act {
  gotMap: Record<number, boolean>
  buyMap: Record<number, boolean>
}
export interface SummerDrop extends Act {
  /** How much of what idle fights drop the player has. */
  dropItemNum: number
  items: Bought[]
}

export interface SummerBodies {
  '1028.1': { data: SummerLogin }
  '1028.2': { data: SummerDrop }
  '1028.3': { data: Act & { items: Bought[] } }
  '1028.4': { day: number }
  '1028.5': { tid: number; num: number }

  '1029.1': PassData
  '1029.2': { point: number }
  '1029.3': undefined
  '1029.4': { tid: number }
}
