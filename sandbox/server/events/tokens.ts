/*
 * Sells goods for event tokens and gives out the gifts of the summer days. Both token shops come
 * from one factory: a purchase is checked against the table, the period and the limit, then paid,
 * noted and handed out, in that order. What was bought is kept for the run under a key made from
 * the data message, so the shops do not mix their counts. Where a client message has another
 * shape, a `write` function rearranges the common record just before it is sent.
 */
import { type Bought, type Days, HangDropMsg, ItemType, type MsgId, SummerMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { tokens as tables } from '../../templates/events/tokens'
import { isCount, owned, pay, times } from '../bag/bag'
import { event, summer } from '../offer/calendar'
import { days, GONE, SOLD } from '../offer/offers'
import { daysSince, type During, keepDuring, termsOf } from '../offer/periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'
import { ICE, SCALE } from './drops'
import type { Asked } from '../requests'

interface TokenRules {
  funcId: number
  token: number
  data: MsgId
  buy: Asked<{ tid: number; num: number }>
  during: During
  rows: typeof tables.SUMMER_DROP_SHOP
  /**
   * Reshapes the record for the client; when left out, the record is sent as it is.
   */
  write?(record: object, role: Role): object
}

/** A shop that takes the tokens of an event, several at once. */
function tokenShop({ funcId, token, data, buy, during, rows, write = record => record }: TokenRules): Feature {
  // `nums` holds only goods that were bought, so a missing entry reads as 0.
  const boughtOf = keepDuring(`${data} goods`, during, () => ({ nums: {} as Record<number, number> })),
    items = (role: Role): Bought[] => (during(role) ? rows.map(({ id }) => ({ tid: id, purchaseNum: boughtOf(role).nums[id] ?? 0 })) : [])
  function sell(player: Player, { tid, num }: { tid: number; num: number }) {
    const row = rows.find(({ id }) => id === tid),
      { nums } = boughtOf(player.role),
      bought = nums[tid] ?? 0
    // An unknown item or a number that is no valid count ends here without a message, before
    // anything is multiplied or paid.
    if (!row || !isCount(num)) return false
    if (!during(player.role)) return refuse(player, GONE)
    // The whole order must fit: with a limit of 5 and 3 bought, 2 more pass and 3 are refused, not
    // cut down.
    if (bought + num > row.limit) return refuse(player, SOLD)
    if (!pay(player, `3:${token}:${row.costNum * num}`)) return false
    // Noted only once the payment has succeeded, so a failed one uses up nothing of the limit.
    nums[tid] = bought + num
    return reward(player, times(row.item, num))
  }
  return {
    funcId,
    shows: { [data]: ({ role }: Player) => write({ activityId: 0, ...termsOf(during(role)), items: items(role) }, role) },
    answers: { [buy]: sell },
  } as Feature
}

/** The days as the client's record has them. */
const mapOf = (days: number[] = []) => Object.fromEntries(days.map(day => [day, true]))

/** What tokens buy, and the gifts of summer days. */
export const tokens: Feature[] = [
  tokenShop({
    token: SCALE,
    data: HangDropMsg.DATA_REC,
    buy: HangDropMsg.BUY_REQ,
    ...event(FuncId.ACT_HANG_DROP),
    rows: tables.ACT_HANG_DROP_SHOP,
  }),
  tokenShop({
    funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL_HANG,
    token: ICE,
    data: SummerMsg.DROP_DATA_REC,
    buy: SummerMsg.DROP_GET_REQ,
    during: summer,
    rows: tables.SUMMER_DROP_SHOP,
    // This message nests the record under `data` and also tells how many tokens the player has.
    write: (record, role) => ({ data: { ...record, dropItemNum: owned(role, ItemType.PROP, ICE) } }),
  }),
  days({
    funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL,
    data: SummerMsg.LOGIN_DATA_REC,
    // `day` is taken out so that it does not reach the client with the remaining terms. The lists
    // of days become maps: [1, 3] turns into 1 and 3, each with true.
    write: ({ day: _, got, bought, ...terms }: Days) => ({ data: { activityId: 0, ...terms, gotMap: mapOf(got), buyMap: mapOf(bought) } }),
    claim: SummerMsg.LOGIN_SIGN_REQ,
    rows: tables.SUMMER_LOGIN.map(row => ({ ...row, price: row.addPrice })),
    during: summer,
    // Days are numbered from 1, so 0 days since the start is day 1. Without a summer run the start
    // falls back to 0, which still yields a number.
    day: role => daysSince(summer(role)?.since ?? 0) + 1,
  }),
]
