import { RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { weekCards as tables } from '../../templates/events/weekCards'
import { event } from '../offer/calendar'
import { cards } from '../offer/offers'
import type { Feature } from '../Player'

/** What a card brings at once is given at the purchase; the same prize follows on each day. */
const sold = <R extends { id: number; allRwd: string; dayRwd: string }>(rows: readonly R[]) => ({
  rows: rows.map(row => ({ ...row, rwd: row.allRwd })),
  prize: (tid: number) => rows.find(({ id }) => id === tid)!.dayRwd,
})

/** Cards of a week. */
export const weekCards: Feature[] = [
  cards({
    data: RechargeMsg.SOUL_GIFT_WEEK_REC,
    claim: RechargeMsg.SOUL_GIFT_WEEK_REQ,
    ...event(FuncId.BIRTHCHART_WEEK_CARD),
    ...sold(tables.TIME_ACT_SOUL_GIFT_WEEK),
  }),
  cards({
    data: RechargeMsg.TOTEM_GIFT_DATA_REC,
    claim: RechargeMsg.TOTEM_GIFT_PRIZE_REQ,
    ...event(FuncId.TOTEM_WEEK_CARD),
    ...sold(tables.TOTEM_GIFT_WEEK),
  }),
  cards({
    data: RechargeMsg.RUNE_GIFT_REC,
    write: ({ list: items, ...act }) => ({ runeCard: { ...act, items } }),
    claim: RechargeMsg.RUNE_GIFT_PRIZE_REQ,
    ...event(FuncId.CYCLE_RUNE_CARD),
    ...sold(tables.RUNE_GIFT_WEEK),
  }),
  cards({
    data: RechargeMsg.RUNE_REFORGE_GIFT_REC,
    write: ({ list: [card], ...terms }) => ({
      // the card's own end may come later than that of the event
      runeCard: { ...(card ?? { active: false, gotToday: false, gotTime: 0 }), ...terms, isOpen: !!card },
    }),
    claim: RechargeMsg.RUNE_REFORGE_GIFT_REQ,
    ...event(FuncId.RUNE_WEEK_CARD),
    ...sold(tables.TIME_ACT_RUNEWEEk),
  }),
]
