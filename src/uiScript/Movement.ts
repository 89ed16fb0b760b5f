import { Behaviour, clock, easeInOut, type Sprite } from '../engine'

/** Lets its owner bob for ever. Its owner may be placed elsewhere meanwhile. */
export class Movement extends Behaviour {
  /** Ms for one way. */
  speed = 1000
  /** Px. */
  distance = 5
  private owner!: Sprite
  private shift = 0

  attach(owner: Sprite) {
    this.owner = owner
    owner.on('display', this, this.start).on('undisplay', this, this.stop)
  }

  private start() {
    clock.everyFrame(this, this.bob)
  }

  private bob() {
    if (!this.owner.isShown) return
    const phase = (clock.now / this.speed) % 2
    this.moveTo(this.distance * easeInOut(phase < 1 ? phase : 2 - phase))
  }

  private stop() {
    clock.clear(this, this.bob)
    this.moveTo(0)
  }

  private moveTo(shift: number) {
    this.owner.y += shift - this.shift
    this.shift = shift
  }
}
