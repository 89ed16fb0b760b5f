export const ShopMsg = {
  SHOP_LIST_ASK: '8.1',
  SHOP_LIST_REC: '8.2',
  SHOP_BUY_ASK: '8.3',
  SHOP_DATA_REC: '8.10',
} as const satisfies Record<string, keyof ShopBodies>

/** Something on offer. */
export interface Goods {
  _idHex: string
  /** Its `SHOPGOODS` row. */
  tid: number
  /** How often the player has bought it in the present period. */
  purchaseNum: number
}

/** What a shop offers the player, and how often it can be refreshed. */
export interface Mall {
  id: number
  itemList: Goods[]
  /** Free refreshes held, as counted at `lastFreeRefreshTime`. */
  freeTimes: number
  lastFreeRefreshTime: number
  /** Paid refreshes used. */
  payTimes: number
}

export interface ShopBodies {
  /** `refreshType` 0 only asks for the data, 1 takes a free refresh, 2 pays for one. `errorType` 1: the client asks by itself, and wants no notice. */
  '8.1': { mallID: number; refreshType: 0 | 1 | 2; errorType: 0 | 1 }
  '8.2': { mallDetail: Mall }
  '8.3': { mallId: number; idHex: string; count: number }
  '8.10': { data: { list: Mall[] } }
}
