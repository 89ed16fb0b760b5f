import { Behaviour, clock, type Sprite } from '../engine'

/** Ms for a full turn. */
const TURN = 12000

/** Turns its owner for ever. */
export class Revolve extends Behaviour {
  attach(owner: Sprite) {
    owner.on('display', clock, clock.everyFrame, [owner, turn]).on('undisplay', clock, clock.clear, [owner, turn])
  }
}

function turn(this: Sprite) {
  if (this.isShown) this.rotation = ((clock.now % TURN) / TURN) * 360
}
