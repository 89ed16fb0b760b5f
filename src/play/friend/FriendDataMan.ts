import { GameData } from '../../frame/GameData'
import { single } from '../../frame/single'
import type { PlayerSummary } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** Another player's card. */
export class FriendDataMan extends LaterMan {
  static override readonly getIns = single(() => new FriendDataMan())

  /** After a tap on a head or figure: neither the player himself has a card, nor anybody of another server. */
  static showNeighbour(player: Partial<PlayerSummary>): void {
    const { master, zoneCode } = GameData.getIns()
    if (player._idHex !== master.idHex && player.srv?.code && player.srv.code === zoneCode)
      FriendDataMan.getIns().showDetail(player as PlayerSummary)
  }

  showDetail(_player: PlayerSummary): void {
    this.openUI()
  }
}
