import { int, intOr0, text } from './table'

/** What places of a ranking bring: those from one to another, or all further ones where `end` is 0. */
export interface Tier {
  start: number
  end: number
  prize: string
}

/** The columns of a table of them. */
export const tier = { id: int('id'), start: int('start'), end: intOr0('end'), prize: text('prize') }
/** The same with the title and the head frame that go with a place, 0 for none. */
export const season = { ...tier, titleId: intOr0('titleId'), frameId: intOr0('frameId') }

/** The row that a place falls into; 0 or less is none. */
export const tierAt = <T extends Tier>(rows: readonly T[], place: number): T | undefined =>
  place > 0 ? rows.find(({ start, end }) => start <= place && (!end || place <= end)) : undefined
