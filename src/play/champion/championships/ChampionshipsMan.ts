import { ChampionMsg } from '../../../protocol'
import { LaterMan } from '../../LaterMan'

/** The season of the championship: own match, guesses, the last thirty-two, ranking. */
export class ChampionshipsMan extends LaterMan {
  /** Gives somebody of the ranking that came last a thumb, by his place from 0 on. */
  sendThumb(index: number): void {
    this.sendMsg(ChampionMsg.THUMB_REQ, { index })
  }
}
