import { type CheckBox, Sprite, type TapEvent } from '../../engine'

/** Check boxes "item0", "item1" and so on, each for itself unless `isSingle`. Whoever owns them reads their states. */
export class CheckBoxs extends Sprite {
  /** One is always ticked, and a tap on another one takes its place. */
  isSingle = false

  override built(): void {
    this.on('click', this, ({ target }: TapEvent) => {
      const box = this.boxes.indexOf(target as CheckBox)
      if (this.isSingle && box >= 0) this.chosen = [box]
    })
  }

  /** The box that is chosen at the start. */
  set selectedIndex(index: number) {
    const box = this.getChildByName<CheckBox>(`item${index}`)
    if (box) box.selected = true
  }

  /** The numbers of the ticked ones. */
  get chosen(): number[] {
    return this.boxes.flatMap((box, i) => (box.selected ? i : []))
  }
  set chosen(chosen: readonly number[]) {
    for (const [i, box] of this.boxes.entries()) box.selected = chosen.includes(i)
  }

  private get boxes(): CheckBox[] {
    return this.children as CheckBox[]
  }
}
