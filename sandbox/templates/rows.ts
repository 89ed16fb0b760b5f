import type { Sample, TplKey } from '../../src/protocol/tables'
import { samples } from '.'

const known: Partial<Record<TplKey, Map<number, unknown>>> = {}

/** A row of a table by its id. */
export function rowOf<K extends TplKey>(table: K, id: number | undefined): Sample<K> | undefined {
  known[table] ??= new Map((samples[table] as { id: number }[] | undefined)?.map(row => [row.id, row]))
  return known[table].get(id!) as Sample<K> | undefined
}

/** One of the numbers that rules refer to by id. */
export const globalNumber = (id: number): number => Number(rowOf('GLOBAL', id)!.value)
