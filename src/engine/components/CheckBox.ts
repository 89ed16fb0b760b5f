import type { TapEvent } from '../Input'
import { Label } from '../text/Label'
import { Button } from './Button'

/** Changes between selected and not at each tap; listeners find it changed already. Its caption stands to the right and belongs to it. */
export class CheckBox extends Button {
  /** Px between the picture and the caption. */
  override set labelPadding(value: string | number) {
    this.caption.padding = `0,0,0,${value}`
  }

  override react(event: TapEvent): void {
    super.react(event)
    if (event.type === 'click' && event.target === this) this.selected = this.afterTap
  }

  /** What a tap makes of `selected`. */
  protected get afterTap(): boolean {
    return !this.selected
  }

  protected override makeCaption(): Label {
    return new Label().apply({ centerY: 0 })
  }

  protected override get room(): readonly [number, number] {
    return this._caption ? this.natural : super.room
  }

  protected override get contentWidth(): number {
    return this._caption ? this.natural[0] + this._caption.width : super.contentWidth
  }

  protected override fit(): void {
    super.fit()
    if (this._caption) this._caption.x = this.natural[0]
  }
}
