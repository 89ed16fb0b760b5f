/** Everything that is paid for and keeps a record of its own. */
export const RechargeMsg = {
  RECHARGE_DATA_REC: '24.1',
  PAY_DATA_REC: '24.50',
  PAY_REQ: '24.51',
  SVIP_DATA_REC: '24.160',
  SVIP_PRIZE_REQ: '24.161',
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
  '24.160': { bought: boolean; got: boolean }
  '24.161': undefined

  /** So far neither side has a use for these. */
  '24.1': undefined
  '24.51': undefined
}
