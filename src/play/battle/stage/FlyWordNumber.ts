import { BitmapLabel } from '../../../engine'

/** A floating word in the characters of a bitmap font. Its position is that of its middle. */
export class FlyWordNumber extends BitmapLabel {
  constructor(x: number, y: number, text: string, font: string) {
    super()
    this.apply({ x, y, anchorX: 0.5, anchorY: 0.5, text, font })
  }
}
