import type { Act, Bought, Card, Offer, Packs, Quests } from './offer'

/** Everything that is paid for and keeps a record of its own. */
export const RechargeMsg = {
  RECHARGE_DATA_REC: '24.1',
  DAILY_GIFT_DATA_REC: '24.10',
  DAILY_GIFT_BUY_REQ: '24.11',
  DAILY_GIFT_GET_RWD_REQ: '24.12',
  MONTH_CARD_DATA_REC: '24.20',
  MONTH_CARD_GET_RWD_REQ: '24.21',
  GROW_FUND_DATA_REC: '24.30',
  GROW_FUND_ACTIVE_REQ: '24.31',
  GROW_FUND_GET_RWD_REQ: '24.32',
  LOGIN_FUND_DATA_REC: '24.40',
  LOGIN_FUND_ACTIVE_REQ: '24.41',
  LOGIN_FUND_GET_RWD_REQ: '24.42',
  PAY_DATA_REC: '24.50',
  PAY_REQ: '24.51',
  PRIVILEGE_SHOP_DATA_REC: '24.60',
  PRIVILEGE_SHOP_BUY_REQ: '24.61',
  MONTH_FUND_REC: '24.70',
  MONTH_FUND_ACTIVE_REQ: '24.71',
  MONTH_FUND_PRIZE_REQ: '24.72',
  TOWER_FUND_REC: '24.80',
  TOWER_FUND_ACTIVE_REQ: '24.81',
  TOWER_FUND_PRIZE_REQ: '24.82',
  QUICKFIGHT_FUND_REC: '24.90',
  QUICKFIGHT_FUND_ACTIVE_REQ: '24.91',
  QUICKFIGHT_FUND_PRIZE_REQ: '24.92',
  WEEK_LIMIT_SHOP_REC: '24.100',
  WEEK_LIMIT_SHOP_BUY_REQ: '24.101',
  MONTH_LIMIT_SHOP_REC: '24.110',
  MONTH_LIMIT_SHOP_BUY_REQ: '24.111',
  HUGE_GIFT_DATA_REC: '24.120',
  HUGE_GIFT_BUY_REQ: '24.121',
  HUGE_GIFT_OPEN_REC: '24.122',
  WELPAY_GIFT_DATA_REC: '24.130',
  WELPAY_GIFT_PRIZE_REQ: '24.131',
  DAILYER_CHARGE_DATA_REC: '24.140',
  DAILYER_CHARGE_PRIZE_REQ: '24.141',
  ZONE_LIMIT_SRV_REC: '24.151',
  ZONE_LIMIT_MY_REC: '24.152',
  ZONE_LIMIT_PRIZE_REQ: '24.153',
  SVIP_DATA_REC: '24.160',
  SVIP_PRIZE_REQ: '24.161',
  WEL_WEEK_END_WALL_REC: '24.170',
  WEL_WEEK_END_WALL_REQ: '24.171',
  RACETOWER_FUND_REC: '24.180',
  RACETOWER_FUND_PRIZE_REQ: '24.182',
  SOUL_GIFT_WEEK_REC: '1009.1',
  SOUL_GIFT_WEEK_REQ: '1009.2',
  SOUL_GIFT_WEEK_TID_REC: '1009.3',
  TOTEM_GIFT_DATA_REC: '1010.1',
  TOTEM_GIFT_PRIZE_REQ: '1010.2',
  TOTEM_GIFT_ONE_REC: '1010.3',
  RUNE_GIFT_REC: '1015.1',
  RUNE_GIFT_PRIZE_REQ: '1015.2',
  RUNE_GIFT_ONE_REC: '1015.3',
  RUNE_REFORGE_GIFT_REC: '1300.1',
  RUNE_REFORGE_GIFT_REQ: '1300.2',
} as const satisfies Record<string, keyof RechargeBodies>

export const PayOrderMsg = {
  ORDER_REQ: '100000.1',
  ORDER_REC: '100000.2',
} as const satisfies Record<string, keyof RechargeBodies>

/** What the publisher's platform takes the payment for. */
export interface PayOrder {
  orderId: string
  payItemId: number
  name: string
  /** In yuan. */
  rmb: number
}

export interface RechargeBodies {
  '100000.1': { payItemId: number }
  /** Without an order the purchase was refused, and `note` says why. */
  '100000.2': { payItemId: number; order?: PayOrder; note?: string }
  /** The tiers bought before, by their `PAY` rows. */
  '24.50': { bought: number[] }

  /** Payments buy and activate by themselves: these requests say nothing. */
  '24.11': undefined
  '24.31': undefined
  '24.41': undefined
  '24.71': undefined
  '24.81': undefined
  '24.91': undefined
  '24.121': undefined

  /** Daily packs, and whether the free gift of the day was taken. */
  '24.10': Packs & { got: boolean }
  '24.12': undefined
  /** `paid`: the yuan that have filled the card so far. */
  '24.20': Offer & { list: (Card & { paid: number })[] }
  '24.21': { tid: number }
  /** The privileges that the player has now. */
  '24.60': Offer & { list: { tid: number; buyTime: number }[] }
  '24.61': { tid: number }
  /** `end`: when the fund has paid for the last time. Until `discountEnd` the first one costs less. */
  '24.70': Offer & { list: (Card & { end?: number })[]; discountEnd: number }
  '24.72': { tid: number }
  /** Packs that have popped up, each until its own end; the second message tells of a new one. */
  '24.120': Offer & { items: (Bought & { end: number })[] }
  '24.122': { tid: number }

  '24.30': Quests
  '24.32': { tid: number }
  '24.40': Quests
  '24.42': { tid: number }
  '24.80': Quests
  '24.82': { tid: number }
  '24.90': Quests
  '24.92': { tid: number }
  '24.130': Quests
  '24.131': { tid: number }
  '24.140': Quests
  '24.141': { tid: number }
  '24.180': Quests
  '24.182': { tid: number }

  '24.100': Packs
  '24.101': { tid: number }
  '24.110': Packs
  '24.111': { tid: number }
  '24.170': Packs
  '24.171': { tid: number }

  /** Packs that the whole server buys: purchases of all, then own ones and milestones. */
  '24.151': Act & Packs
  '24.152': Act & Packs & Quests
  '24.153': { tid: number }

  /** Cards of events; the third message puts one in its place. */
  '1009.1': Act & { list: Card[] }
  '1009.2': { tid: number }
  '1009.3': { item: Card }
  '1010.1': Act & { list: Card[] }
  '1010.2': { tid: number }
  '1010.3': { item: Card }
  '1015.1': { runeCard: Act & { items: Card[] } }
  '1015.2': { tid: number }
  '1015.3': { item: Card }
  '1300.1': { runeCard: Offer & Omit<Card, 'tid'> & { isOpen: boolean } }
  '1300.2': undefined

  '24.160': { bought: boolean; got: boolean }
  '24.161': undefined

  /** So far neither side has a use for these. */
  '24.1': undefined
  '24.51': undefined
}
