/** The columns that tables of offers share. */
import { type Fields, int, type RowOf, table, text } from './table'

/** What is asked and what it brings: `kind` says what is counted, `num` how much of it, `actionId` where that is done. */
export const questFields = {
  id: int('id'),
  info: text('info'),
  kind: int('kind'),
  num: int('num'),
  rwd: text('rwd'),
  actionId: int('actionId'),
}
export type QuestRow = RowOf<typeof questFields>

/** A pack costs money where it has a `payItemId`, else ingots, or nothing. */
export const packFields = {
  id: int('id'),
  rwd: text('rwd'),
  price: int('price'),
  limitNum: int('limitNum'),
  payItemId: int('payItemId'),
  m1Price: int('m1Price'),
}
export type PackRow = RowOf<typeof packFields>

/** What a fund costs; the first row of its table counts. */
export const fundFields = { price: int('price'), payItemId: int('payItemId') }

/** Tables of one shape; `more` are the columns that only this one has. */
const like =
  <F extends Fields>(fields: F) =>
  <const N extends string, M extends Fields = Record<never, never>>(name: N, more = {} as M) =>
    table(name, { ...fields, ...more })

/** The runs of an event: from and to which day of the server, and until what time of the last one. `endTime` alone is a date. */
export const base = like({ id: int('id'), startDay: int('startDay'), endDay: int('endDay'), endTime: text('endTime') })
export const tasks = like(questFields)
export const goods = like(packFields)
/** What is paid when something has reached `num`. Ids count from 1001 on: an event tells of them beside its tasks. */
export const thresholds = like({ id: int('id'), info: text('info'), num: int('num'), rwd: text('rwd') })
/** The same for what was done so many times. */
export const milestones = like({ id: int('id'), times: int('times'), rwd: text('rwd') })
const tokenFields = {
  id: int('id'),
  item: text('item'),
  costNum: int('costNum'),
  limit: int('limit'),
  highValue: int('highValue'),
}
/** What tokens buy; goods of `highValue` are dear. */
export const tokenGoods = like(tokenFields)
export type TokenRow = RowOf<typeof tokenFields>
/** Packs that the whole server buys, and what a number of purchases brings to all. */
export const zoneGoods = like({
  id: int('id'),
  prop: text('prop'),
  propName: text('propName'),
  oldPrice: int('oldPrice'),
  limitNum: int('limitNum'),
  m1Price: int('m1Price'),
  price: int('price'),
  payItemId: int('payItemId'),
  zoneLimitNum: int('zoneLimitNum'),
})
export const zonePrizes = like({ id: int('id'), propId: int('propId'), buyTimes: int('buyTimes'), rwd: text('rwd') })
