import { ItemGrid } from './ItemGrid'

/** The small picture beside an amount, without frame and count. */
export class WealthGrid extends ItemGrid {
  protected override initSize(): void {
    this.gridWidth = this.gridHeight = this.iconWidth = this.iconHeight = 44
  }

  protected override updateInfo(): void {
    this.draw(this.picture)
  }
}
