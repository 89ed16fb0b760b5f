import { List } from '../engine'

/** A list whose cells stand in the middle while they are too few to fill its width. */
export class CenterList<T> extends List<T> {
  protected override get indent(): number {
    return Math.max(0, this.width - this.extent(0)) / 2
  }
}
