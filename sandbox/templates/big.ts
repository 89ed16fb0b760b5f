import { type Samples, tables } from '../../src/protocol/tables'
import type { Table } from '../../src/protocol/tables/table'
import { samples } from '.'
import { writeTemplates } from './write'

type Row = Record<string, unknown>

/**
 * A template file as large as that of a grown game, and as JSON the same tables with their rows by key: what reading is measured with.
 * Tables repeat their rows under new keys; those that are still empty borrow the rows of others, as texts.
 */
export function bigTemplates(rows = 100_000): { file: Uint8Array; json: string } {
  const own = samples as Record<string, Row[]>,
    lenders = Object.values(own),
    entries = Object.entries(tables as Record<string, Table>),
    each = Math.ceil(rows / entries.length),
    big = Object.fromEntries(
      entries.map(([key, { fields }], i) => [key, grow(own[key] ?? (fields ? [] : asTexts(lenders[i % lenders.length])), each)]),
    )
  return { file: writeTemplates(big as Samples), json: JSON.stringify(Object.values(big).map(byKey)) }
}

function grow(rows: Row[], count: number): Row[] {
  if (!rows.length) return []
  const [key] = Object.keys(rows[0])
  return Array.from({ length: count }, (_, i) => ({
    ...rows[i % rows.length],
    [key]: typeof rows[0][key] === 'string' ? `${i + 1}` : i + 1,
  }))
}

/** As the client holds them once they are read. */
const byKey = (rows: Row[]) => Object.fromEntries(rows.map(row => [Object.values(row)[0], row]))

const asTexts = (rows: Row[]) => rows.map(row => Object.fromEntries(Object.entries(row).map(([field, value]) => [field, `${value}`])))
