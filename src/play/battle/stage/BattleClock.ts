import { Clock, clock } from '../../../engine'

/** Time as battles have it: with a rate and a pause of its own. Everything that moves on the battlefield goes by it. */
export const battleClock = new Clock()

let last = clock.now
clock.everyFrame(battleClock, () => {
  battleClock.step(clock.now - last)
  last = clock.now
})
