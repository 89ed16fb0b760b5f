import { BaseMan } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { MasterMsg, type MsgId, type Received } from '../../protocol'

/** Keeps the player's combat power. */
export class CpMan extends BaseMan<never> {
  protected override getMsgs(): MsgId[] {
    return [MasterMsg.CP_REC]
  }

  protected override exeMsg(...[{ cp }]: Received<'2.9001'>) {
    if (cp === this.data.master.cp) return
    this.data.master.cp = cp
    this.sendCmd(GameCmd.CP_CHANGE)
  }
}
