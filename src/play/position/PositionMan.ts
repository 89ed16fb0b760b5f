import { BattleMsg, type MsgId, type Received } from '../../protocol'
import { LaterMan } from '../LaterMan'
import { PositionStore } from './PositionStore'

/** Keeps the line-ups; the screen that sets them is still to come. */
export class PositionMan extends LaterMan {
  protected override getMsgs(): MsgId[] {
    return [BattleMsg.POSITION_LIST_REC, BattleMsg.POSITION_SET_REC]
  }

  protected override exeMsg(...[body, id]: Received<'4.12' | '4.14'>) {
    if (id === BattleMsg.POSITION_LIST_REC) PositionStore.posDataRec(body)
    else PositionStore.posSetRec(body)
  }
}
