import { ArenaMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** The arena. */
export class ArenaMan extends LaterMan {
  /** Gives somebody of the ranking that came last a thumb, by his place from 0 on. */
  sendThumb(index: number): void {
    this.sendMsg(ArenaMsg.ARENA_THUMB_ASK, { index })
  }
}
