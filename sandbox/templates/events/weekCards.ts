import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

const DAYS = 7
type Things = [thing: string, num: number][]
const itemsOf = (things: Things, days = 1) => things.map(([thing, num]) => `${thing}:${num * days}`)

/** A card: ingots at once, and things every day. What it shows before it is bought is all of it. */
const card = (funcId: number, id: number, price: number, things: Things, atOnce = `0:1:${price * 10}`) => ({
  id,
  price,
  allRwd: atOnce,
  rwd: [atOnce, ...itemsOf(things, DAYS)].filter(Boolean).join('#'),
  dayRwd: itemsOf(things).join('#'),
  days: DAYS,
  payItemId: funcId * 100 + id,
})
const more = { mailId: 0, levelGroup: 1 }
const runes: Things = [
  ['3:100025', 20],
  ['0:0', 100000],
]

/** Cards of a week. The screen of beast souls says itself what its two pay. */
export const weekCards = {
  TIME_ACT_RUNEWEEk: [card(FuncId.RUNE_WEEK_CARD, 1, 98, runes)],
  RUNE_GIFT_WEEK: [{ ...card(FuncId.CYCLE_RUNE_CARD, 1, 98, runes), ...more }],
  TIME_ACT_SOUL_GIFT_WEEK: [
    { ...card(FuncId.BIRTHCHART_WEEK_CARD, 1, 98, [['3:100007', 20]]), ...more },
    {
      ...card(FuncId.BIRTHCHART_WEEK_CARD, 2, 198, [
        ['3:100221', 1],
        ['3:100036', 50],
        ['3:100007', 30],
      ]),
      ...more,
    },
  ],
  TOTEM_GIFT_WEEK: [
    {
      ...card(FuncId.TOTEM_WEEK_CARD, 1, 128, [
        ['3:100061', 50],
        ['3:100062', 2],
      ]),
      ...more,
    },
  ],
} satisfies Samples
