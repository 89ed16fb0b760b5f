import { Label } from '../../../engine'

/** A floating word in a colour of its own. Its position is that of its middle. */
export class FlyWordText extends Label {
  constructor(x: number, y: number, text: string, fontSize: number, color: string) {
    super(text)
    this.apply({ x, y, anchorX: 0.5, anchorY: 0.5, fontSize, color, stroke: Math.round(fontSize / 5), strokeColor: '#2b1712' })
  }
}
