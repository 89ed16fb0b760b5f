import { ItemType, SystemMsg, walletFields } from '../../protocol'
import { ActivityPoints } from '../data/ActivityPoints'
import { toItemId, wealthProps } from '../def/wealthProps'
import { GameData } from '../GameData'
import { LogicModule } from '../LogicModule'

/** Currencies and counters, as the template ids of items of the kind `WEALTH`. */
export const WealthType = {
  /** Copper. */
  M0: 0,
  /** Ingots. */
  M1: 1,
  /** Bounty tokens. */
  M2: 2,
  EXP: 3,
  HERO_EXP: 4,
  FRIENDSHIP: 5,
  HERO_ASH: 6,
  CRYSTAL: 7,
  LEAF: 8,
  /** Points of single features. */
  P0: 10,
  P1: 11,
  P2: 12,
  P3: 13,
  P4: 14,
  DAILY_ACTIVE: 15,
  VIP_POINT: 16,
  WEEKLY_ACTIVE: 17,
  LADDER_SCORE: 18,
  UP_GRADE_STONE: 1001,
  RECRUITPROP: 10001,
  RECRUITPROPHIGHT: 10002,
  GUILDEXP: 10003,

  toItemId,
  toName: (type: number): string | undefined => wealthProps[type]?.[1],

  /** How much the player has; nothing where nobody counts it. */
  toValue(type: number): number | undefined {
    const { master, bag } = GameData.getIns()
    switch (type) {
      case WealthType.DAILY_ACTIVE:
        return ActivityPoints.active
      case WealthType.WEEKLY_ACTIVE:
        return ActivityPoints.weekActive
      case WealthType.VIP_POINT:
        return master.vipData.point
      case WealthType.UP_GRADE_STONE:
      case WealthType.RECRUITPROP:
      case WealthType.RECRUITPROPHIGHT:
        return bag.prop.getNum(wealthProps[type][0])
    }
    return master.wallet[walletFields[type]]
  },

  /** The same for an item of a template, which may be a currency under its item id. */
  toTypeTidValue(itemType: number, itemId: number): number | undefined {
    const type = byItemId.get(itemId)
    return type === undefined ? GameData.getIns().bag.getNum(itemType, itemId) : WealthType.toValue(type)
  },

  /** Whether the player can pay; if not, he is offered a way to more, unless `prompt` is false. */
  isEnough(type: number, amount: number, prompt = true): boolean {
    const enough = (WealthType.toValue(type) ?? 0) >= amount
    if (!enough && prompt) WealthType.showNoEnoughMsg(type)
    return enough
  },

  /** As when the server finds something short. */
  showNoEnoughMsg(type: number): void {
    LogicModule.exeMsg(SystemMsg.SHORTAGE_REC, { type: ItemType.WEALTH, tid: type })
  },
} as const

/** The currencies that go by their item id too. Weekly activity counts as an item there. */
const byItemId = new Map<number, number>()
for (const [type, [itemId]] of Object.entries(wealthProps)) byItemId.set(itemId, Number(type))
for (const type of [WealthType.WEEKLY_ACTIVE, WealthType.GUILDEXP]) byItemId.delete(wealthProps[type][0])
