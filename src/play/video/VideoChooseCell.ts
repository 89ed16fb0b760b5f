import { BaseCell } from '../common/BaseCell'

/** A choice of a drop-down; the list marks the chosen one. */
export class VideoChooseCell extends BaseCell<string> {
  protected override fill(name: string): void {
    this.set('labName', { text: name })
  }
}
