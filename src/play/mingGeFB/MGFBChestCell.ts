import { BaseCell } from '../common/BaseCell'
import type { Chest } from '../common/Chest'

/** A chest of a chapter, and the stars that it asks for. */
export class MGFBChestCell extends BaseCell<{ row: { star: number }; state: number }> {
  protected override fill({ row, state }: { row: { star: number }; state: number }): void {
    this.part<Chest>('chestBox')!.dataSource = state
    this.set('num', { text: `${row.star}` })
  }
}
