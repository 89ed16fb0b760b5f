import { List, type Sprite } from '../../engine'

/** A list whose cells have heights of their own: each element tells its `size`. */
export class ExpandList<T extends { size: number }> extends List<T> {
  /** Where each cell starts, gaps left out. */
  private starts = [0]

  /** Lays out the cells after sizes have changed. */
  refreshExpand(): void {
    this.addUp()
    this.changed()
  }

  override refresh(index?: number): void {
    this.addUp()
    super.refresh(index)
  }

  protected override lineStart(line: number): number {
    return (this.starts[line] ?? 0) + line * this.spaceY
  }

  protected override lineAt(px: number): number {
    return this.starts.findLastIndex((start, line) => start + line * this.spaceY <= px)
  }

  protected override put(cell: Sprite, index: number): void {
    super.put(cell, index)
    if (this.array) cell.height = this.array[index].size
  }

  private addUp() {
    let end = 0
    this.starts = [0]
    for (const { size } of this.array ?? []) this.starts.push((end += size))
  }
}
