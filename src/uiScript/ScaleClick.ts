import { Behaviour, clock, type Sprite, type TapEvent } from '../engine'

const PRESSED = 0.9
const TIME = 80

/** Lets its owner take taps and shrink while it is pressed. */
export class ScaleClick extends Behaviour {
  attach(owner: Sprite) {
    owner.on('press', owner, shrink).on('letGo', owner, grow)
  }
}

function shrink(this: Sprite, event: TapEvent) {
  if (event.target === this) clock.tween<Sprite>(this, { zoom: PRESSED }, TIME)
}

function grow(this: Sprite, event: TapEvent) {
  if (event.target === this) clock.tween<Sprite>(this, { zoom: 1 }, TIME)
}
