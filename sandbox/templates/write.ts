/*
 * Turns sample rows into the packed bytes of the templates and refuses those that would not
 * survive being read back. For each table come its name, a count, the titles and the rows; strings
 * and rows carry their length in two bytes, high byte first. Errors from cells and rows pass
 * through `writeTable`, which adds the table and the start of the row.
 */
import { isDeepStrictEqual } from 'node:util'
import { deflateSync } from 'node:zlib'
import { type Samples, tables } from '../../src/protocol/tables'
import { type Field, type Table, textFields } from '../../src/protocol/tables/table'

type Row = Record<string, unknown>

/** Readers take the length of a row for a signed number. */
const LONGEST_ROW = 0x7fff

/** The template file: every table with its rows, packed into one stream. */
export function writeTemplates(samples: Samples): Buffer {
  const rows = samples as Record<string, Row[]>
  return deflateSync(Buffer.concat(Object.entries(tables).flatMap(([key, table]) => writeTable(table as Table, rows[key] ?? []))))
}

function writeTable({ name, fields }: Table, rows: Row[]): Buffer[] {
  // A table without `fields` takes its columns from the keys of its first row, so that row has to
  // have them all.
  const written = Object.entries(fields ?? textFields(Object.keys(rows[0] ?? {}))).filter(isWritten)
  // The titles count as a row: three rows of samples give 4.
  return [
    string(name),
    integer(rows.length + 1, 4),
    writeRow(written.flatMap(([, { titles }]) => titles)),
    ...rows.map(row => {
      try {
        const cells = written.flatMap(([key, field]) => writeField(key, field, row[key]))
        if (!cells[0]) throw new Error('the first cell is empty, and the row would be skipped')
        return writeRow(cells)
      } catch (error) {
        throw new Error(`${name}, ${JSON.stringify(row).slice(0, 200)}: ${(error as Error).message}`)
      }
    }),
  ]
}

const isWritten = (entry: [string, object]): entry is [string, Field<unknown>] => 'write' in entry[1]

/** Refuses what the client would read as something else, such as 1.5 in a column of whole numbers. */
function writeField(key: string, { read, write }: Field<unknown>, value: unknown): string[] {
  const cells = write(value)
  // The comparison is strict about types too: the number 1 in a column that reads back the text
  // "1" is refused.
  if (!isDeepStrictEqual(read(...cells), value)) throw new Error(`"${key}" ${value} would be read as ${read(...cells)}`)
  return cells
}

function writeRow(cells: string[]): Buffer {
  const bytes = Buffer.concat(cells.map(string))
  if (bytes.length > LONGEST_ROW) throw new Error(`${bytes.length} bytes, ${LONGEST_ROW} fit into a row`)
  return Buffer.concat([integer(bytes.length, 2), bytes])
}

function string(text: string): Buffer {
  const bytes = Buffer.from(text)
  return Buffer.concat([integer(bytes.length, 2), bytes])
}

const integer = (value: number, bytes: 2 | 4) => {
  const buffer = Buffer.alloc(bytes)
  buffer.writeUIntBE(value, 0, bytes)
  return buffer
}
