import type { Hears } from '../../frame/DataMan'
import { BattleMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'
import { PositionStore } from './PositionStore'

/** Keeps the line-ups; the screen that sets them is still to come. */
export class PositionMan extends LaterMan {
  protected override hears(): Hears {
    return {
      [BattleMsg.POSITION_LIST_REC]: body => PositionStore.posDataRec(body),
      [BattleMsg.POSITION_SET_REC]: body => PositionStore.posSetRec(body),
    }
  }
}
