import { type Props, Sprite } from '../../engine'

/**
 * The base of everything that shows one element of data: a list gives it to each of its cells, a manager to a box that stands alone.
 * A cell finds its parts by name, and a layout may leave out any of them.
 */
// biome-ignore lint/suspicious/noExplicitAny: a cell that doesn't say what it shows takes anything
export class BaseCell<T = any> extends Sprite {
  protected _dataSource!: T

  /** Each assignment shows the element anew, the same one too. */
  get dataSource(): T {
    return this._dataSource
  }
  set dataSource(value: T) {
    this._dataSource = value
    this.fill(value)
  }

  /** For subclasses: shows an element, which may be empty. The cell may have shown another one, so every part is set in every case. */
  protected fill(_data: T): void {}

  /** Sets a part, if there is one of that name. */
  protected set(name: string, props: Props): void {
    Object.assign(this.getChildByName(name) ?? {}, props)
  }
}
