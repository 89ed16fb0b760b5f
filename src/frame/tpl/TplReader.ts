import { type Fields, type Table, textFields } from '../../protocol/tables/table'
import { RowCells } from './RowCells'
import { TextPool } from './TextPool'

type Row = Record<string, unknown>
// biome-ignore lint/suspicious/noExplicitAny: each table holds entries of its own kind
type Entries = Record<string | number, any>

/** Turns the row blocks of one table into rows, as the table's description says, and answers queries for them. */
export class TplReader {
  /** Rows, or groups of them, by key. Without a prototype, so that whole numbers come first and no key is there by birth. */
  datas: Entries = Object.create(null)
  private list?: Row[]

  constructor(private readonly table: Table) {}

  /** The first block holds the titles of the columns. A row whose first cell is empty is left out. */
  init(blocks: Uint8Array, texts = new TextPool()) {
    const cells = new RowCells(blocks, texts)
    cells.next()
    const titles = Array.from({ length: cells.count }, (_, column) => cells.text(column)!),
      fields = this.table.fields ?? textFields(titles),
      sources = findColumns(fields, titles),
      [key] = Object.keys(fields),
      TableRow = rowClass(),
      store = this.table.store ?? ((datas: Entries, row: Row) => (datas[row[key] as string] = row))
    while (cells.next()) if (!cells.isEmpty(0)) store(this.datas, readRow(new TableRow(), cells, sources))
  }

  /** The entry under a key, or the list of all entries that match a filter; null where there is none. */
  getInfo(key?: string | number | null, filter?: Row | null): unknown {
    if (key != null) return this.datas[key] ?? null
    this.list ??= Object.values(this.datas)
    const wanted = Object.entries(filter ?? {})
    // biome-ignore lint/suspicious/noDoubleEquals: 5 and "5" are the same value here
    return this.list.filter(entry => wanted.every(([field, value]) => entry[field] == value))
  }
}

/**
 * A constructor for one table alone: the machine then lays out all its rows as it did the first. They are plain records all the same.
 * It sets aside room for as many fields as the constructor seems to fill, so the assignments are there to be seen and never run.
 * Without them a row comes in several pieces, and all tables together take half as much memory again.
 */
function rowClass(): new () => Row {
  function TableRow(this: number[], fill?: boolean) {
    // biome-ignore format: one place after the other
    if (fill) this[0] = this[1] = this[2] = this[3] = this[4] = this[5] = this[6] = this[7] = this[8] = this[9] = this[10] = this[11] =
      this[12] = this[13] = this[14] = this[15] = this[16] = this[17] = this[18] = this[19] = this[20] = this[21] = this[22] = this[23] = 0
  }
  TableRow.prototype = Object.prototype
  return TableRow as unknown as new () => Row
}

type Source = ReturnType<typeof findColumns>[number]

/** Of two columns with one title the later counts; a title that is missing stands behind all cells. */
function findColumns(fields: Fields, titles: string[]) {
  return Object.entries(fields).map(([field, { titles: own, read, ...rest }]) => {
    const columns = own.map(title => titles.lastIndexOf(title)).map(column => (column < 0 ? titles.length : column))
    return { field, columns, column: columns[0], read, digits: 'digits' in rest }
  })
}

function readRow(row: Row, cells: RowCells, sources: Source[]): Row {
  for (let i = 0; i < sources.length; i++) {
    const { field, columns, column, read, digits } = sources[i],
      number = digits ? cells.digits(column) : -1
    if (number >= 0) row[field] = number
    else row[field] = columns.length === 1 ? read(cells.text(column)) : read(...cells.texts(columns))
  }
  return row
}
