import { Image } from '../Image'
import type { TapEvent } from '../Input'
import { Label } from '../text/Label'

/** A picture that takes taps, with a caption. Its second state shows while it is pressed or selected. */
export class Button extends Image {
  protected override tappable = true
  override isControl = true
  private _selected = false
  private pressed = false
  protected _caption?: Label
  private colors: string[] = []
  private strokes: string[] = []

  get selected(): boolean {
    return this._selected
  }
  set selected(value: boolean) {
    this._selected = value
    this.showState()
  }

  get label(): string {
    return this._caption?.text ?? ''
  }
  set label(value: string | number) {
    this.caption.text = value
  }

  /** For the states up, over, down and disabled, joined by commas; the last one given holds for the rest. */
  set labelColors(value: string) {
    this.colors = value.split(',')
    this.showState()
  }
  set strokeColors(value: string) {
    this.strokes = value.split(',')
    this.showState()
  }

  set labelSize(value: number) {
    this.caption.fontSize = value
  }
  set labelBold(value: boolean) {
    this.caption.bold = value
  }
  set labelStroke(value: number) {
    this.caption.stroke = value
  }
  set labelStrokeColor(value: string) {
    this.caption.strokeColor = value
  }
  set labelAlign(value: string) {
    this.caption.align = value
  }
  /** Px inside the edges: "top,right,bottom,left". */
  set labelPadding(value: string | number) {
    this.caption.padding = String(value)
  }

  override react({ type, target }: TapEvent): void {
    const pressed = type === 'press' || (type !== 'letGo' && this.pressed)
    if (target !== this || pressed === this.pressed) return
    this.pressed = pressed
    this.showState()
  }

  /** Made when something is said about it. */
  protected get caption(): Label {
    if (!this._caption) {
      this._caption = this.addChildAt(this.makeCaption(), 0)
      this.showState()
    }
    return this._caption
  }

  protected makeCaption(): Label {
    return new Label().apply({ left: 0, right: 0, top: 0, bottom: 0, align: 'center', valign: 'middle' })
  }

  protected override colourChanged(): void {
    this.showState()
  }

  private showState() {
    this.state = this._selected || this.pressed ? 1 : 0
    this.show()
    const look = this.disabled ? 3 : this.state * 2
    const pick = (list: string[]) => list[Math.min(look, list.length - 1)]
    if (this._caption && this.colors.length) this._caption.color = pick(this.colors)
    if (this._caption && this.strokes.length) this._caption.strokeColor = pick(this.strokes)
  }
}
