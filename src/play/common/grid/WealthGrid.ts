import { ItemGrid } from './ItemGrid'

/** The small picture beside an amount, without frame, count and tip: it stands on buttons too. */
export class WealthGrid extends ItemGrid {
  override canOprate = false

  protected override initSize(): void {
    this.gridWidth = this.gridHeight = this.iconWidth = this.iconHeight = 44
  }

  protected override updateInfo(): void {
    this.draw(this.picture)
  }
}
