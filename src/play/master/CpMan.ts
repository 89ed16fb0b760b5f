/*
 * Stores the combat power that the server sends and announces it when it differs.
 */
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { MasterMsg } from '../../protocol'

/** Keeps the player's combat power. */
export class CpMan extends DataMan {
  protected override hears(): Hears {
    return {
      [MasterMsg.CP_REC]: ({ cp }) => {
        // A first 0 still counts as news, since it differs from the unset value.
        if (cp === this.data.master.cp) return
        this.data.master.cp = cp
        this.sendCmd(GameCmd.CP_CHANGE)
      },
    }
  }
}
