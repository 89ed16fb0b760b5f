import { BaseCell } from './BaseCell'

/** A choice of a `DropDown`; the list marks the chosen one. */
export class ChoiceCell extends BaseCell<string> {
  protected override fill(name: string): void {
    this.set('labName', { text: name })
  }
}
