import { answer, type Callback } from '../Handler'
import type { TapEvent } from '../Input'
import { Sprite } from '../Sprite'
import type { Button } from './Button'

const ITEM = /^item(\d+)$/

/** Buttons of which one is chosen: a tab bar, or a group of radio buttons. They are the children named "item0", "item1" and so on. */
export class Tab extends Sprite {
  /** How the items are lined up, once, in the order in which they stand in the layout. Items that it has placed by hand stay there. */
  direction?: 'horizontal' | 'vertical' = undefined
  space?: number = undefined
  /** Hears of every new selection, by taps or code, also of none (-1). */
  selectHandler?: Callback<[index: number]> | null
  private _selectedIndex = -1

  get selectedIndex(): number {
    return this._selectedIndex
  }
  set selectedIndex(index: number) {
    if (index !== this._selectedIndex) this.turnTo(index)
  }

  /** Selects an item as if anew: its handler hears of it even if it was selected before. */
  turnTo(index: number): void {
    this._selectedIndex = index
    for (const item of this.items) item.selected = item.name === `item${index}`
    answer(this.selectHandler, index)
  }

  override react({ type, target }: TapEvent): void {
    if (type !== 'click') return
    const index = Number(this.childWith(target)?.name.match(ITEM)?.[1] ?? this.selectedIndex)
    if (index !== this.selectedIndex && this.mayBeSelected(index)) this.selectedIndex = index
  }

  override built(): void {
    const byHand = this.direction === undefined && this.space === undefined && this.items.some(i => i.x || i.y)
    if (!byHand) this.arrange()
  }

  /** For subclasses: whether the player may choose an item. */
  protected mayBeSelected(_index: number): boolean {
    return true
  }

  protected arrange(): void {
    let end = 0
    for (const item of this.items) {
      if (this.direction === 'vertical') item.y = end + item.pivotY * item.scaleY
      else item.x = end + item.pivotX * item.scaleX
      end += (this.direction === 'vertical' ? item.height * item.scaleY : item.width * item.scaleX) + (this.space ?? 0)
    }
  }

  private get items(): Button[] {
    return this.children.filter(c => ITEM.test(c.name)) as Button[]
  }
}
