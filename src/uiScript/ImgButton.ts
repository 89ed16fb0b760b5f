import { Button } from '../engine'
import { ScaleClick } from './ScaleClick'

/** A button that shrinks while it is pressed, and clicks. */
export class ImgButton extends Button {
  constructor() {
    super()
    new ScaleClick().attach(this)
  }
}
