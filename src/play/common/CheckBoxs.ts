import { type CheckBox, Sprite } from '../../engine'

/** Check boxes "item0", "item1" and so on, each for itself. Whoever owns them reads their states. */
export class CheckBoxs extends Sprite {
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
