import { answer, type Callback, Tab } from '../engine'

/** A tab bar that asks before the player changes to another tab. */
export class CheckTab extends Tab {
  /** False keeps the old tab. */
  checkHandler?: Callback<[index: number]> | null

  protected override mayBeSelected(index: number): boolean {
    return answer(this.checkHandler, index) !== false
  }
}
