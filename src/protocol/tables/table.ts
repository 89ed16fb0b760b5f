/** The text of a cell; a row may end before its last columns. */
export type Cell = string | undefined

/** A field whose cells belong to another one: it is read, and sample rows leave it out. */
export interface Derived<T> {
  /** The titles of its columns: one, or several that are read together. */
  titles: readonly string[]
  read(...cells: Cell[]): T
}

/** A field of a row: how its cells turn into its value, and back into cells. */
export interface Field<T> extends Derived<T> {
  write(value: T): string[]
  /** A cell of digits alone stands for their number. */
  digits?: true
}

export const text = (title: string, blank = ''): Field<string> => ({
  titles: [title],
  read: cell => (cell === '' ? blank : cell!),
  write: value => [value],
})
/** The columns of a table that no feature has described: texts under their titles. */
export const textFields = (titles: string[]): Record<string, Field<string>> => Object.fromEntries(titles.map(title => [title, text(title)]))
/** The text before its first "_". */
export const name = (title: string): Field<string> => ({ ...text(title), read: cell => cell?.split('_', 1)[0] as string })

const number = (title: string, read: (cell: string) => number): Field<number> => ({
  titles: [title],
  digits: true,
  read: (cell = '') => read(cell),
  write: value => [Number.isNaN(value) ? '' : `${value}`],
})
/** A whole number; NaN where the cell holds none. */
export const int = (title: string) => number(title, cell => Number.parseInt(cell, 10))
export const intOr0 = (title: string) => number(title, customParseInt)
export const decimal = (title: string) => number(title, Number.parseFloat)
export const customParseInt = (cell: string) => Number.parseInt(cell, 10) || 0

export const derived = <T>({ titles, read }: Field<T>): Derived<T> => ({ titles, read })

// biome-ignore lint/suspicious/noExplicitAny: each field has a type of its own
export type Fields = Record<string, Derived<any>>
export type RowOf<F extends Fields> = { [K in keyof F]: F[K] extends Derived<infer T> ? T : never }
/** A row as it is written: without the derived fields. */
export type SampleOf<F extends Fields> = { [K in keyof F as F[K] extends Field<infer _> ? K : never]: RowOf<F>[K] }

type Key = string | number
type ByKey<T> = Record<Key, T>

/** A template table: what client and sandbox both need to know of it. */
export interface Table<N extends string = string, F extends Fields = Fields, E = unknown> {
  /** The name at the head of the table in the template file. */
  name: N
  /** Left out while no feature has named the columns: every cell then is a text under its column's title. */
  fields?: F
  /** Puts a row where queries look for it; left out where that is the value of its first field. */
  store?(entries: E, row: RowOf<F>): void
}

/** A table whose rows are found by their first field. */
export function table<N extends string>(name: N): Table<N, Record<string, Field<string>>, ByKey<Record<string, string>>>
export function table<N extends string, F extends Fields>(name: N, fields: F): Table<N, F, ByKey<RowOf<F>>>
export function table(name: string, fields?: Fields): Table {
  return { name, fields }
}

/** A table that answers a value of the field `by` with the list of its rows. */
export const listTable = <N extends string, F extends Fields>(name: N, fields: F, by: keyof F): Table<N, F, ByKey<RowOf<F>[]>> => ({
  name,
  fields,
  store: (lists, row) => (lists[row[by] as Key] ??= []).push(row),
})

/** A table that answers a value of the field `by` with its rows by the field `then`. */
export const mapTable = <N extends string, F extends Fields>(
  name: N,
  fields: F,
  by: keyof F,
  then: keyof F,
): Table<N, F, ByKey<ByKey<RowOf<F>>>> => ({
  name,
  fields,
  store: (maps, row) => {
    const rows = (maps[row[by] as Key] ??= Object.create(null))
    rows[row[then] as Key] = row
  },
})
