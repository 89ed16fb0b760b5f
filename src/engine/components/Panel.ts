import { Scroller } from '../Scroller'
import { Sprite } from '../Sprite'

/** A container that scrolls its content one way, if a scroll bar is given for it; the bar itself never shows. */
export class Panel extends Sprite {
  /** Where it stands, and its "scroll" event. */
  override readonly scroller = new Scroller('y').on('scroll', this, this.scrolled)
  protected scrolls = false

  set vScrollBarSkin(value: string) {
    this.scrollBy('y', value)
  }
  set hScrollBarSkin(value: string) {
    this.scrollBy('x', value)
  }

  /** Whether the content can be pulled a little beyond its ends. */
  get elasticEnabled(): boolean {
    return this.scroller.elasticEnabled
  }
  set elasticEnabled(value: boolean) {
    this.scroller.elasticEnabled = value
  }

  /** Measures the content anew: to be called after something inside was shown or hidden. */
  refresh(): void {
    this.measure()
  }

  /** Length of what can be scrolled; what is hidden doesn't count. */
  protected get contentLength(): number {
    const shown = this.children.filter(c => c.visible)
    return this.scroller.axis === 'x'
      ? Math.max(0, ...shown.map(c => c.x + (c.width - c.pivotX) * c.scaleX))
      : Math.max(0, ...shown.map(c => c.y + (c.height - c.pivotY) * c.scaleY))
  }

  protected measure(): void {
    if (!this.scrolls || this.settling) return
    this.scroller.measure(this.scroller.axis === 'x' ? this.width : this.height, this.contentLength)
    // what fits needs no clipping, and clipping costs
    this.clip = this.scroller.max > 0
  }

  protected scrolled(): void {
    this.placeChildren()
  }

  protected override fit(): void {
    this.measure()
  }

  protected override contentChanged(): void {
    super.contentChanged()
    this.measure()
  }

  private scrollBy(axis: 'x' | 'y', skin: string) {
    this.scroller.axis = axis
    this.scrolls = !!skin
    this.measure()
  }
}

/** Brings everything that scrolls in a node to its beginning, since it shows something else now. */
export function rewind(node: Sprite): void {
  for (const child of node.children) {
    if (child.scroller) child.scroller.value = 0
    rewind(child)
  }
}
