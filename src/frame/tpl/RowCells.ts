import type { TextPool } from './TextPool'

/** Goes through the row blocks of a table, each behind its length, and reads the cells of one row at a time by column. */
export class RowCells {
  /** How many cells the row has. */
  count = 0
  private at = 0
  /** Where each cell begins with its length, and behind the last one the end of the row. */
  private readonly starts: number[] = []
  private readonly rows: DataView

  constructor(
    rows: Uint8Array,
    private readonly pool: TextPool,
  ) {
    this.rows = new DataView(rows.buffer, rows.byteOffset, rows.byteLength)
  }

  /** Moves on to the next row; false behind the last one. */
  next(): boolean {
    const { rows, starts } = this
    if (this.at === rows.byteLength) return false
    let at = this.at + 2,
      count = 0
    const end = at + rows.getUint16(this.at)
    while (at < end) {
      starts[count++] = at
      at += 2 + rows.getUint16(at)
    }
    if (at !== end) throw new RangeError(`a cell ends ${at - end} bytes behind its row`)
    starts[count] = at
    this.count = count
    this.at = end
    return true
  }

  isEmpty(column: number): boolean {
    return column >= this.count || this.starts[column] + 2 === this.starts[column + 1]
  }

  /** The number that a cell of digits alone stands for; -1 for any other cell. */
  digits(column: number): number {
    if (column >= this.count) return -1
    const { rows, starts } = this,
      from = starts[column] + 2,
      to = starts[column + 1]
    if (to === from || to - from > 15) return -1
    let number = 0
    for (let i = from; i < to; i++) {
      const digit = rows.getUint8(i) - 48
      if (digit < 0 || digit > 9) return -1
      number = number * 10 + digit
    }
    return number
  }

  /** Nothing where the row ends before the column. */
  text(column: number): string | undefined {
    return column < this.count ? this.pool.text(this.rows, this.starts[column] + 2, this.starts[column + 1]) : undefined
  }

  /** Several at once. Where rows are read, a closure over the cells would cost every one of them some memory. */
  texts(columns: number[]): (string | undefined)[] {
    return columns.map(column => this.text(column))
  }
}
