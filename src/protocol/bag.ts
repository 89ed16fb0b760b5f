import type { EquipRecord, HeroRecord, ItemRecord, ItemType, MingGeRecord, PropRecord, RuneRecord } from './items'

export const BagMsg = {
  ADD_CAPACITY_REQ: '3.3',
  CAPACITY_REC: '3.6',
  HERO_INIT_REQ: '3.10',
  HERO_INIT_REC: '3.11',
  HERO_NEW_REC: '3.12',
  EQUIP_INIT_REQ: '3.20',
  EQUIP_INIT_REC: '3.21',
  EQUIP_NEW_REC: '3.22',
  EQUIP_SELL_REQ: '3.23',
  EQUIP_SELL_REC: '3.24',
  PROP_INIT_REQ: '3.30',
  PROP_INIT_REC: '3.31',
  PROP_NEW_REC: '3.32',
  PROP_SELL_REQ: '3.33',
  FRAGMENT_INIT_REQ: '3.40',
  FRAGMENT_INIT_REC: '3.41',
  FRAGMENT_NEW_REC: '3.42',
  FRAGMENT_MERGE_REQ: '3.43',
  RUNE_INIT_REQ: '3.50',
  RUNE_INIT_REC: '3.51',
  RUNE_NEW_REC: '3.52',
  MING_GE_INIT_REQ: '3.60',
  MING_GE_INIT_REC: '3.61',
  MING_GE_NEW_REC: '3.62',
  CHANGE_NUM_REC: '3.100',
  DELETE_REC: '3.101',
  ITEM_USE_REQ: '3.200',
  CHOSE_GIFT_USE_REQ: '3.201',
  FAIRY_INIT_REC: '3.301',
  FAIRY_NEW_REC: '3.302',
  FAIRYFRAG_INIT_REC: '3.401',
  FAIRYFRAG_NEW_REC: '3.402',
} as const satisfies Record<string, keyof BagBodies>

/** Everything the player owns of one kind, and what is new of it. */
type All<T> = { data: T[] }
type New<T> = { list: T[] }
/** Some units of an owned item. */
type Units = { _idHex: string; num: number }

export interface BagBodies {
  '3.3': { type: number }
  '3.6': { type: number; capacity: number; expandTimes: number }
  '3.10': undefined
  '3.11': All<HeroRecord>
  '3.12': New<HeroRecord>
  '3.20': undefined
  '3.21': All<EquipRecord>
  '3.22': New<EquipRecord>
  '3.23': { list: Units[] }
  '3.24': { result: number }
  '3.30': undefined
  '3.31': All<PropRecord>
  '3.32': New<PropRecord>
  '3.33': Units
  '3.40': undefined
  '3.41': All<ItemRecord>
  '3.42': New<ItemRecord>
  /** `id` is the fragment's template id. */
  '3.43': { id: number; num: number }
  '3.50': undefined
  '3.51': All<RuneRecord>
  '3.52': New<RuneRecord>
  '3.60': undefined
  '3.61': All<MingGeRecord>
  '3.62': New<MingGeRecord>
  /** `num` is the new count, not the difference. */
  '3.100': { type: number; changes: Units[] }
  '3.101': { type: number; _idHexList: string[] }
  /** Props that exist one by one are named by `_idHex`, the others by `tid`. */
  '3.200': { type: number; _idHex?: string; tid?: number; num: number }
  /** `indexes`: the places of the chosen rewards in the gift pack's list. */
  '3.201': { tid: number; indexes: number[]; num: number }
  '3.301': All<ItemRecord>
  '3.302': New<ItemRecord>
  '3.401': All<ItemRecord>
  '3.402': New<ItemRecord>
}

/** A rune as the client keeps it. */
export interface Rune extends RuneRecord {
  type: typeof ItemType.RUNE
}

/** Runes are decoded before the client's handlers see them. */
export interface DecodedBodies {
  '3.51': Rune[]
  '3.52': New<Rune>
}
