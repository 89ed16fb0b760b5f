import { answer, type Callback, List } from '../engine'

/** A list that asks before the player selects another cell. */
export class CheckList<T> extends List<T> {
  /** False keeps the old selection. */
  checkHandler?: Callback<[index: number]> | null

  protected override mayBeSelected(index: number): boolean {
    return answer(this.checkHandler, index) !== false
  }
}
