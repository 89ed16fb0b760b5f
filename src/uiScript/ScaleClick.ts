import { clock, type Sprite, type TapEvent } from '../engine'
import { ClickSound } from './ClickSound'

const PRESSED = 0.9
const TIME = 80

/** Lets its owner take taps, shrink while it is pressed, and click. */
export class ScaleClick extends ClickSound {
  /** @param shown what shrinks in the owner's place */
  constructor(private shown?: Sprite) {
    super()
  }

  override attach(owner: Sprite) {
    const { shown = owner } = this
    owner.isControl = true
    owner.on('press', owner, shrink, [shown]).on('letGo', owner, grow, [shown])
    super.attach(owner)
  }
}

function shrink(this: Sprite, shown: Sprite, event: TapEvent) {
  if (event.target === this) clock.tween(shown, { zoom: PRESSED }, TIME)
}

function grow(this: Sprite, shown: Sprite, event: TapEvent) {
  if (event.target === this) clock.tween(shown, { zoom: 1 }, TIME)
}
