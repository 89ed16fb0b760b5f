import { answer, type Callback, type Label, type List, type Sprite, stage, type TapEvent } from '../../engine'

/** The button that opens it, with what is chosen, and the box with the list. */
interface Parts {
  button: Sprite
  label: Label
  box: Sprite
  list: List<string>
}

/** A list that opens below its button, to choose one of a few things. A tap beside it closes it; to scroll it doesn't. */
export class DropDown<T> {
  /** Runs when the player has chosen. */
  handler?: Callback<[row: T]>
  private rows: readonly T[] = []
  /** The finger that is down began in the list. */
  private isInside = false

  constructor(
    private readonly parts: Parts,
    private readonly nameOf: (row: T) => string,
  ) {
    const { box, list } = parts
    list.clickHandler = (_, index) => this.choose(index)
    box.visible = false
    box.on('undisplay', this, this.close)
  }

  get chosen(): T | undefined {
    return this.rows[this.parts.list.selectedIndex]
  }

  /** Shows what there is to choose from, and what is chosen. An open list stays as it is: the player is about to choose. */
  fill(rows: readonly T[], index = 0): void {
    if (this.parts.box.visible) return
    this.rows = rows
    this.parts.list.array = rows.map(this.nameOf)
    this.select(index)
  }

  toggle(): void {
    const { box, list } = this.parts
    if (box.visible) this.close()
    else {
      box.visible = true
      this.isInside = false
      list.scrollTo(Math.max(0, list.selectedIndex))
      // the tap that has opened it is over by now
      stage.on('press', this, this.press).on('release', this, this.release)
    }
  }

  close(): void {
    this.parts.box.visible = false
    stage.off('press', this, this.press).off('release', this, this.release)
  }

  private choose(index: number) {
    this.close()
    this.select(index)
    answer(this.handler, this.rows[index])
  }

  private select(index: number) {
    this.parts.list.selectedIndex = index
    this.parts.label.text = this.chosen === undefined ? '' : this.nameOf(this.chosen)
  }

  private press({ target }: TapEvent) {
    this.isInside = this.parts.box.contains(target)
  }

  private release({ target }: TapEvent) {
    if (!this.isInside && !this.parts.button.contains(target)) this.close()
  }
}
