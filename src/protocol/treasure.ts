import type { ItemCount } from './items'

export const TreasureMsg = {
  TREASURE_REFRESH_ASK: '21.1',
  TREASURE_REFRESH_REC: '21.2',
  TREASURE_DRAW_ASK: '21.3',
  TREASURE_DRAW_REC: '21.4',
  TREASURE_BOXPTRIZE_ASK: '21.5',
  TREASURE_LOG_ASK: '21.7',
  TREASURE_LOG_REC: '21.8',
  TREASURE_TOTALDATA_REC: '21.10',
} as const satisfies Record<string, keyof TreasureBodies>

/** A plate of prizes and how lucky the player has been with it. */
export interface TreasurePool {
  /** Rows of `TREASURE_PROP`, by their places on the plate. */
  goods: number[]
  luck: number
  /** Claimed chests, by their places on the bar. */
  boxes: number[]
  /** From when on new prizes cost nothing, in ms of server time. */
  freeTime: number
}

/** Somebody has won something. */
export interface TreasureLog {
  name: string
  item: ItemCount
}

export interface TreasureBodies {
  '21.1': { mallId: number }
  '21.2': { mallId: number; data: TreasurePool }
  '21.3': { mallId: number; times: number }
  /** `places` are those of the prizes on the plate, in the order in which they were won. */
  '21.4': { mallId: number; places: number[]; items: ItemCount[] }
  '21.5': { mallId: number; index: number }
  '21.7': { mallId: number }
  '21.8': { mallId: number; list: TreasureLog[] }
  /** By the ids of the pools. */
  '21.10': { data: Record<number, TreasurePool> }
}
