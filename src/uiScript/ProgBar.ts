import { Image } from '../engine'

/** A bar that is filled from the left as far as its value says. */
export class ProgBar extends Image {
  private _value = 1

  /** 0 to 1; what lies beyond is kept but not drawn. */
  get value(): number {
    return this._value
  }
  set value(value: number) {
    this._value = value
    this.show()
  }

  /** The part of the width that is filled. */
  protected get share(): number {
    return Math.min(1, Math.max(0, this._value || 0))
  }

  protected override get room(): readonly [number, number] {
    return [this.width * this.share, this.height]
  }
}
