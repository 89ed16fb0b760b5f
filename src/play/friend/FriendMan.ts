import type { PlayerSummary } from '../../protocol'
import { LaterMan } from '../LaterMan'
import { Managers } from '../Managers'
import { FriendDataMan } from './FriendDataMan'

/** The player's friends. */
export class FriendMan extends LaterMan {
  /** Asks somebody to become a friend; false when there is no room for him. */
  addFriend(_player: PlayerSummary): boolean {
    this.openUI()
    return false
  }

  clickPlayerHead(player: PlayerSummary): void {
    FriendDataMan.getIns().showDetail(player)
  }

  clickToChat(idHex: string, srvCode: string): void {
    Managers.chatMan.privateChat(idHex, srvCode)
  }
}
