import { LaterMan } from '../LaterMan'

/** Line-ups that are worth aiming at. */
export class ComStrongerMan extends LaterMan {
  private static guide?: ComStrongerMan

  static override getIns(): ComStrongerMan {
    return (ComStrongerMan.guide ??= new ComStrongerMan())
  }
}
