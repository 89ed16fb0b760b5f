import type { PlayerSummary } from '../../protocol'
import { Managers } from '../Managers'
import { FriendAddMan } from './FriendAddMan'
import { FriendStore } from './FriendStore'
import { PersonCell } from './PersonCell'

/** Somebody who could be asked; who was asked has to answer first, and a friend needs no asking. */
export class FriendSearchCell extends PersonCell<PlayerSummary> {
  protected readonly buttons = {
    btnAdd: (player: PlayerSummary) => {
      if (Managers.friendMan.addFriend(player)) FriendAddMan.getIns().asked.add(player._idHex)
      this.fill(player)
    },
  }

  protected override fill(player: PlayerSummary): void {
    const isAsked = FriendAddMan.getIns().asked.has(player._idHex),
      isFriend = FriendStore.isMyFriend(player._idHex)
    this.showPerson(player)
    this.set('btnAdd', { visible: !isFriend && !isAsked })
    this.set('btnWait', { visible: !isFriend && isAsked })
  }
}
