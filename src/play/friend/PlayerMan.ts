import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { MasterMsg } from '../../protocol'

/** Asks how another player stands now. Whoever wants to know hears of it by "playerSnapshot". */
export class PlayerMan extends DataMan {
  /** @param zoneCode his server, the player's own when left out */
  askSnapshot(idHex: string, zoneCode = this.data.zoneCode): void {
    this.sendMsg(MasterMsg.SNAPSHOT_REQ, { _idHex: idHex, zoneCode })
  }

  protected override hears(): Hears {
    return { [MasterMsg.SNAPSHOT_REC]: ({ snapshot }) => this.sendCmd(GameCmd.PLAYER_SNAPSHOT, snapshot) }
  }
}
