import { faults } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, type TplKey, TplName } from '../../protocol/tables'

/** A table, and what makes its rows into those that a family shows: needed only where they have other columns. */
export type RowsOf<K extends TplKey, T> = { table: K } & (Row<K> extends T ? { row?(row: Row<K>): T } : { row(row: Row<K>): T })

export const readRow = <K extends TplKey, T>({ row: read }: RowsOf<K, T>, row: Row<K>) => (read ? read(row) : row) as T

const unknown = new Set<string>()

/** A row of a table by its first column. The server may know more than a page that was opened before: that is left out, and reported once. */
export function findRow<K extends TplKey>(table: K, id: number): Row<K> | undefined {
  const row = TplMan.getTplInfo(TplName[table] as never, id as never) as Row<K> | null,
    name = `${table} ${id}`
  if (!row && !unknown.has(name)) faults.report('normalError', `no row ${name}`)
  if (!row) unknown.add(name)
  return row ?? undefined
}

export const rowsOf = <K extends TplKey>(table: K) => (TplMan.getTplInfo(TplName[table]) ?? []) as Row<K>[]
