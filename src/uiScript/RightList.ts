import { List } from '../engine'

/** A list whose cells stand on the right while they are too few to fill its width. */
export class RightList<T> extends List<T> {
  protected override get indent(): number {
    return Math.max(0, this.width - this.extent(0))
  }
}
