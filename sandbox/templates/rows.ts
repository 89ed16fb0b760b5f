import { type Sample, type TplKey, tables } from '../../src/protocol/tables'
import { samples } from '.'

const known: Partial<Record<TplKey, Map<number, unknown>>> = {}

/** A row of a table by its first column, as the client finds it. */
export function rowOf<K extends TplKey>(table: K, id: number | undefined): Sample<K> | undefined {
  if (!known[table]) {
    const [key] = Object.keys(tables[table].fields ?? {})
    known[table] = new Map((samples[table] as Record<string, number>[] | undefined)?.map(row => [row[key], row]))
  }
  return known[table].get(id!) as Sample<K> | undefined
}

/** One of the numbers that rules refer to by id. */
export const globalNumber = (id: number): number => Number(rowOf('GLOBAL', id)!.value)
