import { BaseCell } from '../common/BaseCell'

/** Winners, a column for each prize. */
export class KoiFishNameCell extends BaseCell<string[]> {
  protected override fill(names: string[]): void {
    for (const [i, text] of names.entries()) this.set(`nameLab${i}`, { text })
  }
}
