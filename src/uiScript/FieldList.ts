import { Image, List, Sprite } from '../engine'

/** Width and height of an icon, and of the place that waits for one. */
const ICON = 120

/** A list of icons that is never bare: its last line is filled up with empty places, and so is what is left in sight below. */
export class FieldList<T> extends List<T> {
  private places?: Sprite

  protected override measure(): void {
    super.measure()
    if (!this.settling && this.template) this.fillUp()
  }

  private fillUp() {
    const { count, across } = this,
      lines = Math.max(Math.ceil(count / across), this.lineAt(this.height + this.spaceY)),
      places = (this.places ??= this.addChild(new Sprite().apply({ mouseEnabled: false })))
    while (places.children.length > Math.max(0, lines * across - count)) places.children[0].dispose()
    while (places.children.length < lines * across - count) places.addChild(new Image('img/grid/empty.png').size(ICON, ICON))
    const { width = ICON, height = ICON } = this.template.props
    for (const [i, place] of places.children.entries()) {
      this.put(place, count + i)
      place.pos(place.x + (width - ICON) / 2, place.y + (height - ICON) / 2)
    }
  }
}
