import { type Props, Sprite } from '../../engine'

/**
 * The base of everything that shows one element of data: a list gives it to each of its cells, a manager to a box that stands alone.
 * A cell finds its parts by name, and a layout may leave out any of them.
 */
export abstract class BaseCell<T> extends Sprite {
  protected _dataSource!: T
  private parts?: Map<string, Sprite>

  /** Each assignment shows the element anew, the same one too. */
  get dataSource(): T {
    return this._dataSource
  }
  set dataSource(value: T | null | undefined) {
    this._dataSource = value as T
    if (value === null || value === undefined) this.clear()
    else this.fill(value)
  }

  /** Shows an element. The cell may have shown another one, so every part is set in every case. */
  protected abstract fill(data: T): void
  /** There is nothing to show: the cell stays as it was, unless it says otherwise. */
  protected clear(): void {}

  /** A part by its name, wherever it stands in the layout. What comes into the cell later is none. */
  protected part<P extends Sprite = Sprite>(name: string): P | undefined {
    this.parts ??= partsOf(this)
    return this.parts.get(name) as P | undefined
  }

  /** Sets a part, if there is one of that name. */
  protected set(name: string, props: Props): void {
    Object.assign(this.part(name) ?? {}, props)
  }
}

/** The nearest one counts where two have the same name. A cell inside keeps its parts to itself. */
function partsOf(cell: Sprite): Map<string, Sprite> {
  const parts = new Map<string, Sprite>()
  for (let nodes = cell.children; nodes.length; nodes = nodes.flatMap(node => (node instanceof BaseCell ? [] : node.children)))
    for (const node of nodes) if (!parts.has(node.name)) parts.set(node.name, node)
  return parts
}
