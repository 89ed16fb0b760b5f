/** The columns that tables of offers share. */
import { int, type RowOf, text } from './table'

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
