import { clock, type Sprite } from '../../engine'

/** Ms from one swelling to the next, and how far it goes. */
const PERIOD = 1200,
  SWELL = 0.08

/** Draws attention to something by letting it swell and shrink about its middle. */
export const PulseAni = {
  start(sprite: Sprite): void {
    sprite.on('display', sprite, beat).on('undisplay', sprite, rest)
    if (sprite.onStage) beat.call(sprite)
  },

  stop(sprite: Sprite): void {
    sprite.off('display', sprite, beat).off('undisplay', sprite, rest)
    rest.call(sprite)
  },
}

function beat(this: Sprite) {
  clock.everyFrame(this, pulse)
}

function rest(this: Sprite) {
  clock.clear(this, pulse)
  this.zoom = 1
}

function pulse(this: Sprite) {
  if (this.isShown) this.zoom = 1 + SWELL * Math.sin((clock.now / PERIOD) * Math.PI) ** 2
}
