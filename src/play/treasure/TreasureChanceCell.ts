import { BaseCell } from '../common/BaseCell'
import type { Chance } from './TreasureStore'

/** How often a prize is won. */
export class TreasureChanceCell extends BaseCell<Chance> {
  protected override fill({ name, chance }: Chance): void {
    this.set('name', { text: name })
    this.set('chance', { text: chance })
  }
}
