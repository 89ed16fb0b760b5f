import { SkyBattleMsg } from '../../../protocol'
import { LaterMan } from '../../LaterMan'

/** The ladder, on which players of several servers climb. */
export class SkyBattleMan extends LaterMan {
  /** Gives the holder of a place a thumb, counted from 1. */
  admire(rank: number): void {
    this.sendMsg(SkyBattleMsg.ADMIRE_REQ, { rank })
  }
}
