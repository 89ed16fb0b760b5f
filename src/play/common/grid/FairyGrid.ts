/*
 * Adds stars to the usual icon, counted by the template's `level`, 0 without one.
 */
import type { Fairy } from '../../../frame/data/Bag'
import { StarGrid } from './StarGrid'

/** A fairy, with its stars. */
export class FairyGrid extends StarGrid<Fairy> {
  protected override updateInfo(): void {
    super.updateInfo()
    this.showMarks(this.info.baseTpl?.level ?? 0)
  }
}
