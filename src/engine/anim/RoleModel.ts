import type { Clock } from '../Clock'
import { AnimPlayer } from './AnimPlayer'

/**
 * The figure of a hero or beast, with its feet at the origin. It breathes until another motion is asked for, and again afterwards.
 * Event: "stopped" with the name of that motion.
 */
export class RoleModel extends AnimPlayer {
  protected override spare = 'atk'

  constructor(clock?: Clock) {
    super('', true, clock)
    this.play()
  }

  /** Shows the figure of a model id in place of the one before. */
  changeSkin(id: string | number): void {
    this.skin = id ? `${id}/${id}` : ''
  }

  override play(motion = 'idle'): void {
    super.play(motion, motion === 'idle')
  }

  protected override stopped(motion: string): void {
    this.play()
    super.stopped(motion)
  }
}
